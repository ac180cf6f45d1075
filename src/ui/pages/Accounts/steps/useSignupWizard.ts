import { useAtomValue, useSetAtom } from 'jotai';
import { useCallback, useEffect, useState } from 'react';

import type { SignupData } from '@/records/account';
import { LoginUserIDState, SignupDataState } from '@/state/atoms/session';

interface Seed extends Partial<SignupData> {
  addOtherAccount?: boolean;
  answers?: SignupData;
}

/**
 * Starts a wizard with nothing but what is known at its door, or what a reload has left of it, and
 * forgets its answers at the end. The steps follow once that is done.
 */
export function useSignupWizard({ addOtherAccount, answers, ...seed }: Seed) {
  const beforeUserId = useAtomValue(LoginUserIDState);
  const setData = useSetAtom(SignupDataState);
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    setData(
      answers ?? {
        marketingConsented: false,
        ...seed,
        ...(addOtherAccount && { beforeUserId }),
      },
    );
    setReady(true);
    return () => setData({ marketingConsented: false });
    // The seed is what the wizard was opened with.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  const onCurrentStep = useCallback(
    (step: number) => setData((data) => ({ ...data, step })),
    [setData],
  );
  return isReady && { initialStep: answers?.step, onCurrentStep };
}
