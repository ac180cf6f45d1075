/*
 * Hosts the tabs of the member benefits and the toast they share. The role of the logged-in user
 * picks the tabs, so only the empty frame shows until it is known. The tabs call showToast, while
 * the page itself draws the toast.
 */
import { useMemo } from 'react';

import { useScreenParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { HeaderTabView } from '@/ui/layouts/TabView';

import { tabsFor } from './benefitTabs';

/** All that members get: by their level, from partners, and from the service. */
export default function MembershipBenefitPage() {
  const { tabIndex } = useScreenParams<'MembershipBenefitPage'>();
  const role = useLoginUser().user?.userRole;
  const { toast, showToast } = usePageToast();
  // Kept as long as the role stays the same, so that other renders, such as those for a toast,
  // hand the same array to the tab view.
  const tabItems = useMemo(() => role && tabsFor(role), [role]);
  return (
    <PageView
      title="벨모과외 회원혜택"
      toast={toast}
      toastPosition={{ b: 60 }}
      style={Layout.noPadding}
    >
      {tabItems && (
        <HeaderTabView
          restarts
          scrollable
          // A link brings a text.
          initialTabIndex={Number(tabIndex)}
          tabItems={tabItems}
          showToast={showToast}
        />
      )}
    </PageView>
  );
}
