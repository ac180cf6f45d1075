import { useAtom } from 'jotai';
import { useEffect } from 'react';

import { EscrowUserApiService } from '@/services/EscrowUserApiService';
import type { Id } from '@/utils/ids';
import { EscrowSettlementAmountState } from '@/state/atoms/escrow';
import { useInFront } from '@/state/queries/useInFront';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { store } from '@/state/store';

/** What a tutor's safe-payment lessons will pay out, as of the last visit. */
export function useGetSettlementAmount({ isTutor, userId }: { isTutor: boolean; userId?: Id }) {
  const [settlementAmountData] = useAtom(EscrowSettlementAmountState);
  const { refetch: refetchSettlementAmount } = useSyncQuery(
    ['escrow_settlement_amount', userId, isTutor],
    async ({ signal }) => {
      if (!isTutor || !userId) return;
      const { isSuccess, isOnEscrowClass, waitingSettlementAmount } =
        await EscrowUserApiService.getSettlementAmount({ userId }, signal);
      // An answer that comes after a logout must not greet the next member.
      if (!isSuccess || signal.aborted) return;
      const amount = { isOnEscrowClass, waitingSettlementAmount };
      store.set(EscrowSettlementAmountState, amount);
      return amount;
    },
    { enabled: false },
  );

  const isKnown = settlementAmountData !== undefined;
  useEffect(() => {
    if (!isKnown) void refetchSettlementAmount();
  }, [isKnown, refetchSettlementAmount]);
  // A parent may have paid since the home was left.
  useInFront(() => isKnown && refetchSettlementAmount());
  return { settlementAmountData, refetchSettlementAmount };
}
