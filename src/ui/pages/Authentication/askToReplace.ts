import type { AppNavigation } from '@/platform/navigation';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';

/** Papers that the staff have accepted, or look at, are replaced only when the tutor means it. */
export const askToReplace = (navigation: AppNavigation, isAccepted: boolean, replace: () => void) =>
  ShowAlertDialog(navigation, {
    title: isAccepted
      ? '인증이 완료된 서류를 삭제하고\n등록하신 서류로 다시 인증하시겠어요?'
      : '심사중인 서류가 있어요!\n등록하신 서류로 다시 인증하시겠어요?',
    description: isAccepted
      ? '인증완료 상태가 해제되며 심사중 상태로 변경됩니다.\n기존에 심사중이던 서류는 삭제되며 복구가 불가능합니다.'
      : '기존에 심사중이던 서류는 삭제됩니다.',
    buttonTitle: '다시 인증하기',
    onButtonPress: replace,
  });
