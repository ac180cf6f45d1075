/*
 * Offers the one thing a tutor can still do about a sent request, as a note and a button.
 * `sentStepOf` names the step, and a table of handlers opens the matching form, the class page or
 * the customer centre. A changed request returns to the page through `onChanged` by two paths. The
 * class forms call it themselves, while the make-up form hands back a session that the hook here
 * sends, passing on the resulting transaction.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import { counterpartOf } from '@/rules/class';
import { isRefused } from '@/rules/payment';
import { settings } from '@/settings';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { classTab } from '@/utils/tabs';
import { Utility } from '@/utils/Utility';

import { type SentStep, sentStepOf } from './sentRequest';
import { useEscrowMakeUpSessionPaymentRequestModifyCancel } from '../shared/useEscrowMakeUpSessionPaymentRequestModifyCancel';

interface Props {
  request: EscrowTransaction;
  showToast: ShowToast;
  /** Gets the request that has taken the place of this one. */
  onChanged: (request: EscrowTransaction) => void;
}

/** Leads to a change of the request, or to the service's staff once the parent pays. */
export function SentSteps({ request, showToast, onChanged }: Props) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser({ required: false });
  // The defaults let `sessions[0]` and `classItems` be read on a request that has no such lists.
  const { class_, classes = [], sessions = [] } = request;
  const { modifyEscrowMakeUpSessionPaymentRequest } =
    useEscrowMakeUpSessionPaymentRequestModifyCancel({
      userId: user?.id,
      classId: class_?.id,
      sessionId: sessions[0]?.id,
      existingTransaction: request,
      // The hook reports a list of transactions, while `onChanged` takes one, so the first is
      // passed on.
      handleModifyEscrowMakeUpSessionPaymentRequest: ({ transactions }) =>
        onChanged(transactions[0]),
      showToast,
    });

  // Parameters that both class forms share. The next-plan flag is true once the class's next plan
  // already has a payment transaction, so the form can tell a repeated request from a first one.
  const again = {
    transaction: request,
    targetUser: counterpartOf(request, { isTutor }),
    isReRequestNextPlanPayment: !!class_?.nextPlan?.paymentTransaction,
    onModifyPaymentRequest: onChanged,
  };
  const steps: Record<SentStep, () => void> = {
    askForHelp: () => void Utility.OpenURL(settings.customerCentre),
    changeFirst: () =>
      navigation.navigate('EscrowInitialReRequestPaymentPage', { ...again, classItems: classes }),
    // `class_!` holds because `sentStepOf` names this step only after finding a plan or next plan
    // on the class. After a refusal `isModifyRequest` is false, since the parent has then
    // answered.
    changeClass: () =>
      navigation.navigate('EscrowReRequestPaymentPage', {
        ...again,
        classItem: class_!,
        isModifyRequest: !isRefused(request.state),
      }),
    // Reached with exactly one make-up lesson, so `sessions[0]` is the lesson in question.
    changeMakeUp: () =>
      navigation.navigate('EscrowRePaymentMakeupClassPage', {
        session: sessions[0],
        onModifyPaymentRequest: (session) =>
          void modifyEscrowMakeUpSessionPaymentRequest({ session }),
      }),
    // With two or more make-up lessons there is no single one to edit, so the tutor is taken to
    // the make-up tab of the class.
    chooseMakeUp: () =>
      navigation.navigate('EscrowMyLessonDetailPage', {
        classId: class_!.id!,
        initialTabIndex: classTab.makeUps,
        landingSub: 'before_settlement',
      }),
  };

  // Undefined when the request can be changed in principle but carries no lessons or plan; the
  // guard in `onPress` then makes a press do nothing.
  const step = sentStepOf(request);
  const isPaying = step === 'askForHelp';
  return (
    <Column style={styles.steps}>
      <Text style={styles.note}>
        {isPaying
          ? '상대 학부모 회원님이 이미 결제를 진행중인 경우 수정이 불가능합니다. 벨모과외 고객센터로 연락해 주세요.'
          : '수업 정보를 잘못 입력하셨다면, 아래의 버튼을 눌러 수정하고 다시 결제를 요청해주세요.'}
      </Text>
      <TextButton
        title={isPaying ? '고객센터 연결하기' : '수업정보 수정하고 다시 결제 요청하기'}
        {...outline}
        onPress={() => step && steps[step]()}
      />
    </Column>
  );
}

const styles = {
  steps: Style({ px: 16, pb: 24, g: 16 }),
  note: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
