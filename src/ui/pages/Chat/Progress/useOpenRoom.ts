/*
 * Reads the open room from the selector and gives components its offer, the other member, and two
 * functions that navigate to lessons. While no room or member is known the fields are undefined,
 * and the hook can still be called.
 */
import { useAtomValue } from 'jotai';

import { ChatRoomSelector } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import type { Member } from '@/records/member';
import { memberIdOf } from '@/rules/member';
import { goMyLessonListPage, type SubTab } from '@/ui/hooks/goMyLessonListPage';
import type { Id } from '@/utils/ids';
import { classTab } from '@/utils/tabs';

/** The open room with the other member, and the ways to their lessons. */
export function useOpenRoom() {
  const navigation = useAppNavigation();
  const { room, target } = useAtomValue(ChatRoomSelector);
  const id = target && memberIdOf(target);
  // The `id` stands after the spread, so the one from `memberIdOf` wins over any in the user
  // record. Without an id there is no `targetUser`.
  const targetUser = id === undefined ? undefined : ({ ...target?.user, id } as Member);
  return {
    room,
    target,
    offer: room?.lessonOffer,
    targetUser,
    isTargetGone: !!target?.user?.deletedAt,

    openMyEscrowList: (subTab: SubTab = 'wait_payment', isWithThisMember = false) =>
      goMyLessonListPage(navigation, {
        mainTab: 'escrow',
        subTab,
        targetUserId: isWithThisMember ? id : undefined,
      }),

    // Without a class, or with one lacking an id, the press does nothing.
    openClass(class_: EscrowClass | undefined, initialTabIndex: number = classTab.information) {
      const classId: Id | undefined = class_?.id;
      if (classId === undefined) return;
      navigation.navigate('EscrowMyLessonDetailPage', { classId, initialTabIndex });
    },
  };
}
