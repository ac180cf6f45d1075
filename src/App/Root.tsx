import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { QueryClientProvider } from '@tanstack/react-query';
import { Provider } from 'jotai';
import { Platform } from 'react-native';
import { MenuProvider } from 'react-native-popup-menu';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ToastOverlay } from '@/platform/toast';
import { queryClient } from '@/state/queryClient';
import { store } from '@/state/store';
import { Net } from '@/ui/components/loaders/Net';

import { App } from './App';

export function Root({ isHeadless }: { isHeadless?: boolean }) {
  // iOS also starts the app in the background for a silent push: there is no screen to draw then.
  if (Platform.OS === 'ios' && isHeadless) return null;
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <ActionSheetProvider>
          <MenuProvider>
            <QueryClientProvider client={queryClient}>
              <Net>
                <App />
              </Net>
              <ToastOverlay />
            </QueryClientProvider>
          </MenuProvider>
        </ActionSheetProvider>
      </SafeAreaProvider>
    </Provider>
  );
}
