import type { TutorEscrowAccount } from '@/records/escrow';
import { EscrowTutorApiService } from '@/services/EscrowTutorApiService';
import type { Id } from '@/utils/ids';
import { withOwnChanges } from '@/utils/ownChanges';

import { useSyncMutation } from '../queries/useSyncMutation';
import { useSyncQuery } from '../queries/useSyncQuery';
import { queryClient } from '../queryClient';

interface Options {
  userId?: Id;
  /** Nothing loads without it. */
  tutorId?: Id;
  showToast?: (message: string) => void;
  onChangeSuccess?: () => void;
  /** The server refuses the account and says so. */
  onChangeFailure?: () => void;
}

interface AccountAnswer {
  account?: TutorEscrowAccount;
  showApprovalRequired?: boolean;
}

/** Bank and number change together, or the money would go to a stranger. */
const partsOf = ({ email, ...account }: TutorEscrowAccount = {}) => ({ email, account });

interface Registration {
  account?: TutorEscrowAccount;
  /** What it was before a change: the rest may have been changed on another device. */
  opened?: TutorEscrowAccount;
}

/** Where a tutor's fees are settled to. */
export function useTutorEscrowAccount({
  userId,
  tutorId,
  showToast,
  onChangeSuccess,
  onChangeFailure,
}: Options) {
  const key = ['escrow_tutor_account', tutorId];
  const { data, missing, refetch } = useSyncQuery<AccountAnswer>(
    key,
    async ({ signal }) => {
      const ids = { userId: userId!, tutorId: tutorId! };
      const answer = await EscrowTutorApiService.getTutorEscrowAccount(ids, signal);
      if (answer.isSuccess) return answer;
      if (answer.systemMessage && !answer.isUnanswered) showToast?.(answer.systemMessage);
    },
    { enabled: !!userId && !!tutorId },
  );

  const { mutate: registerEscrowTutorAccount } = useSyncMutation<Registration>(
    'registerEscrowTutorAccount',
    async ({ account: written, opened }) => {
      if (!userId || !tutorId || !written) return;
      const ids = { userId, tutorId };
      let account = written;
      if (opened) {
        const known = await EscrowTutorApiService.getTutorEscrowAccount(ids);
        if (!known.isSuccess) return known.systemMessage && showToast?.(known.systemMessage);
        const own = withOwnChanges(partsOf(written), partsOf(opened), partsOf(known.account));
        account = { ...own.account, email: own.email };
      }
      const { isSuccess, systemMessage, isUnanswered } =
        await EscrowTutorApiService.registerTutorEscrowAccount({
          ...ids,
          account,
        });
      if (!isSuccess) return systemMessage && !isUnanswered ? onChangeFailure?.() : undefined;
      queryClient.setQueryData<AccountAnswer | null>(key, (held) => held && { ...held, account });
      onChangeSuccess?.();
    },
  );

  return {
    tutorEscrowAccountData: data?.account,
    missing,
    /** The payment provider still has to check who the tutor is. */
    showApprovalRequired: data?.showApprovalRequired === true,
    registerEscrowTutorAccount,
    refetchTutorEscrowAccountData: refetch,
  };
}
