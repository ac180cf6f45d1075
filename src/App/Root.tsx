import { QueryClientProvider } from '@tanstack/react-query';
import { Provider } from 'jotai';
import { Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Overlay } from '@/platform/overlay';
import { ToastOverlay } from '@/platform/toast';
import { queryClient } from '@/state/queryClient';
import { store } from '@/state/store';
import { SafetyNet } from '@/ui/components/loaders/SafetyNet';

import { App } from './App';

export function Root({ isHeadless }: { isHeadless?: boolean }) {
  // iOS also starts the app in the background for a silent push: there is no screen to draw then.
  if (Platform.OS === 'ios' && isHeadless) return null;
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <QueryClientProvider client={queryClient}>
          <SafetyNet>
            <App />
          </SafetyNet>
          <Overlay />
          <ToastOverlay />
        </QueryClientProvider>
      </SafeAreaProvider>
    </Provider>
  );
}
