/*
 * Draws one room as a member line with a bookmark button and an exit button. The name and picture
 * come from the room's target, the preview and the unread dot from the live conversation. It
 * changes nothing itself: both presses go up to the caller.
 */
import { View } from 'react-native';

import { countUnreadIn, useConversation } from '@/contexts/LiveChat';
import type { ChatRoom } from '@/records/chat';
import type { LoginUser } from '@/records/user';
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Text } from '@/ui/components/native';

import { chatRowOf, previewOf } from '../List/chatRow';

interface Props {
  user?: LoginUser;
  room: ChatRoom;
  /**
   * The caller binds the room to both callbacks, so they take no argument.
   */
  onBookmarkPress: () => void;
  onExitPress: () => void;
}

/** A room with what can be done to it from outside. */
export function ChatListItem({ user, room, onBookmarkPress, onExitPress }: Props) {
  const talk = useConversation(room);
  const { target } = chatRowOf(room, user);
  // Empty while the room has no target or nickname. It also begins the labels of both buttons, so
  // that a screen reader can tell the rows apart.
  const name = target?.user?.nickname ?? '';
  // A conversation without messages gives undefined here; an empty preview is replaced by the
  // placeholder below.
  const text = previewOf(talk.messages.at(-1));
  return (
    <MemberLine
      user={target?.user}
      name={name}
      mark={
        countUnreadIn(room, talk, user) > 0 && (
          <View role="img" aria-label="읽지 않은 메시지" style={styles.dot} />
        )
      }
      facts={
        <Text numberOfLines={1} style={[styles.message, !text && styles.none]}>
          {text || '메시지가 없습니다.'}
        </Text>
      }
      style={styles.row}
    >
      <ThrottledPressable
        aria-label={`${name} 즐겨찾기`}
        aria-pressed={!!room.isBookmarked}
        style={styles.icon}
        onPress={onBookmarkPress}
      >
        <VectorIcon
          name={room.isBookmarked ? 'star' : 'star-outline'}
          size={20}
          color={room.isBookmarked ? Color.ZuzodiRizuz : Color.Grayscale_5}
        />
      </ThrottledPressable>
      <ThrottledPressable
        aria-label={`${name} 채팅방 나가기`}
        style={styles.icon}
        onPress={onExitPress}
      >
        <VectorIcon name="trash" size={20} color={Color.Grayscale_7} />
      </ThrottledPressable>
    </MemberLine>
  );
}

/**
 * The entry none is listed after message where the text is drawn, so its color replaces that of
 * message for the placeholder.
 */
const styles = {
  row: Style({ px: 16, py: 12 }),
  dot: Style({ w: 5, h: 5, r: 3, bgColor: Color.VelmosOrange }),
  message: Style({ t: 'b2-r', tColor: Color.Grayscale_8 }),
  none: { color: Color.Grayscale_5 },
  icon: Style({ layout: ['center'], w: 32, h: 32 }),
};
