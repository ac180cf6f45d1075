/*
 * Builds the menu on a deal's card, with one function for each role. Entries are written as a
 * condition followed by the item, and `shown` drops those whose condition failed, so the order in
 * the code is the order on screen. Conditions outside `onPress` decide whether an entry appears;
 * checks inside it run at the press and can answer with a toast instead of a page.
 */
import type { AppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import { closedPageText } from '@/rules/member';
import { offers } from '@/state/records';
import type { ContextMenuItem } from '@/ui/components/menu/ContextMenu';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { LEFT_ROOM } from '@/ui/hooks/useOpenChatRoom';
import type { Id } from '@/utils/ids';
import { introductionTab } from '@/utils/tabs';

interface Menu {
  navigation: AppNavigation;
  deal: LessonMatching;
  counterpart: Partial<Member>;
  showToast?: ShowToast;
  handleOpenChatRoom: (roomId: Id) => void;
}

/**
 * A failed condition may leave only false or undefined. Ids and dates are therefore turned into
 * booleans with `!!` first, as an empty string would not fit this type.
 */
type Entry = ContextMenuItem | false | undefined;
const shown = (...entries: Entry[]) => entries.filter((entry) => !!entry) as ContextMenuItem[];

export function tutorMenuItems({ navigation, deal, counterpart, showToast }: Menu) {
  const { offer, lessonType, completedAt } = deal;
  // The deal must be completed and of one of these two types; an uncompleted 'normal' deal gets no
  // career entry.
  const isCareer = completedAt && (lessonType === 'normal' || lessonType === 'short_term');
  const roomId = offer?.chatRoomId;
  return shown(
    !!isCareer && {
      name: '벨모과외 경력 관리',
      onPress: () =>
        navigation.navigate('MyLessonTutorDetailPage', {
          initialTabIndex: introductionTab.careers,
        }),
    },
    !!roomId && {
      name: '채팅 내역',
      // A room already left is answered with a toast. Leaving it from the chat page calls
      // `onChatExit`, which sets on the stored offer the same flag that is tested here.
      onPress() {
        if (offer.isChatDeleted) return showToast?.(LEFT_ROOM);
        const onChatExit = () => offers.change(offer.id, { isChatDeleted: true });
        navigation.navigate('ChatRoomPage', { roomId, onChatExit });
      },
    },
    !counterpart.isBlack && {
      name: '과외 모집공고',
      // A text from closedPageText means that the page is closed to the viewer, and it says why. A
      // missing request ends the press without a word.
      onPress() {
        const closed = closedPageText(counterpart, 'requester');
        if (closed) return showToast?.(closed);
        const request = offer?.request;
        if (!request) return;
        navigation.navigate('LessonRequestDetailPage', { lessonRequest: request });
      },
    },
  );
}

/**
 * Unlike the tutor's menu, the chat entry leaves opening the room to the handler of the caller.
 */
export function tuteeParentMenuItems(menu: Menu) {
  const { navigation, deal, counterpart, showToast, handleOpenChatRoom } = menu;
  const { tutor, chatRoomId } = deal.offer ?? {};
  return shown(
    !!chatRoomId && { name: '채팅 내역', onPress: () => handleOpenChatRoom(chatRoomId) },
    // Where nothing tells whether the tutor has blocked the viewer, the page stays closed.
    !counterpart.isBlack &&
      counterpart.isBlockedMe === false && {
        name: '선생님 소개서',
        // A missing tutor is passed on as an empty object, so the page is opened all the same.
        onPress() {
          const closed = closedPageText(counterpart, 'tutor');
          if (closed) showToast?.(closed);
          else navigation.navigate('LessonTutorDetailPage', { lessonTutor: tutor ?? {} });
        },
      },
  );
}
