import type { LoginUser } from '@/records/user';

import { LoginUserState } from '../atoms/session';
import { store } from '../store';
import { saveUser } from './session';

/** Changes the session user as it is by now: answers of the server come late. */
async function saveSession(change: (user: LoginUser) => Partial<LoginUser>) {
  const user = store.get(LoginUserState);
  if (user) await saveUser({ ...user, ...change(user) });
}

export const saveRuleConsent = () => saveSession(() => ({ isAgreeStandardRule: true }));

export const saveSafePaymentConsent = () =>
  saveSession(({ tutors: [first, ...others] = [] }) => ({
    tutors: first && [{ ...first, isEscrowAgreed: true }, ...others],
  }));

export const saveSafePaymentRequest = () => saveSession(() => ({ hasEscrowRequest: true }));
