import { useEffect, useState } from 'react';

import type { LoginUser } from '@/records/user';

import { DetailProfileToast } from './DetailProfileToast';
import { SavedFilters } from './filters/SavedFilters';
import { MainTabs } from './MainTabs';
import { useOnlineReport } from './useOnlineReport';
import { useRequestStateQuestion } from './useRequestStateQuestion';
import { useSignupSheet } from './useSignupSheet';

const TIME_TO_DRAW_HOME = 300;

/** The home of a member, with what happens there on its own. */
export function SignedInMain({ user }: { user: LoginUser }) {
  const unreadCount = useOnlineReport(user.id);
  useRequestStateQuestion(user);
  useSignupSheet(user);

  const [isHomeDrawn, setHomeDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHomeDrawn(true), TIME_TO_DRAW_HOME);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <MainTabs user={user} unreadCount={unreadCount} />
      <DetailProfileToast user={user} />
      {isHomeDrawn && <SavedFilters user={user} />}
    </>
  );
}
