import type { LessonMatching } from '@/records/matching';
import { sameId, type Id } from '@/utils/ids';
import { Refusal, type Call, type Operations } from '../../call';
import type { StoredOffer } from '../../records/offer';
import type { Town } from '../../town';
import { wholeMatching } from '../../views/whole';
import { offerOf } from './offers';

/** A deal with the review that the viewer wrote of it. */
const dealSeenBy = (
  town: Town,
  offer: StoredOffer,
  matching: LessonMatching | undefined,
  viewerId?: string,
): LessonMatching | undefined =>
  matching && {
    ...wholeMatching(matching),
    offerId: offer.id,
    review: town.reviews.find(
      ({ offerId, userId }) => offerId === offer.id && sameId(userId, viewerId),
    ),
  };

/** Most screens know the key of the deal alone, some its offer. */
function findDeal({ town, query }: Call) {
  const key = query.text('matchingKey');
  const isAsked = (deal: LessonMatching) => sameId(deal.key, key);
  const offer = key
    ? town.offers.find(({ matchings }) => matchings.some(isAsked))
    : offerOf(town, query.text('offerId'));
  if (!offer) throw new Refusal('등록된 과외를 찾을 수 없어요.');
  const matching = key ? offer.matchings.find(isAsked) : offer.matchings.at(-1);
  return { matching: dealSeenBy(town, offer, matching, query.text('userId')) };
}

/** Both sides register the same deal; it is complete once both have. */
function addMatching({ town, body, whole }: Call) {
  const offer = offerOf(town, body<Id>('offerId'));
  const member = town.member(whole<{ userId: Id }>().userId);
  if (![offer.tutorId, town.requests.get(offer.requestId)?.userId].includes(member.id)) {
    throw new Refusal('내 과외가 아니에요.');
  }
  // The app sends the whole record back, with what hangs on it.
  const { offer: _offer, request, review, ...history } = body<LessonMatching>('history');
  const before = offer.matchings.find(({ key }) => sameId(key, history.key));
  const matching: LessonMatching = {
    ...before,
    ...history,
    key: before?.key ?? town.nextId(),
    images: history.images?.map((image) => town.keepPicture(image)),
  };
  offer.matchings = [...offer.matchings.filter((deal) => deal !== before), matching];
  if (member.userRole !== 'tutor') {
    offer.matchingState = matching.completedAt ? 'matching_complete' : 'matching_tutee';
  } else if (matching.vbankAccountNumber) {
    matching.completedAt ??= new Date().toISOString();
    offer.matchingState = matching.rewardLessonFee ? 'matching_complete' : 'matching_payback';
  } else {
    offer.matchingState = 'matching_need_finish';
  }
  return { matching: dealSeenBy(town, offer, matching, member.id) };
}

function cancelMatching({ town, query }: Call) {
  const offer = offerOf(town, query.text('offerId'));
  const { rewardLessonFee, rewardBankName, rewardBankAccountHolder, ...kept } =
    offer.matchings.at(-1) ?? {};
  const { rewardBankAccountNumber, ...matching } = kept;
  offer.matchings = matching.completedAt ? [...offer.matchings.slice(0, -1), matching] : [];
  offer.matchingState = matching.completedAt ? 'matching_payback' : 'matching_ing';
  return { matching: dealSeenBy(town, offer, offer.matchings.at(-1)) };
}

export const matchingOperations: Operations = {
  'GET /api/lesson/matching': findDeal,
  'POST /api/lesson/matching': addMatching,
  'DELETE /api/lesson/matching': cancelMatching,
};
