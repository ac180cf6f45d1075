/*
 * Asks for confirmation before a chat room is left; `leave` is only handed to the dialog as its
 * button's handler.
 */
import type { AppNavigation } from '@/platform/navigation';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';

export const askToLeave = (navigation: AppNavigation, leave: () => void) =>
  ShowAlertDialog(navigation, {
    title: '채팅방을 나갈까요?',
    description:
      '대화내용이 모두 삭제되고, 채팅목록에서도 삭제됩니다.\n상대방의 채팅방은 유지되며, 상대방이 메시지를 보내면 채팅방이 다시 생성됩니다.',
    buttonTitle: '나가기',
    onButtonPress: leave,
  });
