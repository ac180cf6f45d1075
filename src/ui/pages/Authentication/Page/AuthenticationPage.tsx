/*
 * Puts the checks and the business documents side by side in tabs for a tutor, and shows the
 * checks alone to other members. The role decides the title as well as the content, and both wait
 * for the user to be loaded. The badges on the tabs come from two separate hooks, one for each
 * tab.
 */
import { useScreenParams } from '@/platform/navigation';
import { useGetTutoringAuthMyInfo } from '@/state/hooks/useGetTutoringAuthMyInfo';
import { useTutorAuth } from '@/state/hooks/useTutorAuth';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import TabView, { tabsInOrder } from '@/ui/layouts/TabView';
import { authenticationTab } from '@/utils/tabs';

import { TutoringAuthenticationListTab } from '../Documents/TutoringAuthenticationListTab';
import { AuthenticationListTab } from './AuthenticationListTab';

/** Where members prove who they are. */
export default function AuthenticationPage() {
  // It goes through Number below, so the text '1' and the number 1 choose the same tab.
  const { initialTabIndex } = useScreenParams<'AuthenticationPage'>();
  // While there is no user yet, the branch for other members draws nothing. Once the role is known
  // the key changes, and the page is mounted anew with the title that fits.
  const { user, isTutor } = useLoginUser({ needFetch: true, required: true });
  // The badge compares with false exactly, so an undefined value, with nothing known yet, shows no
  // badge.
  const { isAllAuth } = useTutorAuth(user, true);
  const { allDocPassed } = useGetTutoringAuthMyInfo();
  const { toast, showToast } = usePageToast();
  return (
    <PageView
      // The title is given once.
      key={user?.userRole}
      title={isTutor ? '인증서류 관리' : '인증 관리'}
      style={Layout.noPadding}
      toast={toast}
    >
      {isTutor ? (
        <TabView
          restarts
          initialTabIndex={Number(initialTabIndex)}
          showToast={showToast}
          tabItems={tabsInOrder(authenticationTab, {
            checks: {
              name: '완전인증',
              contentTab: AuthenticationListTab,
              badgeEnabled: isAllAuth === false,
            },
            documents: {
              name: '과외 영업인증',
              contentTab: TutoringAuthenticationListTab,
              badgeEnabled: allDocPassed === false,
            },
          })}
        />
      ) : (
        user && <AuthenticationListTab />
      )}
    </PageView>
  );
}
