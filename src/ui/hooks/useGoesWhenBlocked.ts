import { useEffect, useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';

/** Closes the page about a member who gets blocked in what lies over it, such as their chat. */
export function useGoesWhenBlocked(member: { isBlock?: boolean } | undefined) {
  const { goBack } = useAppNavigation();
  const isBlocked = member && !!member.isBlock;
  const wasBlocked = useRef<boolean>(undefined);
  useEffect(() => {
    // Who was blocked before the page told of them is looked at on purpose.
    if (isBlocked && wasBlocked.current === false) goBack();
    wasBlocked.current = isBlocked;
  }, [isBlocked, goBack]);
}
