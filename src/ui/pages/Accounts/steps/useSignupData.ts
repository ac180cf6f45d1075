import { useAtom } from 'jotai';
import { useCallback } from 'react';

import type { SignupData } from '@/records/account';
import { SignupDataState } from '@/state/atoms/session';

/** The answers so far, and a way to add to them. */
export function useSignupData() {
  const [data, setData] = useAtom(SignupDataState);
  const change = useCallback(
    (answers: Partial<SignupData>) => setData((held) => ({ ...held, ...answers })),
    [setData],
  );
  return [data, change] as const;
}
