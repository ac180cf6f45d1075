/*
 * Shows the member's lessons in tabs by way of payment, direct or through escrow. tabsOf turns the
 * user and the presence of escrow lessons into a list of codes, from which both the tab items and
 * the tab to start with are derived. The landing given on opening steers that first tab and what
 * the escrow tab is handed, and for a parent who has just paid it also brings up a dialog.
 */
import { useEffect, useMemo, useState } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useMyLessonList } from '@/state/hooks/useMyLessonList';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { OpenEscrowPaymentCompleteDialog } from '@/ui/components/dialogs/openers';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { PageView } from '@/ui/components/layout/PageView';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import TabView, { type TabItem } from '@/ui/layouts/TabView';
import { EscrowMatchingHistoryTab } from '@/ui/pages/SafeClasses';

import type { MyLessonsLanding } from '../params';
import { LessonMatchingHistoryListTab } from './LessonMatchingHistoryListTab';
import { firstTab, tabsOf } from './tabs';

/**
 * Lets the fields of a landing be read without checks when the page is opened without one.
 */
const none: MyLessonsLanding = {};

/** Every lesson that the member has agreed on through the service. */
export default function MyLessonListPage() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'MyLessonListPage'>();
  // Another landing moves nothing once the page is open.
  const [landing] = useState(params.landing ?? none);
  const { user, isTutor, isParent } = useLoginUser();
  const { toast, showToast } = usePageToast();
  const { escrowHistoryExist, missing } = useMyLessonList({ userId: user?.id });
  // Lessons that did not come have their tab, too, also while they load again.
  const [haveFailed, setFailed] = useState(false);
  // Setting state while rendering is allowed here because the condition stops it: once the flag is
  // true, the line does not run again. The flag is not set back, so a retry that has not failed
  // yet keeps the tab. When nothing is missing any more, `escrowHistoryExist` alone decides.
  if (missing?.hasFailed && !haveFailed) setFailed(true);
  const hasEscrowHistory = escrowHistoryExist || (haveFailed && !!missing);

  const hasPaid = isParent && landing.isCompletePayment === true;
  useEffect(() => {
    if (!hasPaid) return;
    // Opened at once, it would keep the payment in this page's place in the browser's history.
    const timer = setTimeout(() => OpenEscrowPaymentCompleteDialog(navigation));
    // Takes the timer back if the page goes away before it fires, so the dialog does not open over
    // another page.
    return () => clearTimeout(timer);
  }, [hasPaid, navigation]);

  // Joined to a string because strings compare by value: the memo below keeps its items while the
  // codes stay the same, even if the array is a new one. The codes are split at commas again, so
  // none may contain one.
  const tabs = tabsOf({ ...user, hasEscrowHistory }).join();
  const tabItems = useMemo(
    () =>
      tabs.split(',').map((tab): TabItem => {
        if (tab === 'escrow') {
          const { subTab: subLanding, targetUserId } = landing;
          const tabProps = { subLanding, targetUserId };
          return { name: '안심결제', contentTab: EscrowMatchingHistoryTab, tabProps };
        }
        const name = isTutor ? '직접결제' : '선생님에게 직접결제';
        // The joined string equals a single code only when there is one tab. The explanation of
        // direct payment is therefore left out when this list stands alone and given when the
        // escrow tab is beside it.
        const tabProps = { needPayDesc: tabs !== tab };
        return { name, contentTab: LessonMatchingHistoryListTab, tabProps };
      }),
    [tabs, isTutor, landing],
  );

  // The starting index is worked out from the same codes, in the same order, as the tab items, so
  // it points at the right one.
  return (
    <PageView toast={toast} toastPosition={{ b: 60 }} isGrey style={styles.page}>
      <HeaderRight dependency={[navigation]}>
        <ContextMenu
          wrapperStyle={styles.menu}
          menus={[
            {
              name: '과외 성사등록 혜택',
              onPress: () => navigation.navigate('LessonMatchingRegistrationGuidePage'),
            },
          ]}
        />
      </HeaderRight>
      <TabView
        // The list goes on when the other tab comes beside it.
        hasBar={tabItems.length > 1}
        tabItems={tabItems}
        initialTabIndex={firstTab(tabs.split(','), landing.mainTab)}
        showToast={showToast}
      />
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  menu: { width: 140 },
};
