import { useMemo, useRef } from 'react';

import { navigationRef } from '@/platform/navigation';
import { untilIdle } from '@/platform/pause';
import { FirebaseHelper } from '@/platform/push';

/** The main page is no screen by itself: it stands empty until its first tab is drawn. */
function shownScreen() {
  const name = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
  return name === 'MainPage' ? undefined : name;
}

/** Reports each change of the current route; the first one shown is not reported. */
export function useScreenLog() {
  const last = useRef<string>(undefined);
  return useMemo(
    () => ({
      onReady: () => {
        last.current = shownScreen();
      },
      onStateChange: () => {
        // The update screen takes the place of the whole stack.
        const name = shownScreen();
        if (!name) return;
        if (last.current && name !== last.current) {
          void untilIdle().then(() => FirebaseHelper.logScreen(name).catch(() => {}));
        }
        last.current = name;
      },
    }),
    [],
  );
}
