/*
 * Draws the card of one waiting payment for either side. waitingPaymentOf decides from the entry
 * and the viewer what the card says and which steps it offers; this component turns that into
 * lessons, a payment state, a notice and buttons. Two hooks supply the handlers: one for the
 * counterpart's menu and chat, the other for the steps, and the step names tie the buttons to
 * their handlers.
 */
import { memo } from 'react';
import { View } from 'react-native';

import type { EscrowTransaction } from '@/records/escrow';
import { counterpartOf } from '@/rules/class';
import { Color, Layout, Radius, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton, type TextButtonProps } from '@/ui/components/buttons/TextButton';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { type WaitingStep, waitingPaymentOf } from './waitingPayment';
import { RejectedEscrowPaymentRequestButton } from './RejectedEscrowPaymentRequestButton';
import { CounterpartLine } from './CounterpartLine';
import { useCounterpartMenu } from './useCounterpartMenu';
import { useWaitingSteps } from './useWaitingSteps';
import { WaitingLessons } from './WaitingLessons';
import { WaitingNoticeBox } from './WaitingNotices';

interface Props {
  item: EscrowTransaction;
  isTutor: boolean;
  showToast?: ShowToast;
  handleRefreshItems?: () => void;
}

const grey = { buttonColor: Color.Grayscale_2, textColor: Color.Grayscale_7 };
const lightBlue = { buttonColor: Color.VelmosBlue_L25, textColor: Color.VelmosBlue_D1 };
const blue = { buttonColor: Color.VelmosBlue, textColor: Color.White };
const outlined = { isOutline: true, buttonColor: Color.VelmosBlue };

/**
 * Typed as a Record over WaitingStep, so a step added there doesn't compile until it has a title
 * and look here. The handlers are looked up under the same keys.
 */
const buttons: Record<WaitingStep, TextButtonProps> = {
  change: { title: '수정하고 재요청', ...outlined },
  changeFirst: { title: '수정하고 재요청', ...outlined },
  request: {
    title: '결제 요청하기',
    icon: 'alert-circle-outline',
    buttonColor: Color.ZidudiVov_L3,
    textColor: Color.ZidudiVov,
    style: { flex: 2 },
  },
  sentRequest: { title: '수업정보', ...lightBlue },
  makeUpLessons: { title: '수업정보', ...lightBlue },
  chat: { title: '채팅 내역', ...grey },
  pay: { title: '수업료 결제', ...blue },
  showPayment: { title: '결제정보', ...lightBlue },
  showDecision: {
    title: '내가 입력한 수업정보 보기',
    ...lightGreen,
  },
};

/** A request for money that is not paid yet, or what a parent has decided before there is one. */
export const EscrowHistoryWaitingPaymentItem = memo(function EscrowHistoryWaitingPaymentItem({
  item,
  isTutor,
  showToast,
  handleRefreshItems,
}: Props) {
  // Worked out once and shared by the member line, the menu and the steps, so that all of them
  // mean the same person.
  const counterpart = counterpartOf(item, { isTutor });
  const { kind, isRejected, canCorrect, isStateShown, notice, steps } = waitingPaymentOf(
    item,
    isTutor,
  );
  // Has to come before useWaitingSteps, which takes openChat from it; the menu's chat entry uses
  // that function too.
  const { menus, openChat } = useCounterpartMenu({
    offer: item.offer,
    counterpart,
    isTutor,
    showToast,
  });
  // Gets the list's refresh function as reload. It is optional, like showToast, so a card can be
  // drawn without either.
  const actions = useWaitingSteps(item, {
    counterpart,
    showToast,
    openChat,
    reload: handleRefreshItems,
  });
  // Words for the tutor alone; a parent whose state is shown reads that the deposit is being
  // checked. The colours of a refusal depend on isRejected, not on the viewer.
  const state = isRejected ? '결제 거절' : '결제 전';
  // With ['chat'] as the steps the button reads '채팅내역 보기'; beside another step it falls back to
  // the shorter '채팅 내역' of the table.
  const titleOf = (step: WaitingStep) =>
    step === 'chat' && steps.length === 1 ? '채팅내역 보기' : buttons[step].title;

  // The parts depend on separate flags, so several can show together. The buttons for correcting a
  // refused request stand above the row of steps, which is left out when there are none.
  return (
    <View style={styles.card}>
      <Row style={styles.top}>
        <CounterpartLine entry={item} counterpart={counterpart} isTutor={isTutor} />
        <ContextMenu menus={menus} wrapperStyle={styles.menu} />
      </Row>
      <WaitingLessons entry={item} kind={kind} />
      {isStateShown && (
        <View style={styles.state}>
          <LabeledValueText label={isTutor ? '학부모님의 결제 상태' : '위 수업료 결제 상태'}>
            <Label
              title={isTutor ? state : '입금 확인중'}
              {...(isRejected && { color: Color.ZidudiVov_L3, fontColor: Color.ZidudiVov })}
            />
          </LabeledValueText>
        </View>
      )}
      {notice && <WaitingNoticeBox notice={notice} isTutor={isTutor} />}
      {canCorrect && (
        <RejectedEscrowPaymentRequestButton
          onPressModifyPaymentRequest={actions.correct}
          onPressCancelPaymentRequest={actions.cancel}
        />
      )}
      {steps.length > 0 && (
        <ButtonRow>
          {steps.map((step) => (
            <TextButton
              key={step}
              {...button}
              {...buttons[step]}
              title={titleOf(step)}
              onPress={actions.steps[step]}
            />
          ))}
        </ButtonRow>
      )}
    </View>
  );
});

/**
 * Spread before the step's own props, so these win. The style of request, { flex: 2 }, therefore
 * replaces Layout.fit as a whole and isn't merged with it.
 */
const button = { isSmall: true, style: Layout.fit };
const styles = {
  card: Style({ p: 16, g: 16, r: Radius.md, bgColor: Color.White }),
  top: Style({ g: 8 }),
  menu: { width: 140 },
  state: Style({ pt: 16, bt: 1, bColor: Color.Grayscale_2 }),
};
