import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';

import type { SignupData } from '@/records/account';
import { LoginUserState, SignupDataState } from '@/state/atoms';

interface Seed extends Partial<SignupData> {
  addOtherAccount?: boolean;
}

/** Starts a wizard with nothing but what is known at its door, and forgets its answers at the end. */
export function useSignupWizard({ addOtherAccount, ...seed }: Seed): boolean {
  const beforeUserId = useAtomValue(LoginUserState)?.id;
  const setData = useSetAtom(SignupDataState);
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    setData({
      marketingConsented: false,
      ...seed,
      ...(addOtherAccount && { beforeUserId }),
    });
    setReady(true);
    return () => setData({ marketingConsented: false });
    // The seed is what the wizard was opened with.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return isReady;
}
