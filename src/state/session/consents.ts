import type { LoginUser, LoginUserTutor } from '@/records/user';

import { LoginUserState } from '../atoms/session';
import { tutors } from '../records';
import { store } from '../store';
import { saveUser } from './session';

let lastSave = Promise.resolve();

/** Changes the session user as it is by then: answers come late, and two at a time. */
function saveSession(change: (user: LoginUser) => Partial<LoginUser>): Promise<void> {
  lastSave = lastSave.then(async () => {
    const user = store.get(LoginUserState);
    if (user) await saveUser({ ...user, ...change(user) });
  });
  return lastSave;
}

export const saveRuleConsent = () => saveSession(() => ({ isAgreeStandardRule: true }));

/** What the session says of the tutor's own introduction. */
export const saveSessionTutor = (facts: Partial<LoginUserTutor>) =>
  saveSession(({ tutors: [first, ...others] = [] }) => ({
    tutors: first && [{ ...first, ...facts }, ...others],
  }));

/** The session tells it beside the introduction. */
export function saveSafePaymentConsent(isEscrowAgreed = true) {
  tutors.change(store.get(LoginUserState)?.tutors?.[0]?.id, { isEscrowAgreed });
  return saveSessionTutor({ isEscrowAgreed });
}

export const saveSafePaymentRequest = () => saveSession(() => ({ hasEscrowRequest: true }));
