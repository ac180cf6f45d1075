/*
 * Draws one message as a bubble with its time, on the right for the user and on the left for the
 * other member. A message is first prepared, then tested for being hidden, then given to
 * SystemCard or ContentCard by its kind. The other member comes from ConversationContext; the read
 * mark listens to a context of its own.
 */
import { memo, useContext } from 'react';
import { View } from 'react-native';

import type { ChatMessage } from '@/records/chat';
import { Color, Style } from '@/theme';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { useUpToDate } from '@/ui/hooks/useUpToDate';
import { sameId } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { cardOf, isHiddenMessage, readMarkOf } from './chatMessage';
import { ContentCard } from './ContentCard';
import { ConversationContext, ReadUpToContext } from './ConversationContext';
import { SystemCard } from './SystemCard';

/**
 * Keeps the parsed form for each message object, so a redraw does not parse again and later steps
 * get the same object back. Entries go when their message is collected. A changed message must be
 * a new object, or the old form is shown.
 */
const prepared = new WeakMap<ChatMessage, ChatMessage>();

/** Academies send their cards as marks in the text. */
function prepare(message: ChatMessage): ChatMessage {
  const known = prepared.get(message);
  if (known) return known;
  const read = Parser.convertAcademyChatMessage(message.message ?? '');
  // Who types nothing but such marks has written a text, not a card.
  const isEmpty = !read.message && !read.data?.body.jobOffer;
  // What the parser found overrides the message's own fields in a copy; the message passed in is
  // never altered.
  const next = isEmpty ? message : { ...message, ...read };
  // An unchanged message is stored too, which spares it a second parse.
  prepared.set(message, next);
  return next;
}

/**
 * Reads the context in a component of its own, so that a moving read position redraws this small
 * text and not the whole memoized bubble.
 */
const ReadMark = ({ message }: { message: ChatMessage }) => (
  <Text style={styles.foot}>{readMarkOf(message, useContext(ReadUpToContext))}</Text>
);

interface Props {
  message: ChatMessage;
  /** Somebody else wrote the message before. */
  isTurn?: boolean;
}

/** One message, on the side of who wrote it. */
export const ChatMessageBubbleView = memo(function ChatMessageBubbleView({
  message: sent,
  isTurn,
}: Props) {
  // Has to come first: the hidden test, the choice of card and the padding below all look at the
  // parsed data.
  const message = prepare(sent);
  const { target } = useContext(ConversationContext);
  // Hooks must run in the same order on each render, so this one stands before the early return
  // for hidden messages.
  const time = useUpToDate(() => Parser.convertDateTimeToChatDate(message.sentAt));
  // What the same member writes next begins the turn no more.
  if (isHiddenMessage(message, target)) return isTurn && <View style={styles.turn} />;

  // While the target is unknown, a message is drawn on the user's own side.
  const isOther = !!target && sameId(message.userId, target.userId);
  const card = cardOf(message);
  return (
    <View style={isTurn && styles.turn}>
      <Row style={isOther ? styles.other : styles.own}>
        {isOther && <CircleProfileImage user={target.user} size={24} />}
        <View style={[styles.bubble, message.data?.ver === 1 && styles.card]}>
          {card === 'system' ? (
            <SystemCard message={message} />
          ) : (
            <ContentCard message={message} card={card} />
          )}
        </View>
      </Row>
      <Row style={isOther ? styles.otherFoot : styles.ownFoot}>
        {!isOther && <ReadMark message={message} />}
        {!!time && <Text style={styles.foot}>{time}</Text>}
      </Row>
    </View>
  );
});

/**
 * The entry card comes after bubble and takes its padding of 12 away for version 1 messages,
 * because SystemCard and ContentCard then bring 12 of their own.
 */
const styles = {
  turn: Style({ mt: 24 }),
  own: Style({ flex: 'end' }),
  other: Style({ item: 'start', g: 8 }),
  bubble: Style({ maxW: '75%', my: 4, p: 12, r: 12, bgColor: Color.White }),
  card: Style({ p: 0 }),
  ownFoot: Style({ flex: 'end', g: 6 }),
  otherFoot: Style({ pl: 36 }),
  foot: Style({ t: 'c2-r', tColor: Color.Grayscale_5 }),
};
