import type { ReactNode } from 'react';

import type { EscrowTransaction } from '@/records/escrow';
import { Layout } from '@/theme';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import type { PageToast } from '@/ui/components/toast/usePageToast';
import { GoneRequest } from '@/ui/pages/PaymentRequests';

import type { useDeposit } from './useDeposit';

interface Props {
  deposit: ReturnType<typeof useDeposit>;
  toast?: PageToast;
  children: (transaction: EscrowTransaction) => ReactNode;
}

/** The page of a request whose money is on its way, once the request is known. */
export function DepositFrame({ deposit, toast, children }: Props) {
  const { transaction, isMissing, refusal, missing } = deposit;
  if (isMissing) return <MissingPage />;
  if (refusal) return <GoneRequest reason={refusal} />;
  return (
    <PageView toast={toast} toastPosition={{ b: 76 }} style={Layout.noPadding}>
      {transaction && children(transaction)}
      {!transaction && missing && <NotLoaded {...missing} title="결제 요청을 불러오지 못했어요" />}
    </PageView>
  );
}
