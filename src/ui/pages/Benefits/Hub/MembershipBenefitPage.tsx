import { useMemo, useState } from 'react';

import { useScreenParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { HeaderTabView } from '@/ui/layouts/TabView';

import { tabsFor } from './benefitTabs';

/** All that members get: by their level, from partners, and from the service. */
export default function MembershipBenefitPage() {
  const params = useScreenParams<'MembershipBenefitPage'>();
  // Who is led here again, by a benefit that is a link, comes to that tab again.
  const [opening, setOpening] = useState({ params, count: 0 });
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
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
          key={opening.count}
          scrollable
          // A link brings a text.
          initialTabIndex={Number(params.tabIndex ?? 0)}
          tabItems={tabItems}
          showToast={showToast}
        />
      )}
    </PageView>
  );
}
