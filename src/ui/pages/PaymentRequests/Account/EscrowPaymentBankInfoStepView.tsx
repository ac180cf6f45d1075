/*
 * Runs the account step of a payment request. Pressing next validates the form, then opens a
 * confirmation sheet, and only confirming there saves the account. A successful save closes the
 * sheet and leads to the next step, by way of an identity check guide if approval is still
 * required. A failed save opens a failure sheet and the step stays where it is.
 */
import { useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { UnderlineTextButton } from '@/ui/components/buttons/UnderlineTextButton';
import { Text } from '@/ui/components/native';
import { ChangeAccountInfoFailureBottomSheet } from '@/ui/components/sheets/confirmOpeners';
import { getEscrowBankName } from '@/utils/banks';

import { isHolderOpen, isOnFile, ValidateAccountToConfirm } from './settlementAccount';
import { RequestStep, type RequestStepProps } from '../Form/RequestStep';
import { AccountRows } from './AccountRows';
import { useAccountForm } from './useAccountForm';
import { useDeclineParent } from './useDeclineParent';

const TITLE = '수업료를 정산받을 계좌를 알려주세요';

/** Where the fee is settled to. The server hears of the account before each request. */
export function EscrowPaymentBankInfoStepView(props: RequestStepProps) {
  const { step, completeStep, goNext, parentMakeDecisionFirst, isMakeupSession, showToast } = props;
  const navigation = useAppNavigation();
  // Links two callbacks that run at different times: the sheet's confirm button stores the closing
  // function here, and the success handler calls it. A ref does this without a render.
  const closeSheet = useRef<() => void>(undefined);
  const decline = useDeclineParent(props);
  // The parent has already decided on this tutor. It adds a line to the title and shows the link
  // for declining; a make-up session gets neither.
  const hasDecision = parentMakeDecisionFirst && !isMakeupSession;

  const { held, missing, form, change, refuse, showApprovalRequired, registerEscrowTutorAccount } =
    useAccountForm({
      showToast,
      // Runs after the hook has returned, which is why it can read `showApprovalRequired` from the
      // result of that same call.
      onChangeSuccess() {
        // The sheet goes first, so that neither the next step nor the guide appears with it still
        // open.
        closeSheet.current?.();
        if (!showApprovalRequired) return goNext();
        navigation.navigate('EscrowPaymentTossAuthGuidePage', {
          // The guide hands over its own closing function. It is called before goNext, so the
          // guide is gone when the step changes.
          onComplete(close) {
            close();
            goNext();
          },
        });
      },
      onChangeFailure: () => ChangeAccountInfoFailureBottomSheet(navigation),
    });

  function confirm() {
    const { systemMessage } = ValidateAccountToConfirm(held, form);
    // Stops at the first failure, so the sheet never opens for an account that the checks refuse.
    if (systemMessage) return refuse(systemMessage);
    navigation.navigate('ConfirmEscrowAccountBottomSheetModal', {
      bankName: getEscrowBankName(form?.bank) ?? '',
      bankAccountNum: form?.accountNumber ?? '',
      bankOwnerName: form?.holderName ?? '',
      onPressConfirmBtn(close) {
        // Must be stored before the save starts, since the success handler reads it.
        closeSheet.current = close;
        void registerEscrowTutorAccount({ account: form });
      },
    });
  }

  // Sets the colour of the button and nothing more. The button can be pressed either way, and
  // confirm does the real checks, including the form of the email address.
  const isComplete = isOnFile(held) && form?.bank && form.accountNumber && form.email;
  return (
    <RequestStep
      step={step}
      completeStep={completeStep}
      title={hasDecision ? `학부모님과 수업을 진행하기로 했다면\n${TITLE}` : TITLE}
      notes={
        <>
          <Text style={styles.note}>
            {'아래의 계좌로 수업료가 정산되니\n본인 명의의 계좌번호를 정확히 입력해주세요.'}
          </Text>
          <Text style={[styles.note, styles.promise]}>
            수업료 정산 계좌는 학부모님에게 노출되지 않아요.
          </Text>
        </>
      }
      footer={
        <>
          {hasDecision && (
            <UnderlineTextButton
              title="이 학부모님과 과외를 진행하지 않아요"
              color={Color.Grayscale_6}
              style={styles.decline}
              onPress={decline}
            />
          )}
          <TextButton
            title="다음"
            buttonColor={isComplete ? Color.ZuzodiRizuz : Color.ZuzodiRizuz_L1}
            onPress={confirm}
          />
        </>
      }
    >
      <AccountRows
        held={held}
        missing={missing}
        form={form}
        isHolderOpen={isHolderOpen(held)}
        onChange={change}
        refuse={refuse}
      />
    </RequestStep>
  );
}

const styles = {
  note: Style({ t: 'b2-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  promise: { color: Color.ZuzodiRizuz_D1 },
  decline: { alignSelf: 'center' },
} as const;
