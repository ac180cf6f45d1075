import type { Operations } from '../../call';

export const escrow: Operations = {
  'GET /api/user/:userId/settlement/amount': ({ town, params }) => {
    const offers = town.offers.filter(({ tutorId }) => tutorId === params.userId);
    const running = offers.flatMap(({ classes }) => classes).filter((c) => c.state !== 'finished');
    const paid = offers.flatMap(({ transactions }) => transactions);
    return {
      isOnEscrowClass: running.length > 0,
      waitingSettlementAmount: paid
        .filter(({ state }) => state === 'completed')
        .reduce((sum, { amount = 0 }) => sum + amount, 0),
    };
  },
  'GET /api/user/:userId/check/exit': ({ town, params }) => {
    const mine = new Set(town.requestsOf(params.userId).map(({ id }) => id));
    const offers = town.offers.filter(
      (offer) => offer.tutorId === params.userId || mine.has(offer.requestId),
    );
    const running = offers.some(({ classes }) => classes.some((c) => c.state !== 'finished'));
    return { canExitState: !running };
  },
};
