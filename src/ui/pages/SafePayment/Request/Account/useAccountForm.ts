/*
 * Keeps an editable copy of the account that `useTutorEscrowAccount` holds, and returns both.
 */
import { useState } from 'react';

import type { TutorEscrowAccount } from '@/records/escrow';
import { useTutorEscrowAccount } from '@/state/hooks/useTutorEscrowAccount';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { ShowToast } from '@/ui/components/toast/useToast';

interface Options {
  showToast: ShowToast;
  onChangeSuccess: () => void;
  onChangeFailure: () => void;
}

/** The tutor's own account, and what the tutor makes of it. */
export function useAccountForm(options: Options) {
  const { user } = useLoginUser();
  const { tutorEscrowAccountData: held, ...account } = useTutorEscrowAccount({
    userId: user?.id,
    tutorId: user?.id,
    ...options,
  });
  const [known, setKnown] = useState(held);
  const [form, setForm] = useState(held);
  // Compared while rendering, not in an effect, so the old account is not painted first. A new
  // `held` object replaces the whole form, edits included.
  if (known !== held) {
    setKnown(held);
    setForm(held);
  }
  // Merges into the latest form, so two edits in a row both count.
  const change = (edits: TutorEscrowAccount) => setForm((before) => ({ ...before, ...edits }));
  return { ...account, held, form, change };
}
