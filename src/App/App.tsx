import { NavigationContainer } from '@react-navigation/native';

// Listens from the start: a sheet without a header, which would load it, may come first.
import '@/platform/backKey';
import '@/platform/sidewaysScroll';

import { LiveChatProvider } from '@/contexts/LiveChat/LiveChatProvider';
import { useIsBusy } from '@/platform/busy';
import { navigationRef } from '@/platform/navigation';
import { PageIndicator } from '@/ui/components/loaders/PageIndicator';
import { useToast } from '@/ui/components/toast/useToast';

import { IncludeProviders } from './IncludeProviders';
import { linking } from './links/linking';
import { RootStack } from './stack/RootStack';
import { useBackRule } from './useBackRule';
import { useLinkEvents } from './links/useLinkEvents';
import { useScreenLog } from './useScreenLog';

// One element for the whole run: the busy overlay comes and goes without drawing the screens again.
const screens = (
  <LiveChatProvider>
    <RootStack />
  </LiveChatProvider>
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
      <IncludeProviders>
        {screens}
        <Toast />
        {isBusy && <PageIndicator />}
      </IncludeProviders>
    </NavigationContainer>
  );
}
