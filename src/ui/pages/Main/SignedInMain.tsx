import { type PropsWithChildren, useDeferredValue, useEffect, useState } from 'react';

import type { LoginUser } from '@/records/user';
import { onDemand } from '@/ui/components/loaders/onDemand';
import { SafetyNet } from '@/ui/components/loaders/SafetyNet';

import { DetailProfileToast } from './DetailProfileToast';
import { MainTabs } from './MainTabs';
import { OnlineReport } from './OnlineReport';
import { useRequestStateQuestion } from './useRequestStateQuestion';
import { useSignupSheet } from './useSignupSheet';

const TIME_TO_DRAW_HOME = 300;

const Nothing = () => null;
// Each search restores its own filter, too.
const SavedFilters = onDemand(() => import('./SavedFilters'), { Failed: Nothing });
/** What works unseen breaks unseen: the tabs do without it. */
const Unseen = ({ children }: PropsWithChildren) => (
  <SafetyNet Failed={Nothing}>{children}</SafetyNet>
);

/** The home of a member, with what happens there on its own. */
export function SignedInMain({ user }: { user: LoginUser }) {
  const [unread, setUnread] = useState<string>();
  useRequestStateQuestion(user);
  useSignupSheet(user);

  const isFirstDrawn = useDeferredValue(true, false);
  const [isHomeDrawn, setHomeDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHomeDrawn(true), TIME_TO_DRAW_HOME);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <MainTabs user={user} unread={unread} />
      {isFirstDrawn && (
        <Unseen>
          <OnlineReport userId={user.id} onUnread={setUnread} />
        </Unseen>
      )}
      <DetailProfileToast user={user} />
      {isHomeDrawn && (
        <Unseen>
          <SavedFilters user={user} />
        </Unseen>
      )}
    </>
  );
}
