/*
 * Draws one chat room as a pressable row. chatRowOf works out the other party, the preview, the
 * description and the time from the room, the user and the messages of the talk, and countUnreadIn
 * gives the number for the badge. The row holds no chat data of its own: it shows what the given
 * talk says, and leaves the press and the extra labels to the list around it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { type Conversation, countUnreadIn } from '@/contexts/LiveChat';
import type { ChatRoom } from '@/records/chat';
import type { LoginUser } from '@/records/user';
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { CertificationIcon } from '@/ui/components/icons/CertificationIcon';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { useUpToDate } from '@/ui/hooks/useUpToDate';
import { Parser } from '@/utils/Parser';

import { chatRowOf } from './chatRow';

interface Props {
  user?: Partial<LoginUser>;
  room: ChatRoom;
  /**
   * Has to be the talk of this very room, since both the preview and the unread count are worked
   * out from it.
   */
  talk: Conversation;
  onPress: () => void;
  /** What the list says of the room below its last message. */
  children?: ReactNode;
}

/** A room in a list: who is there, what was said last, and how much is unread. */
export function ChatListItemView({ user, room, talk, onPress, children }: Props) {
  const { target, time, preview, isQuiet, description } = chatRowOf(room, user, talk.messages);
  // Given as a function, not as a finished string, so that the hook can work the text out anew.
  const shownTime = useUpToDate(() => Parser.convertDateTimeToChatDate(time));
  // The badge shows the number up to 99 and "+99" from 100 on; at 0 it is left out.
  const unread = countUnreadIn(room, talk, user);
  // An admin's row gets the certification icon and leaves out children, so the labels of a list
  // don't appear there. They are also left out when the room has no target.
  const isOfficial = target?.userRole === 'admin';
  // Without a target the row is still drawn, with an empty user for the picture and no name. The
  // muted icon appears for any falsy isAlarm, so also when the room doesn't carry that field.
  return (
    <ThrottledPressable style={styles.row} onPress={onPress}>
      <CircleProfileImage user={target?.user ?? {}} size={40} />
      <View style={styles.texts}>
        <Row style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {target?.user?.nickname}
          </Text>
          {isOfficial && <CertificationIcon width={14} height={14} />}
          <Text style={styles.description} numberOfLines={1}>
            {description}
          </Text>
          {!room.isAlarm && (
            <VectorIcon name="notifications-off" size={14} color={Color.Grayscale_4} />
          )}
          <Text style={styles.time}>{shownTime}</Text>
        </Row>
        <Row style={styles.line}>
          <Text style={[styles.preview, isQuiet && styles.quiet]} numberOfLines={1}>
            {preview}
          </Text>
          {unread > 0 && (
            <View style={styles.badge}>
              <Text style={styles.count}>{unread < 100 ? unread : '+99'}</Text>
            </View>
          )}
        </Row>
        {!!target && !isOfficial && children}
      </View>
    </ThrottledPressable>
  );
}

/**
 * With shrink 0 a long name keeps its width at the expense of the description. The badge is 18
 * high and at least as wide with a radius of 9, so one digit sits in a circle and longer text
 * stretches it into a pill.
 */
const styles = {
  row: Style({ layout: ['row'], item: 'start', g: 12, px: 16, py: 12 }),
  texts: Style({ layout: ['fit'] }),
  line: Style({ g: 4 }),
  name: Style({ t: 'b1-b', shrink: 0, tColor: Color.Grayscale_9 }),
  description: Style({ layout: ['fit'], t: 'c1-r', tColor: Color.Grayscale_6 }),
  time: Style({ t: 'c2-r', tColor: Color.Grayscale_5 }),
  preview: Style({ layout: ['fit'], t: 'b2-r', tColor: Color.Grayscale_7 }),
  quiet: Style({ tColor: Color.Grayscale_5 }),
  badge: Style({ layout: ['center'], minW: 18, h: 18, px: 5, r: 9, bgColor: Color.VelmosOrange }),
  count: Style({ t: 'badge-m', tColor: Color.White }),
};
