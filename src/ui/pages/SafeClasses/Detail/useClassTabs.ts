/*
 * Turns what is known of a class into the tab items of its page. The hook reads the rows of five
 * lists, has classTabsOf reduce them to three flags, and hands the items, with their bodies and
 * props, to tabsInOrder along with classTab. The flags decide whether the make-up tab is there and
 * which tabs wear a badge.
 */
import { useMemo } from 'react';

import type { EscrowClass } from '@/records/escrow';
import { classLists, useClassList } from '@/state/hooks/classLists';
import { type TabItem, tabsInOrder } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';
import { classTab } from '@/utils/tabs';

import { classTabsOf } from './classDetail';
import { EscrowParentBenefitInfoTab } from './Benefits/EscrowParentBenefitInfoTab';
import { EscrowTutorBenefitInfoTab } from './Benefits/EscrowTutorBenefitInfoTab';
import { EscrowClassReportInfoTab } from './Journals/EscrowClassReportInfoTab';
import { EscrowMakeUpSessionInfoTab } from './MakeUps/EscrowMakeUpSessionInfoTab';
import type { MakeUpFilter } from '../params';
import { EscrowClassInfoTab } from './Info/EscrowClassInfoTab';

interface Options {
  classId: Id | undefined;
  class_: EscrowClass | undefined;
  isTutor: boolean;
  landingSub?: MakeUpFilter;
}

/**
 * Shared by the five calls below: the hook takes the rows as they stand and leaves the loading to
 * the tab bodies.
 */
const held = { isWanted: false };

/** The tabs that the class has by now. Their bodies load the lists that mark them. */
export function useClassTabs({ classId, class_, isTutor, landingSub }: Options): TabItem[] {
  const { rows: journals } = useClassList(classLists.reports, classId, held);
  const { rows: waiting } = useClassList(classLists.wait_payment, classId, held);
  const { rows: unsettled } = useClassList(classLists.before_settlement, classId, held);
  const { rows: refused } = useClassList(classLists.payment_rejected, classId, held);
  const { rows: scheduled } = useClassList(classLists.in_scheduled, classId, held);

  // One row in one list is enough for the badge: [undefined, [], [row], undefined] marks the tab.
  // The array is new on each render, so the memo below depends on the flag drawn from it instead.
  const makeUps = [waiting, unsettled, refused, scheduled];
  const { hasMakeUps, isMakeUpMarked, isJournalMarked } = classTabsOf(
    class_ ?? {},
    { makeUps, journals },
    { isTutor },
  );
  // Whatever the items read must stand among the dependencies, or a tab keeps old props.
  return useMemo(
    () =>
      tabsInOrder(classTab, {
        information: { name: '수업정보', contentTab: EscrowClassInfoTab, tabProps: { classId } },
        makeUps: hasMakeUps
          ? {
              name: '보충수업',
              contentTab: EscrowMakeUpSessionInfoTab,
              tabProps: { classId, landingSub, classInfo: class_ },
              badgeEnabled: isMakeUpMarked,
            }
          : undefined,
        journals: {
          name: '수업일지',
          contentTab: EscrowClassReportInfoTab,
          tabProps: { classInfo: class_ },
          badgeEnabled: isJournalMarked,
        },
        benefits: {
          name: '받은 혜택',
          contentTab: isTutor ? EscrowTutorBenefitInfoTab : EscrowParentBenefitInfoTab,
          tabProps: { classId },
        },
      }),
    [classId, class_, isTutor, landingSub, hasMakeUps, isMakeUpMarked, isJournalMarked],
  );
}
