import {
  type AppNavigation,
  closeRoute,
  navigationRef,
  rootNavigation,
} from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import { askedItems, paymentStageOf } from '@/rules/payment';
import type { VirtualAccountInfo } from '@/services/FinanceApiService';
import { paymentMoved } from '@/state/changes/safePayment';
import type { Id } from '@/utils/ids';
import { NormalToast } from '@/utils/toasts';

import { depositParams } from '../openPayment';
import { narrowedToAccepted, totalOf } from './answer';

/** The money has arrived: the lessons that it is for stand among the member's own. */
const toPaidLessons = {
  landing: { isCompletePayment: true, mainTab: 'escrow', subTab: 'in_progress' },
} as const;

/**
 * Of two lists of lessons the lower goes, with what was opened from it: the way back would lead
 * through the same again.
 */
function closeListBeneath() {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const isList = ({ name }: { name: string }) => name === 'MyLessonListPage';
  const beneath = routes.slice(routes.findIndex(isList), routes.findLastIndex(isList));
  for (const { key } of beneath) closeRoute(key);
}

/**
 * Puts the page that belongs to how far the payment has come in the place of this one. False where
 * the parent has yet to answer, or has refused.
 */
export function openStage(navigation: AppNavigation, request: EscrowTransaction): boolean {
  const stage = paymentStageOf(request);
  if (stage === 'account') {
    navigation.replace('EscrowVirtualAccountPaymentInfoPage', depositParams(request));
  } else if (stage === 'deposit') {
    navigation.replace('EscrowCheckPaymentByParentPage', depositParams(request));
  } else if (stage === 'paid') {
    navigation.replace('MyLessonListPage', toPaidLessons);
    closeListBeneath();
  } else return false;
  return true;
}

/** Nothing opens over what the payer does by now. The page of a request leads on by itself. */
function tellInPassing(isPaid: boolean) {
  if (navigationRef.getCurrentRoute()?.name === 'EscrowRequestPaymentPage') return;
  NormalToast(
    isPaid
      ? '수업료 입금을 완료했어요!'
      : '수업료를 입금할 가상계좌가 발급되었어요.\n내 수업에서 확인해주세요.',
  );
}

/** The provider has answered, and its page and the one before are gone. */
export function goOnAfterPayment(
  request: EscrowTransaction,
  account: VirtualAccountInfo,
  acceptedIds: readonly Id[],
  isWatched: boolean,
) {
  const paid = { ...narrowedToAccepted(request, acceptedIds), ...account };
  paymentMoved(paid);
  // A card needs no account.
  const isPaid = paymentStageOf(paid) === 'paid';
  if (!isWatched) tellInPassing(isPaid);
  else if (isPaid) {
    rootNavigation.push('MyLessonListPage', toPaidLessons);
    closeListBeneath();
  } else rootNavigation.navigate('EscrowVirtualAccountPaymentInfoPage', depositParams(paid));
}

/** Gets another account for a request that is accepted already. */
export const reissueAccount = (navigation: AppNavigation, request: EscrowTransaction) =>
  navigation.navigate('TossPaymentPage', {
    type: 'initial',
    isReIssue: true,
    transactionId: request.id,
    classId: request.class_?.id,
    offerId: request.offer?.id,
    payAmount: totalOf(askedItems(request)),
    onComplete(account) {
      paymentMoved({ ...request, ...account });
      if (paymentStageOf(account) === 'paid') openStage(navigation, account);
    },
  });
