import { useEffect, useRef } from 'react';
import { BackHandler, Platform } from 'react-native';

import { navigationRef } from '@/platform/navigation';

const EXIT_WINDOW = 2000;
const NOTICE = '뒤로가기 버튼을 한번 더 누르시면 앱이 종료됩니다.';

/** With nothing left to go back to, the first back press warns and a second one leaves the app. */
export function useBackRule(showToast: (message: string, duration: number) => void) {
  const lastPress = useRef(0);

  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!navigationRef.isReady() || navigationRef.canGoBack()) return false;
      const now = Date.now();
      if (lastPress.current && lastPress.current + EXIT_WINDOW >= now) {
        BackHandler.exitApp();
        return true;
      }
      showToast(NOTICE, 500);
      lastPress.current = now;
      return true;
    });
    return () => listener.remove();
  }, [showToast]);
}
