import { useMemo } from 'react';

import { useOpenings, useScreenParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { HeaderTabView } from '@/ui/layouts/TabView';

import { tabsFor } from './benefitTabs';

/** All that members get: by their level, from partners, and from the service. */
export default function MembershipBenefitPage() {
  const { tabIndex = 0 } = useScreenParams<'MembershipBenefitPage'>();
  const openings = useOpenings();
  const role = useLoginUser().user?.userRole;
  const { toast, showToast } = usePageToast();
  const tabItems = useMemo(() => tabsFor(role), [role]);
  return (
    <PageView
      title="벨모과외 회원혜택"
      toast={toast}
      toastPosition={{ b: 60 }}
      style={Layout.noPadding}
    >
      {!!role && (
        <HeaderTabView
          key={openings}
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
