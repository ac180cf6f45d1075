/*
 * Draws a message's text and, below it, the control that its kind of card calls for. ContentCard
 * looks the kind up in a table and renders the component found there, and each of these takes what
 * it needs from the message's data body. Fields of the body may be missing, so each component has
 * a fallback for that. Cards of the kind system are not drawn here.
 */
import { type ComponentType, useContext } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { Pressable } from '@/platform/pressable';
import type { ChatMessage } from '@/records/chat';
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';
import { Utility } from '@/utils/Utility';

import { type ChatCard } from './chatMessage';
import { ConversationContext } from './ConversationContext';
import { GreyButton, MessageText } from './MessageText';

interface Props {
  message: ChatMessage;
}

function JobOffer({ message }: Props) {
  const navigation = useAppNavigation();
  // The offer itself travels in the message and is handed to the detail page whole.
  const jobOffer = message.data?.body.jobOffer;
  return (
    <GreyButton
      title="채용공고 보기"
      onPress={() => navigation.navigate('JobOfferDetailPage', { jobOffer })}
    />
  );
}

/**
 * Serves both directions: an offer that holds a request is shown as a request for lessons, any
 * other as a tutor's proposal.
 */
function LessonOffer({ message }: Props) {
  const navigation = useAppNavigation();
  const { target } = useContext(ConversationContext);
  const { lessonOffer, lesson, subjectsCount } = message.data?.body ?? {};
  const { request, tutor, subjects = [] } = lessonOffer ?? {};
  // An offer counts as deleted once the other member's account is; the offer itself carries no
  // such mark here.
  const isGone = !!target?.user?.deletedAt;
  const [shown, deleted] = request
    ? ['과외 모집공고 보기', '삭제된 공고입니다.']
    : ['선생님 소개서 보기', '삭제된 소개서입니다.'];

  // GreyButton only changes color when it is off and can still be pressed, so the deleted case has
  // to be stopped here. A request with an id goes before the tutor, and a tutor's page stays shut
  // when the other member has blocked the user.
  const open = () => {
    if (isGone) return;
    if (request?.id) navigation.navigate('LessonRequestDetailPage', { lessonRequest: request });
    else if (tutor?.id && !target?.user?.isBlockedMe) {
      navigation.navigate('LessonTutorDetailPage', { lessonTutor: tutor });
    }
  };
  // The count after the subjects is left out when it is zero or missing, as the double negation
  // turns 0 into false, which draws nothing.
  return (
    <>
      {!!lesson && <Text style={styles.lesson}>{lesson}</Text>}
      <Text style={styles.caption}>{request ? '요청 과목' : '제안 과목'}</Text>
      <Row style={styles.subjects}>
        {subjects.map(({ id, name }) => (
          <Label key={id} title={name} />
        ))}
        {!!subjectsCount && <Text style={styles.others}>외 {subjectsCount}</Text>}
      </Row>
      <GreyButton title={isGone ? deleted : shown} isOff={isGone} onPress={open} />
    </>
  );
}

function ChatRoom({ message }: Props) {
  const navigation = useAppNavigation();
  const room = message.data?.body.chatRoom;
  // Replaces the current screen instead of stacking a second room on it, so going back does not
  // lead through this one. Without a room in the message the press does nothing.
  const open = () => room && navigation.replace('ChatRoomPage', { roomId: room.id });
  return <GreyButton title="해당 채팅방으로 이동" onPress={open} />;
}

function SafetyNumber({ message }: Props) {
  // The same string is shown and dialed, so what the user reads is what gets called.
  const number = message.data?.body.safetyNumber ?? '';
  return (
    <Pressable role="link" style={styles.phone} onPress={() => Utility.OpenURL(`tel:${number}`)}>
      <VectorIcon name="call" size={18} color={Color.Grayscale_6} />
      <Text style={styles.number}>{number}</Text>
    </Pressable>
  );
}

function Links({ message }: Props) {
  const navigation = useAppNavigation();
  // Addresses that begin with http open in the app's web view under the button's name; others,
  // such as tel:, go to Utility.OpenURL.
  const open = ({ name: title, url }: { name: string; url: string }) =>
    url.startsWith('http')
      ? OpenCommonWebviewPage(navigation, { title, uri: url })
      : Utility.OpenURL(url);
  // Without a list of buttons this yields undefined, and nothing is drawn. The address serves as
  // key, so it should differ between the buttons of one message.
  return message.data?.body.buttonsWithUrl?.map((button) => (
    <GreyButton key={button.url} title={button.name} onPress={() => open(button)} />
  ));
}

/**
 * The kind system is left out because the bubble sends it to SystemCard.
 */
type Kind = Exclude<ChatCard, 'system'>;

/**
 * As a Record over Kind, the table must name each kind: a new one added to ChatCard fails the type
 * check until it has an entry. The undefined for text means that the message has nothing below its
 * text.
 */
const contents: Record<Kind, ComponentType<Props> | undefined> = {
  text: undefined,
  jobOffer: JobOffer,
  lessonOffer: LessonOffer,
  chatRoom: ChatRoom,
  safetyNumber: SafetyNumber,
  links: Links,
};

/** A text with something that it leads to. */
export function ContentCard({ message, card }: Props & { card: Kind }) {
  const Content = contents[card];
  const content = (
    <>
      <MessageText message={message} />
      {Content && <Content message={message} />}
    </>
  );
  // Cards of lessons bring the room round them; the bubble has none for them.
  return message.data?.ver === 1 ? <View style={styles.card}>{content}</View> : content;
}

/**
 * The padding in card equals the 12 that the bubble drops for version 1, so both sorts of message
 * keep the same inset.
 */
const styles = {
  card: Style({ p: 12 }),
  lesson: Style({ t: 'b2-r', mt: 12, tColor: Color.Grayscale_6 }),
  caption: Style({ t: 'c1-r', mt: 12, tColor: Color.Grayscale_6 }),
  subjects: Style({ wrap: true, g: 4, mt: 4 }),
  others: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  phone: Style({
    layout: ['row', 'center'],
    g: 6,
    mt: 12,
    p: 12,
    r: 8,
    bgColor: Color.Grayscale_2,
  }),
  number: Style({ t: 'b1-m', tColor: Color.Grayscale_7 }),
};
