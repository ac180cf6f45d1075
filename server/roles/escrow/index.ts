import { Refusal, type Call, type Operations } from '../../call';
import { hasRunningClass } from '../../records/offer';

/** The tutor's standing consent to safe payment. */
const setConsent = (isEscrowAgreed: boolean) => (call: Call) => {
  const tutor = call.town.tutors.get(call.params.tutorId);
  if (!tutor || tutor.id !== call.query.text('userId')) throw new Refusal('내 소개서가 아니에요.');
  tutor.isEscrowAgreed = isEscrowAgreed;
};

/** The tutor's answer for one consultation. */
const answerOffer = (isEscrowAgreed: boolean) => (call: Call) => {
  const offer = call.town.offers.get(call.params.offerId);
  if (!offer || offer.tutorId !== call.query.text('userId')) {
    throw new Refusal('상담 내역을 찾을 수 없어요.');
  }
  offer.isEscrowAgreed = isEscrowAgreed;
};

export const escrow: Operations = {
  'PATCH /api/lesson/tutor/:tutorId/escrow/agree': setConsent(true),
  'PATCH /api/lesson/tutor/:tutorId/escrow/disagree': setConsent(false),
  'PATCH /api/lesson/offer/:offerId/escrow/agree': answerOffer(true),
  'PATCH /api/lesson/offer/:offerId/escrow/disagree': answerOffer(false),
  'GET /api/user/:userId/settlement/amount': ({ town, params }) => {
    const offers = town.offers.filter(({ tutorId }) => tutorId === params.userId);
    const settlements = offers.flatMap(({ transactions }) => transactions);
    return {
      isOnEscrowClass: offers.some(hasRunningClass),
      waitingSettlementAmount: settlements
        .filter(({ type, state }) => type === 'settlement' && state === 'in_progress')
        .reduce((sum, { amount = 0 }) => sum + amount, 0),
    };
  },
  'GET /api/user/:userId/check/exit': ({ town, params }) => ({
    canExitState: !town.offersWith(params.userId).some(hasRunningClass),
  }),
};
