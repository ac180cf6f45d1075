import { exitRoom, type RoomName } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { Id } from '@/utils/ids';

interface Outcomes {
  onChatExit: () => void;
  /** Tells why the server refused. */
  handleShowToast?: (message: string) => void;
}

/** Asks whether to leave a room for good. */
export function useExitRoom(
  room: RoomName,
  userId: Id | undefined,
  { onChatExit, handleShowToast }: Outcomes,
) {
  const navigation = useAppNavigation();
  const { mutate: exit } = useSyncMutation('roomExit', async () => {
    if (userId === undefined) return;
    const answer = await exitRoom(room, userId);
    if (answer.isSuccess) onChatExit();
    else sayRefusal(answer, handleShowToast);
  });

  return () =>
    ShowAlertDialog(navigation, {
      title: '채팅방을 나갈까요?',
      description:
        '대화내용이 모두 삭제되고, 채팅목록에서도 삭제됩니다.\n상대방의 채팅방은 유지되며, 상대방이 메시지를 보내면 채팅방이 다시 생성됩니다.',
      buttonTitle: '나가기',
      onButtonPress: () => void exit(),
    });
}
