/*
 * Offers the two answers to a refused request side by side: correct it and ask again, or withdraw
 * it. Correcting calls its handler at once, while withdrawing first goes through a confirming
 * dialog. What either does is up to the handlers passed in.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';

interface Props {
  onPressModifyPaymentRequest?: () => void;
  onPressCancelPaymentRequest?: () => void;
  /** Paler, as it stands among make-up lessons. */
  isForMakeupSessionBtn?: boolean;
}

const strong = {
  modify: { buttonColor: Color.VelmosBlue, textColor: Color.White },
  cancel: { buttonColor: Color.ZidudiVov, textColor: Color.White },
};
const pale = {
  modify: { buttonColor: Color.VelmosBlue_L25, textColor: Color.VelmosBlue_D1 },
  cancel: { buttonColor: Color.ZidudiVov_L3, textColor: Color.ZidudiVov },
};

/** What a tutor can do about a request that the parent has refused. */
export function RejectedEscrowPaymentRequestButton({
  onPressModifyPaymentRequest,
  onPressCancelPaymentRequest,
  isForMakeupSessionBtn,
}: Props) {
  const navigation = useAppNavigation();
  // Without the flag the strong colours apply. Both sets have the same keys, so the buttons below
  // needn't know which one is in use.
  const looks = isForMakeupSessionBtn ? pale : strong;
  // The handler goes to the dialog's confirm button, so pressing cancel on the card withdraws
  // nothing yet. The dialog warns that the lesson details entered can't be restored.
  const askToCancel = () =>
    ShowAlertDialog(navigation, {
      title: '결제 요청을 취소하시겠어요?',
      description: '결제 요청이 철회되며, 작성한 수업정보는 복구가 불가능합니다.',
      cancelTitle: '닫기',
      buttonTitle: '요청 취소',
      onButtonPress: onPressCancelPaymentRequest,
    });
  // The modify handler is wrapped so that it gets no press event and may be missing.
  return (
    <ButtonRow style={styles.row}>
      <TextButton
        title="수정하고 재요청"
        {...looks.modify}
        {...button}
        onPress={() => onPressModifyPaymentRequest?.()}
      />
      <TextButton title="결제 요청 취소" {...looks.cancel} {...button} onPress={askToCancel} />
    </ButtonRow>
  );
}

const button = { isSmall: true, style: Layout.fit };
const styles = { row: Style({ g: 10 }) };
