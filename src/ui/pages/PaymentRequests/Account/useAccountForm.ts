import { useState } from 'react';

import type { TutorEscrowAccount } from '@/records/escrow';
import { useTutorEscrowAccount } from '@/state/hooks/useTutorEscrowAccount';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { isOnFile } from './settlementAccount';

interface Options {
  showToast: ShowToast;
  onChangeSuccess: () => void;
  onChangeFailure: () => void;
}

/** The tutor's own account, and what the tutor makes of it. */
export function useAccountForm(options: Options) {
  const { user } = useLoginUser();
  const {
    tutorEscrowAccountData: held,
    refetchTutorEscrowAccountData: reload,
    ...account
  } = useTutorEscrowAccount({
    userId: user?.id,
    tutorId: user?.id,
    ...options,
  });
  // A later load changes what the tutor has not touched.
  const [typed, setTyped] = useState<TutorEscrowAccount>();
  const form = held || typed ? { ...held, ...typed } : undefined;
  const change = (edits: TutorEscrowAccount) => setTyped((before) => ({ ...before, ...edits }));
  /** An account that could not be loaded is asked for again. */
  const refuse = (reason: string) => {
    options.showToast(reason);
    if (!isOnFile(held)) void reload();
  };
  return { ...account, held, form, change, refuse };
}
