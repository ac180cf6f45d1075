/*
 * Puts a menu into the page header, with the chat for both sides and an entry for ending safe
 * payment that depends on how the class stands. endingOf supplies that standing, and
 * useEndSafePayment the action behind the entry.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import { useLoginUser } from '@/state/session/useLoginUser';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { ContextMenu, type ContextMenuItem } from '@/ui/components/menu/ContextMenu';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useOpenChatRoom } from '@/ui/hooks/useOpenChatRoom';

import { endingOf } from './classDetail';
import { useEndSafePayment } from './useEndSafePayment';

interface Props {
  class_: EscrowClass;
  showToast: ShowToast;
}

/** The way into the chat, and for parents the way out of safe payment. */
export function ClassMenu({ class_, showToast }: Props) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser({ required: false });
  const { handleOpenChatRoom } = useOpenChatRoom({ userId: user?.id, showToast, navigation });
  const askToEnd = useEndSafePayment(class_.id, showToast);
  const roomId = class_.offer?.chatRoomId;
  // Parents alone get an ending here. For a tutor 'none' matches neither branch below, so the menu
  // holds just the chat.
  const ending = isTutor ? 'none' : endingOf(class_);

  const menus: ContextMenuItem[] = [
    { name: '채팅 내역', onPress: () => void handleOpenChatRoom(roomId) },
  ];
  // 'open' and 'asked' exclude each other, so the menu has two entries at most. Once the ending is
  // asked for, a disabled entry takes the place of the action.
  if (ending === 'open') menus.push({ name: '안심결제 해지', onPress: askToEnd });
  if (ending === 'asked') {
    const onPress = () => showToast('해지 요청을 확인중이에요.');
    menus.push({ name: '해지 신청 완료', disabled: true, onPress });
  }
  // The dependency list names the values that the entries are built from. A new value used in an
  // entry belongs there too, or the header could keep an entry made with the old one.
  return (
    <HeaderRight dependency={[roomId, ending, class_.id, user?.id]}>
      <ContextMenu menus={menus} wrapperStyle={styles.menu} />
    </HeaderRight>
  );
}

const styles = { menu: { width: 124 } };
