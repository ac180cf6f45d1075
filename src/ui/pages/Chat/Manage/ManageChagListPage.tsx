import { useAtomValue } from 'jotai';

import {
  ChatRoomListSelector,
  exitRoom,
  isAcademyEntry,
  isLessonRoom,
  roomIdOf,
  roomName,
} from '@/contexts/LiveChat';
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { ChatListEntry, ChatRoom } from '@/records/chat';
import { AcademyApiService } from '@/services/AcademyApiService';
import { ChatApiService } from '@/services/ChatApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { Divider } from '@/ui/components/labels/Divider';
import { List } from '@/ui/components/lists/List';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { PageView } from '@/ui/components/layout/PageView';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { type Id, sameId } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { useChatRooms } from '../useChatRooms';
import { NoChats } from '../List/ChatRoomList';
import { ChatListItem } from './ChatListItem';

const roomOf = (entry: ChatListEntry): ChatRoom | undefined =>
  isAcademyEntry(entry) ? entry.chat_room && Parser.convertAcademyChatRoom(entry.chat_room) : entry;

const withPin = (entry: ChatListEntry, isBookmarked: boolean): ChatListEntry =>
  isAcademyEntry(entry) && entry.chat_room
    ? { ...entry, chat_room: { ...entry.chat_room, isBookmarked } }
    : { ...entry, isBookmarked };

/** Pins rooms of the chat list, and leaves them. */
export default function ManageChagListPage() {
  const navigation = useAppNavigation();
  const { moduleType = 'lesson' } = useScreenParams<'ManageChagListPage'>();
  const { user } = useLoginUser({ required: false });
  const { chatRooms, bookmarkChatRooms } = useAtomValue(ChatRoomListSelector);
  const { missing, setRooms } = useChatRooms(moduleType);
  const isOwn = moduleType === 'academy' ? isAcademyEntry : isLessonRoom;
  const service = moduleType === 'academy' ? AcademyApiService : ChatApiService;
  const userId = user?.id;

  const { mutate: pin } = useSyncMutation<{ roomId: Id; isBookmarked: boolean }>(
    ['chatListBookmarkPress', userId],
    async ({ roomId, isBookmarked }) => {
      if (!userId) return;
      const { isSuccess } = await service.SaveBookmark({ userId, roomId, isBookmarked });
      if (!isSuccess) return;
      setRooms((entries) =>
        entries.map((entry) =>
          isOwn(entry) && sameId(roomIdOf(entry), roomId) ? withPin(entry, isBookmarked) : entry,
        ),
      );
    },
  );
  const { mutate: exit } = useSyncMutation<Id>(['exitChatroom', userId], async (roomId) => {
    if (!userId) return;
    const answer = await exitRoom(roomName(moduleType, roomId), userId);
    if (!answer.isSuccess) sayRefusal(answer);
  });

  const askToLeave = (roomId: Id) =>
    ShowAlertDialog(navigation, {
      title: '채팅방을 나갈까요?',
      description:
        '대화내용이 모두 삭제되고, 채팅목록에서도 삭제됩니다.\n상대방의 채팅방은 유지되며, 상대방이 메시지를 보내면 채팅방이 다시 생성됩니다.',
      buttonTitle: '나가기',
      onButtonPress: () => void exit(roomId),
    });

  const pinned = bookmarkChatRooms.filter(isOwn);
  const others = chatRooms.filter(isOwn);
  return (
    <PageView title="목록 편집" style={styles.page}>
      <List
        data={[...pinned, ...others]}
        ListEmptyComponent={missing ? <NotLoaded {...missing} shape="person" /> : <NoChats />}
        keyExtractor={(entry, index) => String(roomIdOf(entry) ?? index)}
        renderItem={({ item, index }) => {
          const room = roomOf(item);
          if (!room) return null;
          return (
            <>
              <ChatListItem
                user={user}
                room={room}
                onBookmarkPress={() =>
                  void pin({ roomId: room.id, isBookmarked: !room.isBookmarked })
                }
                onExitPress={() => askToLeave(room.id)}
              />
              {index === pinned.length - 1 && others.length > 0 && (
                <Divider width="100%" color={Color.Grayscale_2} style={styles.line} />
              )}
            </>
          );
        }}
      />
    </PageView>
  );
}

const styles = { page: Style({ p: 0 }), line: Style({ my: 12 }) };
