/*
 * Draws one make-up lesson for its tutor in one of two forms. A refused lesson gets buttons to
 * correct or withdraw its payment request; otherwise the tutor can write the journal or, until it
 * is paid, correct the request, as far as makeUpStepsOf allows. useRequest supplies the request
 * actions from the lesson and its class.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass, EscrowSession } from '@/records/escrow';
import type { Member } from '@/records/member';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { outline, restingOutline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useEscrowMakeUpSessionPaymentRequestModifyCancel } from '@/ui/pages/PaymentRequests';
import { Parser } from '@/utils/Parser';

import { RejectedEscrowPaymentRequestButton } from '../../Waiting/RejectedEscrowPaymentRequestButton';
import { makeUpStepsOf } from './makeUpCategories';

interface Props {
  item: EscrowSession;
  classInfo: EscrowClass;
  targetUser?: Member;
  /** The parent has refused to pay for it. */
  isRejected: boolean;
  showToast?: ShowToast;
}

/**
 * Rebuilds the transaction around this one lesson. Class, offer and sessions come after the
 * spread, so they replace whatever the session's own transaction holds.
 */
function useRequest({ item, classInfo, targetUser, showToast }: Props) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const { modifyEscrowMakeUpSessionPaymentRequest, cancelEscrowMakeUpSessionPaymentRequest } =
    useEscrowMakeUpSessionPaymentRequestModifyCancel({
      userId: user?.id,
      classId: classInfo.id,
      sessionId: item.id,
      existingTransaction: {
        ...item.makeUpSessionPaymentTransaction,
        class_: { id: classInfo.id },
        offer: classInfo.offer,
        sessions: [item],
      },
      showToast,
      handleCancelEscrowMakeUpSessionPaymentRequest: () =>
        showToast?.(
          `${targetUser?.nickname ?? ''}님에게 전송된 수업료 결제 요청이 삭제되었습니다.`,
        ),
    });
  // Cancel calls the request hook directly. Modify first opens the editing page, and the hook is
  // called when that page hands back the edited session.
  return {
    cancel: () => void cancelEscrowMakeUpSessionPaymentRequest(),
    modify: () =>
      navigation.navigate('EscrowRePaymentMakeupClassPage', {
        session: item,
        onModifyPaymentRequest: (session) =>
          void modifyEscrowMakeUpSessionPaymentRequest({ session }),
      }),
  };
}

/** A make-up lesson as its tutor sees it until its journal is written. */
export function TutorMakeUpSessionItem(props: Props) {
  const { item, classInfo, targetUser, isRejected, showToast } = props;
  const navigation = useAppNavigation();
  // Must stay above the branch on isRejected, because React needs the same hooks in the same order
  // on each render.
  const { modify, cancel } = useRequest(props);
  const date = `수업일: ${Parser.dottedDate(item.makeUpSessionLessonDate)}`;
  const fee = Parser.won(item.makeUpSessionLessonFee);

  // The caller decides this from the category on show, so the payment state isn't consulted for a
  // refused lesson.
  if (isRejected) {
    return (
      <Column style={styles.box}>
        <Row style={styles.ends}>
          <Text style={styles.fee}>{fee}</Text>
          <Text style={styles.date}>{date}</Text>
        </Row>
        <RejectedEscrowPaymentRequestButton
          isForMakeupSessionBtn
          onPressModifyPaymentRequest={modify}
          onPressCancelPaymentRequest={cancel}
        />
      </Column>
    );
  }

  // 'requested' allows a correction but no journal yet. 'completed' removes the correction button
  // and opens the journal. Anything else, such as 'check_payment', keeps both buttons and answers
  // each press with its refusal.
  const { isPaid, canModify, modifyRefusal, journalRefusal } = makeUpStepsOf(item);
  // The session id ties the journal to this make-up lesson; the journals tab opens the same page
  // without one.
  const write = () =>
    navigation.navigate('WriteSessionReportPage', {
      targetUser,
      classItem: classInfo,
      sessionId: item.id,
    });
  // The look and the press of a button follow the same check: the resting outline goes with
  // modifyRefusal, the paler color with journalRefusal. Neither button is disabled here, as the
  // press is what brings up the reason.
  return (
    <Row style={[styles.box, styles.ends]}>
      <Column style={[Layout.fit, styles.facts]}>
        <Row style={styles.line}>
          <Text style={styles.fee}>{fee}</Text>
          {!isPaid && <Label title="결제 대기" />}
        </Row>
        <Text style={styles.date}>{date}</Text>
      </Column>
      <Column style={styles.buttons}>
        {!isPaid && (
          <TextButton
            title="수정하고 재요청"
            {...(canModify ? outline : restingOutline)}
            isSmall
            onPress={() => (modifyRefusal ? showToast?.(modifyRefusal) : modify())}
          />
        )}
        <TextButton
          title="수업일지 작성"
          isOutline
          buttonColor={isPaid ? Color.ZuzodiRizuz : Color.ZuzodiRizuz_L1}
          isSmall
          onPress={() => (journalRefusal ? showToast?.(journalRefusal) : write())}
        />
      </Column>
    </Row>
  );
}

const styles = {
  box: Style({ mx: 16, py: 16, g: 12, bb: 1, bColor: Color.Grayscale_2 }),
  ends: Style({ flex: 'between', g: 12 }),
  facts: Style({ g: 4 }),
  line: Style({ g: 8, wrap: true }),
  fee: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  date: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  buttons: Style({ g: 8, w: 120 }),
};
