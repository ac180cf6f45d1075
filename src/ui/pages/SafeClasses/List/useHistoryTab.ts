/*
 * Holds which lesson list is shown and for which counterpart, on top of the lists from
 * useMyLessonList. The tab starts from the landing, or else from the last choice with a default
 * for each side, and every change is noted for next time. News in the chat rooms of open deals
 * fetches the lists again, and so does choosing a tab.
 */
import { useEffect, useRef, useState } from 'react';

import { useDealNews } from '@/contexts/LiveChat';
import { useLastChoice } from '@/platform/navigation';
import type { EscrowHistory } from '@/state/atoms/escrow';
import { hasEscrowHistory } from '@/state/hooks/escrowHistory';
import { useMyLessonList } from '@/state/hooks/useMyLessonList';
import { useLoginUser } from '@/state/session/useLoginUser';
import { type Id, sameId } from '@/utils/ids';
import type { SubTab } from '@/ui/hooks/goMyLessonListPage';

export interface Landing {
  /** Which list shows first. */
  subLanding?: SubTab;
  /** Shows what there is with this member alone. */
  targetUserId?: Id;
}

/**
 * Entries without an offer or a chat room drop out through the empty array. Finished classes are
 * left out.
 */
const roomsOf = ({ waitingList = [], inProgressList = [] }: EscrowHistory = {}) =>
  [...waitingList, ...inProgressList].flatMap(({ offer }) => offer?.chatRoomId ?? []);

/** What the lists show: one of three, with one counterpart or all. */
export function useHistoryTab({ subLanding, targetUserId }: Landing) {
  const { user, isTutor } = useLoginUser();
  const lists = useMyLessonList({ userId: user?.id });
  const { escrowHistoryList: history, escrowTargetUserList: targets, setEscrowTargetUser } = lists;
  const { refetchWaitingList, refetchClasses } = lists;

  const [first, noteTab] = useLastChoice<SubTab>(
    'lessons',
    subLanding ?? (isTutor ? 'in_progress' : 'wait_payment'),
  );
  // Read on the first render alone: a later change of subLanding doesn't move the tab.
  const [subTab, setSubTab] = useState(first);
  useEffect(() => noteTab(subTab), [noteTab, subTab]);
  // Set before the tab changes, so that the effect below can't override the viewer's own choice
  // when a list arrives afterwards.
  const hasChosen = useRef(false);
  const chooseSubTab = (next: SubTab) => {
    hasChosen.current = true;
    setSubTab(next);
    // The other side may have asked for money, paid or ended a class since the list came.
    void (next === 'wait_payment' ? refetchWaitingList() : refetchClasses());
  };
  useDealNews(roomsOf(lists.escrowHistoryList), () =>
    Promise.all([refetchWaitingList(), refetchClasses()]),
  );
  useEffect(() => {
    if (subLanding !== 'in_progress' || hasChosen.current) return;
    // Compares with 0 because a list that hasn't come is undefined and must not switch the tab.
    if (history?.inProgressList?.length === 0) setSubTab('wait_payment');
  }, [subLanding, history]);

  useEffect(() => {
    // Without a target the current counterpart stays. Otherwise the effect runs again whenever the
    // targets change, as the member may not be among them yet.
    if (targetUserId === undefined) return;
    setEscrowTargetUser(targets?.find(({ id }) => sameId(id, targetUserId)));
  }, [targets, targetUserId, setEscrowTargetUser]);

  return {
    ...lists,
    user,
    isTutor,
    history,
    isEmpty: !hasEscrowHistory(history),
    subTab,
    chooseSubTab,
  };
}
