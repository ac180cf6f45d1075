/*
 * Fetches a chat room for a member and either opens it or tells in a toast why it stays closed.
 * The server's own alert comes first, then the reason from closedRoomText; navigation happens only
 * when there is neither.
 */
import type { AppNavigation } from '@/platform/navigation';
import type { ChatRoom } from '@/records/chat';
import { ChatApiService } from '@/services/ChatApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { type Id, sameId } from '@/utils/ids';

interface Options {
  userId: Id | undefined;
  showToast?: ShowToast;
  navigation: AppNavigation;
}

export const LEFT_ROOM = '채팅방을 나가신 경우 대화내역을 확인할 수 없어요.';

/** Why the member can't go back into a room, if so. */
export function closedRoomText({ lessonOffer, members }: ChatRoom, userId: Id | undefined) {
  // Comes before the block check, so a room that is both deleted and blocked gives the text about
  // leaving.
  if (lessonOffer?.isChatDeleted) return LEFT_ROOM;
  const other = members.find((member) => !sameId(member.userId, userId))?.user;
  if (!other?.isBlock) return undefined;
  const name = other.userRole === 'tutor' ? '선생님' : '회원';
  return `차단한 ${name}과의 채팅내역은 볼 수 없어요.`;
}

/** Opens a lesson's chat room from outside the chat. */
export function useOpenChatRoom({ userId, showToast, navigation }: Options) {
  const { mutate: handleOpenChatRoom } = useSyncMutation(
    'openChatRoom',
    async (roomId: Id | undefined) => {
      // Without both ids the press ends silently, before any request.
      if (!userId || !roomId) return;
      const answer = await ChatApiService.GetDetail({ userId, roomId });
      const { isSuccess, alertMessage, room } = answer;
      if (alertMessage) return showToast?.(alertMessage);
      if (!isSuccess || !room) return;
      const reason = closedRoomText(room, userId);
      // The answer may arrive after the member has moved on; the room then stays unopened, while a
      // reason is still shown.
      if (reason) showToast?.(reason);
      else if (navigation.isFocused()) navigation.navigate('ChatRoomPage', { roomId, room });
    },
  );
  return { handleOpenChatRoom };
}
