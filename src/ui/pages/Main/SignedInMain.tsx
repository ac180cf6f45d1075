import type { LoginUser } from '@/records/user';

import { DetailProfileToast } from './DetailProfileToast';
import { useRestoreFilters } from './filters/useRestoreFilters';
import { MainTabs } from './MainTabs';
import { useOnlineReport } from './useOnlineReport';
import { useRequestStateQuestion } from './useRequestStateQuestion';
import { useSignupSheet } from './useSignupSheet';

/** The home of a member, with what happens there on its own. */
export function SignedInMain({ user }: { user: LoginUser }) {
  const unreadCount = useOnlineReport(user.id);
  useRequestStateQuestion(user);
  useSignupSheet(user);
  useRestoreFilters(user);
  return (
    <>
      <MainTabs user={user} unreadCount={unreadCount} />
      <DetailProfileToast user={user} />
    </>
  );
}
