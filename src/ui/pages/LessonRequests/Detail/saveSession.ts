import type { LoginUser } from '@/records/user';
import { LoginUserState } from '@/state/atoms/session';
import { saveUser } from '@/state/session/session';
import { store } from '@/state/store';

/** Changes the session user as it is by now: answers of the server come late. */
function saveSession(change: (user: LoginUser) => Partial<LoginUser>) {
  const user = store.get(LoginUserState);
  if (user) void saveUser({ ...user, ...change(user) });
}

export const saveRuleConsent = () => saveSession(() => ({ isAgreeStandardRule: true }));

export const saveSafePaymentConsent = () =>
  saveSession(({ tutors: [first, ...others] = [] }) => ({
    tutors: first && [{ ...first, isEscrowAgreed: true }, ...others],
  }));

export const saveSafePaymentRequest = () => saveSession(() => ({ hasEscrowRequest: true }));
