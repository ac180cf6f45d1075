import type { AppNavigation } from '@/platform/navigation';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';

/** One entry of a request goes, with all that was written in it. */
export const askToDelete = (navigation: AppNavigation, remove: () => void) =>
  ShowAlertDialog(navigation, {
    title: '수업 정보를 삭제하시겠어요?',
    description: '작성 중이던 내용은 삭제되며 복구가 불가능합니다.',
    buttonTitle: '삭제하기',
    onButtonPress: remove,
  });
