import type { TutorEscrowAccount } from '@/records/escrow';
import { EscrowTutorApiService } from '@/services/EscrowTutorApiService';
import type { Id } from '@/utils/ids';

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

  const { mutate: registerEscrowTutorAccount } = useSyncMutation<TutorEscrowAccount | undefined>(
    'registerEscrowTutorAccount',
    async (account) => {
      if (!userId || !tutorId || !account) return;
      const ids = { userId, tutorId };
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
