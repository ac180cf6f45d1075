/*
 * Shows the tutor's consent to safe payment and changes it only through a sheet. A press opens the
 * sheet for the opposite of the present state, its callback calls the hook, and the hook gets a
 * further callback that stores the consent and shows a toast. The switch is drawn from the
 * introduction, so the press alone doesn't move it.
 */
import { useAppNavigation } from '@/platform/navigation';
import { useTutorEscrowPaymentAgree } from '@/state/hooks/useTutorEscrowPaymentAgree';
import { saveSafePaymentConsent } from '@/state/session/consents';
import { useLoginUser } from '@/state/session/useLoginUser';
import {
  OpenAgreeEscrowPaymentMethodBottomSheet,
  OpenDisAgreeEscrowPaymentMethodBottomSheet,
} from '@/ui/components/sheets/paymentMethodOpeners';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { Parser } from '@/utils/Parser';

import { useIntroduction } from '../shared/introduction';
import { SwitchItem } from './SwitchItem';

const MESSAGE_TIME = 1000;

/**
 * The line breaks in the template belong to the string, so indenting these lines to match the code
 * would put spaces into it.
 */
const description =
  Parser.unbroken(`안심결제란 회차별 수업이 완료될 때마다 수업료를 정산해드리는 새로운 결제방식이에요. 기존 결제방식이 부담스러우셨던 학부모님과도 상담을 진행할 수 있어 더 많은 과외 성사는 물론 수업이 오래 지속될 경우 배지를 부여해드리는 등 추가혜택도 받을 수 있어요.

학부모님이 결제하신 수업료는 토스페이먼츠(PG사)에 보관했다가, 매 회차 수업이 완료될 때마다 자동 정산됩니다.

*on으로 설정하면 채팅방에서 안심결제 동의를 묻는 팝업이 뜨지 않습니다.`);

/** Money is at stake: the switch moves once the server has accepted. */
export function SafePaymentSwitch({ showToast }: { showToast?: ShowToast }) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  // A record without the field counts as not agreed, so a press then opens the sheet for agreeing.
  const { id, isEscrowAgreed = false } = useIntroduction();
  const { agreeEscrowPayment, disAgreeEscrowPayment } = useTutorEscrowPaymentAgree(user?.id, id);

  // `accepted(true)` only builds the callback; consent and toast wait until the hook calls it.
  const accepted = (isAgreed: boolean) => () => {
    void saveSafePaymentConsent(isAgreed);
    showToast?.('[안심결제도 가능] 상태를 변경했어요', MESSAGE_TIME);
  };
  const ask = () =>
    isEscrowAgreed
      ? OpenDisAgreeEscrowPaymentMethodBottomSheet(
          navigation,
          () => void disAgreeEscrowPayment(accepted(false)),
        )
      : OpenAgreeEscrowPaymentMethodBottomSheet(
          navigation,
          () => void agreeEscrowPayment(accepted(true)),
        );
  return (
    <SwitchItem
      labelTitle="안심결제도 가능"
      desc={description}
      toggleState={isEscrowAgreed}
      onPressToggle={ask}
      onPressBtn={() => navigation.navigate('EscrowPaymentDetailPage', { buttonVisible: false })}
    />
  );
}
