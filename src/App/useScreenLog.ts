import { useMemo, useRef } from 'react';

import { navigationRef } from '@/platform/navigation';
import { FirebaseHelper } from '@/platform/push';

/** Reports each change of the current route; the first one shown is not reported. */
export function useScreenLog() {
  const last = useRef<string>(undefined);
  return useMemo(
    () => ({
      onReady: () => {
        last.current = navigationRef.getCurrentRoute()?.name;
      },
      onStateChange: () => {
        // The update screen takes the place of the whole stack.
        if (!navigationRef.isReady()) return;
        const name = navigationRef.getCurrentRoute()?.name;
        if (name && name !== last.current) FirebaseHelper.logScreen(name).catch(() => {});
        last.current = name;
      },
    }),
    [],
  );
}
