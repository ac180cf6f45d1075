import type { AppNavigation } from '@/platform/navigation';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';

/** Asks before a decision for a tutor is taken back. */
export const askToWithdraw = (navigation: AppNavigation, onButtonPress: () => void) =>
  ShowAlertDialog(navigation, {
    title: '이 선생님과의 과외 결정을\n취소하시겠어요?',
    description: '입력했던 과외 정보가 모두 삭제됩니다.',
    buttonTitle: '결정 취소',
    cancelTitle: '닫기',
    onButtonPress,
  });
