import { useAtom } from 'jotai';
import { useEffect } from 'react';

import { path } from '@/services/query';
import { serverApi } from '@/services/serverApi';
import { EscrowSettlementAmountState } from '@/state/atoms';
import type { Id } from '@/utils/ids';

interface SettlementAmount {
  isOnEscrowClass: boolean;
  waitingSettlementAmount: number;
}

/** What a tutor's safe-payment lessons will pay out; loaded while it is not known. */
export function useGetSettlementAmount({ isTutor, userId }: { isTutor: boolean; userId: Id }) {
  const [amount, setAmount] = useAtom(EscrowSettlementAmountState);
  const isKnown = amount !== undefined;
  useEffect(() => {
    if (!isTutor || isKnown) return;
    let isGone = false;
    void serverApi('EscrowServer')
      .get<SettlementAmount>(path`/api/user/${userId}/settlement/amount`)
      .then(({ isSuccess, isOnEscrowClass, waitingSettlementAmount }) => {
        // An answer that comes after a logout must not greet the next member.
        if (isSuccess && !isGone) setAmount({ isOnEscrowClass, waitingSettlementAmount });
      });
    return () => {
      isGone = true;
    };
  }, [isTutor, isKnown, userId, setAmount]);
  return { settlementAmountData: amount };
}
