/*
 * Shows the room's menu in a modal: the other member's card, links, reviews, switches, and the
 * actions to block, report or leave. `ChatRoomSettingModal` finds the other member and prepares
 * the actions, and stays mounted while closed. `Card` exists only while the menu is open, so its
 * key handling and its toast come and go with it. Results reach the room through the callbacks in
 * the props.
 */
import { type ComponentProps, useLayoutEffect } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { roomName } from '@/contexts/LiveChat';
import { useBackKey } from '@/platform/backKey/useBackKey';
import { useBrowserBack } from '@/platform/backKey/useBrowserBack';
import { keyboard } from '@/platform/keyboard';
import { useAppNavigation } from '@/platform/navigation';
import { Pressable } from '@/platform/pressable';
import type { ChatMember, ChatModuleType, ChatRoom } from '@/records/chat';
import type { LessonReview } from '@/records/review';
import { memberIdOf } from '@/rules/member';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { OpenBlockDialog } from '@/ui/components/dialogs/openers';
import { Row } from '@/ui/components/layout/Row';
import { useToast } from '@/ui/components/toast/useToast';
import { useMemberActions } from '@/ui/hooks/useMemberActions';
import { sameId } from '@/utils/ids';

import { describeInMenu } from '../chatRoom';
import { ChatRoomHeaderBody } from '../ChatRoomHeaderBody';
import { MenuActions } from './MenuActions';
import { MenuLinks } from './MenuLinks';
import { MenuReviews } from './MenuReviews';
import { MenuSwitches } from './MenuSwitches';
import { useExitRoom } from './useExitRoom';

export interface ChatRoomSettingProps {
  moduleType: ChatModuleType;
  chatRoom: ChatRoom;
  isOpen: boolean;
  close: () => void;
  onChatExit: () => void;
  onBlocked: (isBlock: boolean) => void;
  onReported: () => void;
  /** The button to the member's review; without it there is nothing to review. */
  review?: { title: string; press: () => void };
  /**
   * Passed on to the review part of the menu, which a withdrawn member's card leaves out.
   */
  onReputationPress?: () => void;
  /** The other member has withdrawn: little is left to do. */
  isDeletedUser?: boolean;
  onReviewChanged?: (review: LessonReview) => void;
  /** Tells why the server refused. */
  handleShowToast?: (message: string) => void;
}

interface CardProps {
  /** The other member. */
  other: ChatMember;
  actions: ComponentProps<typeof MenuActions>['actions'];
}

/**
 * For a withdrawn member the description, links, reviews and switches are dropped; the name and
 * the actions remain.
 */
function Card({ other, actions, ...props }: ChatRoomSettingProps & CardProps) {
  const { moduleType, chatRoom, close, isDeletedUser } = props;
  // The menu needs a toast of its own: a native modal lies over the page, so a toast drawn there
  // would be hidden behind it.
  const { Toast, showToast } = useToast();
  // Runs once, as the card mounts and before it is painted.
  useLayoutEffect(() => keyboard.makeWay(), []);
  // In a browser the key, or the arrow, would close the page beneath.
  useBackKey(close);
  useBrowserBack(close, true);
  // The first Pressable fills the window behind the card, so a press beside the card closes the
  // menu and one on the card does not.
  return (
    <View style={styles.window}>
      <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />
      <View role="dialog" aria-modal style={styles.card}>
        <Row>
          <ChatRoomHeaderBody
            target={other}
            description={isDeletedUser ? undefined : describeInMenu(other, chatRoom)}
          />
        </Row>
        {!isDeletedUser && (
          <>
            <MenuLinks {...props} other={other} />
            <MenuReviews {...props} />
            <MenuSwitches
              name={roomName(moduleType, chatRoom.id)}
              chatRoom={chatRoom}
              other={other}
              showToast={showToast}
            />
          </>
        )}
        <MenuActions actions={actions} isBlocked={other.user?.isBlock} close={close} />
      </View>
      <Toast />
    </View>
  );
}

/** What the member can do with a room and with whom they talk to. */
export function ChatRoomSettingModal(props: ChatRoomSettingProps) {
  const { moduleType, chatRoom, isOpen, close } = props;
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  // The first member whose id differs from the user's. Without members, or with no such one, it is
  // an empty object, so the fields read from it below are undefined.
  const other = chatRoom.members?.find((member) => !sameId(memberIdOf(member), user?.id)) ?? {};
  // They go on when the menu has closed.
  const { userId: id, userRole } = other;
  // `showToast` stands after the spread and is the caller's toast, which outlives the menu, unlike
  // the card's own. Blocking toggles: `askToBlock` sends the opposite of the current `isBlock`,
  // and a missing value counts as not blocked.
  const actions = useMemberActions(
    { id, userRole, isBlock: other.user?.isBlock },
    { ...props, isAcademy: moduleType === 'academy', showToast: props.handleShowToast },
  );
  // A room asks the same before both.
  const askToBlock = () =>
    OpenBlockDialog(navigation, () => actions.setBlocked(!other.user?.isBlock));
  // Takes the same room name as the switches, built from module type and room id.
  const askToExit = useExitRoom(roomName(moduleType, chatRoom.id), user?.id, props);
  // Has to stay below the hooks, which must run in the same order whether the menu is open or not.
  if (!isOpen) return null;
  return (
    <Modal
      visible
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={close}
    >
      <Card {...props} other={other} actions={{ ...actions, askToBlock, askToExit }} />
    </Modal>
  );
}

const styles = {
  window: Style({ layout: ['fit'], flex: 'center', p: 24, bgColor: Color.Scrim_50 }),
  card: Style({ g: 16, p: 20, r: 12, bgColor: Color.White, w: '100%' }),
};
