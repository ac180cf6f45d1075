/*
 * Handles the callback that moves a payment on once paying starts. It checks that the payment is
 * still open and the amount right, then completes it for a card key or otherwise writes a bank
 * account with an expiry onto the record. The answer is read from that same record.
 */
import { Refusal, type Operations } from '../call';
import { amountOf, completePayment } from '../safePayment';

/**
 * Three days in milliseconds, the time from handing out an account to its expireTime.
 */
const DAYS = 3 * 24 * 60 * 60 * 1000;

/** The payment provider tells that a payment has begun: the parent gets an account to pay into. */
export const finance: Operations = {
  'GET /toss/callback/payment/:transactionId/in-progress': ({ town, params, query }) => {
    const payment = town.payments.get(params.transactionId);
    if (!payment || payment.isReplaced || payment.state === 'rejected') {
      throw new Refusal('결제할 수 없는 요청이에요.');
    }
    // The amount owed is worked out from the stored payment, so a query made for an older sum is
    // refused.
    if (query.number('amount') !== amountOf(town, payment)) {
      throw new Refusal('결제 금액이 달라요.', { tossErrorCode: 'INVALID_AMOUNT' });
    }
    const paymentKey = query.text('paymentKey');
    if (paymentKey?.startsWith('card-')) completePayment(town, payment);
    // Asked after the card branch, so a payment completed just now or earlier gets no account.
    if (payment.state !== 'completed') {
      // The same payment, told twice, keeps its account.
      const isNew = !payment.accountNumber || payment.paymentKey !== paymentKey;
      // A payment already in check_payment is not moved back to in_progress. The spread adds
      // nothing when isNew is false, which leaves account and expiry as they were. A next id of 42
      // gives 1000042 as the last seven digits of the account.
      Object.assign(payment, {
        state: payment.state === 'check_payment' ? payment.state : 'in_progress',
        paymentKey,
        issuedAt: new Date().toISOString(),
        ...(isNew && {
          bankName: '신한은행',
          accountNumber: `56219${String(1_000_000 + town.nextId()).slice(-7)}`,
          accountHolder: '벨모과외',
          expireTime: new Date(Date.now() + DAYS).toISOString(),
        }),
      });
    }
    const { accountHolder, accountNumber, bankName, expireTime, state } = payment;
    return { transaction: { accountHolder, accountNumber, bankName, expireTime, state } };
  },
};
