import type { LoginUser } from '@/records/user';

import { DetailProfileToast } from './DetailProfileToast';
import { OnlineReport } from './OnlineReport';
import { useRequestStateQuestion } from './useRequestStateQuestion';
import { useSignupSheet } from './useSignupSheet';

interface Props {
  user: LoginUser;
  onUnread: (badge: string | undefined) => void;
}

/** What happens at the home on its own. */
export default function AfterHome({ user, onUnread }: Props) {
  useRequestStateQuestion(user);
  useSignupSheet(user);
  return (
    <>
      <OnlineReport userId={user.id} onUnread={onUnread} />
      <DetailProfileToast user={user} />
    </>
  );
}
