/*
 * Shows the rooms of one module, pinned ones first, and lets the user pin, unpin or leave each.
 * The rows come from useShownRooms, while useChatRooms tells whether loading them failed to bring
 * anything to show. Pinning is saved at once; leaving runs only through the question that
 * askToLeave puts. The page keeps no list of its own.
 */
import { exitRoom, saveRoomSwitch } from '@/contexts/LiveChat';
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { ChatRoom } from '@/records/chat';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { Divider } from '@/ui/components/labels/Divider';
import { List } from '@/ui/components/lists/List';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { PageView } from '@/ui/components/layout/PageView';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

import { askToLeave } from '../askToLeave';
import { useChatRooms } from '../useChatRooms';
import { useShownRooms } from '../useShownRooms';
import { NoChats } from '../List/ChatRoomList';
import { ChatListItem } from './ChatListItem';

/** Pins rooms of the chat list, and leaves them. */
export default function ManageChagListPage() {
  const navigation = useAppNavigation();
  const { moduleType = 'lesson' } = useScreenParams<'ManageChagListPage'>();
  const { user } = useLoginUser({ required: false });
  // Only missing is taken from here: it decides whether an empty list shows NotLoaded or says that
  // there are no chats.
  const { missing } = useChatRooms(moduleType);
  const { pinned, others } = useShownRooms(moduleType);
  const userId = user?.id;

  const { mutate: pin } = useSyncMutation<ChatRoom>(
    ['chatListBookmarkPress', userId],
    async ({ isBookmarked, ...room }) => {
      // Saves the opposite of the flag on the pressed room: false or unset becomes true, true
      // becomes false. The old flag is split off, so the room handed over does not carry it beside
      // the new one.
      if (userId) await saveRoomSwitch(room, userId, { isBookmarked: !isBookmarked });
    },
  );
  // Passed to askToLeave as its callback below, so a press on the exit icon alone leaves no room.
  const { mutate: exit } = useSyncMutation<ChatRoom>(['exitChatroom', userId], async (room) => {
    if (!userId) return;
    const answer = await exitRoom(room, userId);
    if (!answer.isSuccess) sayRefusal(answer);
  });

  // The divider goes under the last pinned room. With two pinned it follows index 1; with none
  // pinned the sum gives -1, which no row has, so no divider is drawn.
  return (
    <PageView title="목록 편집" style={styles.page}>
      <List
        data={[...pinned, ...others]}
        ListEmptyComponent={missing ? <NotLoaded {...missing} shape="person" /> : <NoChats />}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: room, index }) => (
          <>
            <ChatListItem
              user={user}
              room={room}
              onBookmarkPress={() => void pin(room)}
              onExitPress={() => askToLeave(navigation, () => void exit(room))}
            />
            {index === pinned.length - 1 && (
              <Divider width="100%" color={Color.Grayscale_2} style={styles.line} />
            )}
          </>
        )}
      />
    </PageView>
  );
}

const styles = { page: Style({ p: 0 }), line: Style({ my: 12 }) };
