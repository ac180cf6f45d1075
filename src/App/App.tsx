import { NavigationContainer } from '@react-navigation/native';
import { useDeferredValue } from 'react';
import { StatusBar } from 'react-native';

// Listens from the start: a sheet without a header, which would load it, may come first.
import '@/platform/backKey';

import { useIsBusy } from '@/platform/busy';
import { navigationRef } from '@/platform/navigation';
import { untilIdle } from '@/platform/pause';
import { useLoginUser } from '@/state/session/useLoginUser';
import { unseen } from '@/ui/components/loaders/onDemand';
import { PageIndicator } from '@/ui/components/loaders/PageIndicator';
import { useToast } from '@/ui/components/toast/useToast';

import { IncludeProviders } from './IncludeProviders';
import { linking } from './links/linking';
import { RootStack } from './stack/RootStack';
import { useBackRule } from './useBackRule';
import { useLinkEvents } from './links/useLinkEvents';
import { useScreenLog } from './useScreenLog';

void untilIdle()
  .then(() => import('./comforts'))
  .catch(() => {});

const LiveChatFollower = unseen(() => import('@/contexts/LiveChat/LiveChatFollower'));

/** Restores the session, or sends a visitor to the login page. The chats follow the first screen. */
function Session() {
  const { user } = useLoginUser();
  const userId = useDeferredValue(user?.id, undefined);
  return userId !== undefined && <LiveChatFollower userId={userId} />;
}

// One element for the whole run: the busy overlay comes and goes without drawing the screens again.
const screens = (
  <>
    <RootStack />
    <Session />
  </>
);

export function App() {
  const isBusy = useIsBusy();
  const { Toast, showToast } = useToast();
  const screenLog = useScreenLog();

  useBackRule(showToast);
  useLinkEvents();

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      documentTitle={{ formatter: () => '벨모과외' }}
      {...screenLog}
    >
      {/* What black pages change, they leave to this. */}
      <StatusBar barStyle="dark-content" />
      <IncludeProviders>
        {screens}
        <Toast />
        {isBusy && <PageIndicator />}
      </IncludeProviders>
    </NavigationContainer>
  );
}
