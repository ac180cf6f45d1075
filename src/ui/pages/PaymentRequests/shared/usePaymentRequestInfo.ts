import type { EscrowTransaction } from '@/records/escrow';
import { isFirstRequest, type RequestIds } from '@/rules/payment';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { EscrowLessonOfferApiService } from '@/services/EscrowLessonOfferApiService';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { transactions } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';

/** A request for money as the server has it: one made for a class, or the first of an offer. */
export async function readRequest(
  { userId, offerId, classId, transactionId }: RequestIds & { userId: Id },
  signal?: AbortSignal,
) {
  if (classId !== undefined && transactionId !== undefined) {
    const ids = { userId, classId, transactionId };
    return EscrowLessonClassApiService.getEscrowPaymentRequestInfo(ids, signal);
  }
  return EscrowLessonOfferApiService.getEscrowInitialPaymentRequestInfo(
    { userId, offerId: offerId! },
    signal,
  );
}

const isNamed = (ids: RequestIds) =>
  isFirstRequest(ids) || (ids.classId !== undefined && ids.transactionId !== undefined);

interface Answer {
  transaction?: EscrowTransaction;
  /** Why the server has no such request any more. */
  refusal?: string;
}
const records = { transaction: transactions };

/** Loads a request for money when its page opens. */
export function usePaymentRequestInfo(ids: RequestIds, showToast?: ShowToast) {
  const { user } = useLoginUser({ required: false });
  const userId = user?.id;
  const { data, missing, isFetching, refetch } = useSyncQuery<Answer>(
    [
      'get_escrow_payment_request_info',
      userId,
      ...[ids.offerId, ids.classId, ids.transactionId].map((id) => id !== undefined && String(id)),
    ],
    async ({ signal }) => {
      const answer = await readRequest({ ...ids, userId: userId! }, signal);
      const { isSuccess, transaction, alertMessage: refusal } = answer;
      if (refusal) showToast?.(refusal);
      if (refusal) return { refusal };
      return isSuccess && transaction ? { transaction } : refused(answer);
    },
    { records, enabled: userId !== undefined && isNamed(ids), staleTime: 0 },
  );
  return {
    transaction: data?.transaction,
    refusal: isFetching ? undefined : data?.refusal,
    isNamed: isNamed(ids),
    missing,
    refetch,
  };
}
