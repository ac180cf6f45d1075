/*
 * Draws a payment card as a colored panel with a title, a text and at most one button.
 * useCardButton picks the button from the card's type, the user's role and the state of the open
 * room, so an old card can change its button as the lesson moves on. The wording and any reason
 * against a press come from the helpers in chatMessage; this code adds the action. A reason turns
 * the press into a toast.
 */
import { useAtomValue } from 'jotai';
import { useContext } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { ChatMessage } from '@/records/chat';
import { chatRoomCanceledTransactionState, ChatRoomState } from '@/state/atoms/chat';
import { LoginUserState } from '@/state/atoms/session';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';
import { classTab } from '@/utils/tabs';

import {
  type CardButton,
  directButton,
  panelOf,
  paybackButton,
  rejectionButton,
  requestButton,
} from './chatMessage';
import { useEscrowChatRoomWithTutorViewController } from '../Progress/Parent/useEscrowChatRoomWithTutorViewController';
import { useEscrowChatRoomWithLessonRequestViewController } from '../Progress/Tutor/useEscrowChatRoomWithLessonRequestViewController';
import { ConversationContext } from './ConversationContext';
import { MessageText } from './MessageText';

/**
 * Keyed by what panelOf returns; a type for which it returns nothing gets blue.
 */
const panels = {
  blue: { color: Color.VelmosBlue, backgroundColor: Color.VelmosBlue_L25 },
  pink: { color: Color.VelmosPink_D1, backgroundColor: Color.VelmosPink_L2 },
};

/**
 * Without onPress the button does nothing. The grey caption is set apart from reason, since some
 * cards turn grey for other causes.
 */
type Button = CardButton & { onPress?: () => void; isGrey?: boolean; isMedium?: boolean };

/** The next step that a card offers to this member, by how the open room stands now. */
function useCardButton({ id, data }: ChatMessage): Button | undefined {
  // Infinity stands in until the room is loaded, so no card counts as news before then.
  const { target, loadedUpTo = Infinity } = useContext(ConversationContext);
  const offer = useAtomValue(ChatRoomState)?.lessonOffer;
  const heardOf = useAtomValue(chatRoomCanceledTransactionState) ?? [];
  // Joins the cancellations in the loaded offer with those kept apart in their own atom, so a card
  // knows of both. Either list may be missing.
  const canceled = [...(offer?.canceledTransactions ?? []), ...heardOf];
  const role = useAtomValue(LoginUserState)?.userRole;
  const navigation = useAppNavigation();
  // Both controllers are set up for each member, because hooks cannot depend on the role; the role
  // only decides which one a press uses.
  const asParent = useEscrowChatRoomWithTutorViewController();
  const asTutor = useEscrowChatRoomWithLessonRequestViewController();

  const body = data?.body ?? {};
  // A card is news when its id lies above the last loaded one: with loadedUpTo 40, card 41 is news
  // and card 40 is not. The helpers need this because the loaded offer may not hold the payment of
  // a newer card yet.
  const surroundings = { offer, target, canceled, isNews: id > loadedUpTo };
  // As long as the role is unknown, no card that depends on this shows a button.
  const isAllowed = !!role && !body.invisibleButtonUserRole?.includes(role);
  const { type = '' } = body;
  // This type and the payment requests are settled before isAllowed is looked at, so the list of
  // roles without a button does not apply to them.
  if (type === 'tutor_info_escrow_payment') {
    return {
      title: '안심결제 자세히 알아보기',
      isMedium: true,
      onPress: () => navigation.navigate('EscrowPaymentDetailPage', { buttonVisible: false }),
    };
  }
  // Matches by prefix, so longer types that begin this way land here as well, among them those for
  // make-up sessions.
  if (type.startsWith('tutor_request_payment')) {
    const button = requestButton(body, surroundings);
    return {
      ...button,
      onPress() {
        // A request that can no longer be acted on comes without request, and the press ends here.
        if (!button.request) return;
        // Anyone but a tutor takes the parent's way. A tutor goes to the make-up tab of the class
        // or, for other requests, to the details of the payment.
        if (role !== 'tutor') asParent.handleNeedPaymentMessageButton(button.request);
        else if (type.includes('make_up_session'))
          asTutor.openClass(body.transaction?.class_, classTab.makeUps);
        else asTutor.openEscrowPaymentRequestInfo(button.request);
      },
    };
  }
  if (!isAllowed) return undefined;
  switch (type) {
    case 'parent_reject_payment': {
      const button = rejectionButton(body, surroundings);
      return {
        ...button,
        isGrey: !!button.reason,
        onPress: () => asTutor.openMyEscrowList('wait_payment', true),
      };
    }
    case 'escrow_refused_by_tutor': {
      const button = directButton(surroundings);
      // Grey when there is a reason against it or the other member's account is deleted.
      return {
        ...button,
        isGrey: !!button.reason || !!target?.user?.deletedAt,
        onPress: () => void asParent.handleChangeReqeustToDirectPayment(),
      };
    }
    case 'parent_payment_complete':
      return { ...paybackButton(body, surroundings), onPress: asParent.openPayBackPage };
  }
  // Types without a case get no button; the panel and its text are still drawn.
  return undefined;
}

/** A card that the servers write about the payments of a lesson. */
export function SystemCard({ message }: { message: ChatMessage }) {
  const { showToast } = useContext(ConversationContext);
  const { type, title } = message.data?.body ?? {};
  const panel = panels[panelOf(type) ?? 'blue'];
  const button = useCardButton(message);
  // A reason goes first: it is shown instead of running the action. That is why the button below
  // is disabled yet still takes presses.
  const press = () => (button?.reason ? showToast?.(button.reason) : button?.onPress?.());
  return (
    <View
      style={[
        styles.panel,
        { backgroundColor: panel.backgroundColor },
        type === 'cancel_scheduled_class' && styles.wide,
      ]}
    >
      {!!title && (
        <Text style={[styles.title, { color: panel.color }]}>{Parser.escapeCharacters(title)}</Text>
      )}
      {!!message.message && <MessageText message={message} />}
      {button && (
        <TextButton
          title={button.title}
          buttonColor={Color.White}
          textColor={button.isGrey ? Color.Grayscale_4 : Color.Grayscale_8}
          disabled={!!button.reason}
          disabledButtonPressable
          style={styles.button}
          textStyle={button.isMedium ? styles.medium : styles.caption}
          onPress={press}
        />
      )}
    </View>
  );
}

/**
 * The entry wide comes after panel and raises its padding from 12 to 16 for the card of a
 * cancelled class.
 */
const styles = {
  panel: Style({ p: 12, r: 12, g: 4 }),
  wide: Style({ p: 16 }),
  title: Style({ t: 'b1-b' }),
  button: Style({ mt: 8 }),
  caption: Style({ t: 'b1-r' }),
  medium: Style({ t: 'b1-m' }),
};
