/*
 * Chooses what a payment page shows from the state that `useDeposit` returns: a missing page, a
 * retry page, a loader or the caller's content. `children` is a function, so the content is built
 * only once there is a transaction to give it.
 */
import type { ReactNode } from 'react';

import type { EscrowTransaction } from '@/records/escrow';
import { Layout } from '@/theme';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { PageIndicator } from '@/ui/components/loaders/PageIndicator';
import { UnopenedPage } from '@/ui/components/loaders/UnopenedPage';
import type { PageToast } from '@/ui/components/toast/usePageToast';

import type { useDeposit } from './useDeposit';

interface Props {
  deposit: ReturnType<typeof useDeposit>;
  toast?: PageToast;
  children: (transaction: EscrowTransaction) => ReactNode;
}

/** The page of a request whose money is on its way, once the request is known. */
export function DepositFrame({ deposit, toast, children }: Props) {
  const { transaction, isMissing, hasFailed, reload } = deposit;
  // Comes before the failure check, so a missing request offers no retry even if `hasFailed` is
  // set too.
  if (isMissing) return <MissingPage />;
  // A failure replaces the content even when a transaction is already held.
  if (hasFailed) return <UnopenedPage onRetry={() => void reload()} />;
  return (
    <PageView toast={toast} toastPosition={{ b: 76 }} style={Layout.noPadding}>
      {transaction ? children(transaction) : <PageIndicator />}
    </PageView>
  );
}
