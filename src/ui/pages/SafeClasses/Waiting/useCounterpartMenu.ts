/*
 * Builds the menu that leads from a request to the other side, and hands out openChat by itself
 * for buttons elsewhere. The chat entry is always there; the page entry depends on the
 * counterpart's flags.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { Member } from '@/records/member';
import type { LessonOffer } from '@/records/offer';
import { closedPageText } from '@/rules/member';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { ContextMenuItem } from '@/ui/components/menu/ContextMenu';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useOpenChatRoom } from '@/ui/hooks/useOpenChatRoom';

interface Options {
  offer?: LessonOffer;
  counterpart?: Member;
  isTutor: boolean;
  showToast?: ShowToast;
}

/** The ways from a request for money to the other side. */
export function useCounterpartMenu({ offer, counterpart, isTutor, showToast }: Options) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { handleOpenChatRoom } = useOpenChatRoom({ userId: user?.id, showToast, navigation });
  const openChat = () => void handleOpenChatRoom(offer?.chatRoomId);

  function openPage() {
    // Names whose page is meant: a tutor opens the requester's, a parent the tutor's. If it is
    // closed, the reason goes to the toast and nothing opens.
    const closed = closedPageText(counterpart, isTutor ? 'requester' : 'tutor');
    if (closed) return showToast?.(closed);
    if (!isTutor) {
      // A missing tutor still opens the page, with an empty object; a missing request opens
      // nothing.
      navigation.navigate('LessonTutorDetailPage', { lessonTutor: offer?.tutor ?? {} });
    } else if (offer?.request) {
      navigation.navigate('LessonRequestDetailPage', { lessonRequest: offer.request });
    }
  }
  // A missing counterpart counts as open, since neither flag is set; either flag removes the page
  // entry.
  const isOpen = !counterpart?.isBlack && !counterpart?.isBlockedMe;
  const menus: ContextMenuItem[] = [
    { name: '채팅 내역', onPress: openChat },
    ...(isOpen ? [{ name: isTutor ? '모집공고 보기' : '선생님 소개서', onPress: openPage }] : []),
  ];
  return { menus, openChat };
}
