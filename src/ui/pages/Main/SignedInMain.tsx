import { useDeferredValue, useEffect, useState } from 'react';

import type { LoginUser } from '@/records/user';
import { unseen } from '@/ui/components/loaders/onDemand';

import { MainTabs } from './MainTabs';

const TIME_TO_DRAW_HOME = 300;

const AfterHome = unseen(() => import('./AfterHome'));
// Each search restores its own filter, too.
const SavedFilters = unseen(() => import('./SavedFilters'));

/** The home of a member, with what happens there on its own. */
export function SignedInMain({ user }: { user: LoginUser }) {
  const [unread, setUnread] = useState<string>();

  const isFirstDrawn = useDeferredValue(true, false);
  const [isHomeDrawn, setHomeDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHomeDrawn(true), TIME_TO_DRAW_HOME);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <MainTabs user={user} unread={unread} />
      {isFirstDrawn && <AfterHome user={user} onUnread={setUnread} />}
      {isHomeDrawn && <SavedFilters user={user} />}
    </>
  );
}
