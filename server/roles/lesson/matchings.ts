import type { LessonMatching } from '@/records/matching';
import { sameId, type Id } from '@/utils/ids';
import { Refusal, type Call, type Operations } from '../../call';
import { namedSubjects } from '../../codes';
import { arriveDeposit, withFees } from '../../deals';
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
  arriveDeposit(town, offer);
  const matching = key ? offer.matchings.find(isAsked) : offer.matchings.at(-1);
  return { matching: dealSeenBy(town, offer, matching, query.text('userId')) };
}

/** The trial goes on as regular lessons: a deal of its own, which remembers where it came from. */
function continuing(town: Town, trial: LessonMatching, written: LessonMatching): LessonMatching {
  const { key, subjects, subjectIds, usageFee, rewardLessonFee, payback, paymentAt } = trial;
  const next = {
    firstLessonDate: written.firstLessonDate,
    lessonType: written.lessonType,
    rewardLessonFee: written.rewardLessonFee,
    rewardBankName: written.rewardBankName,
    rewardBankAccountHolder: written.rewardBankAccountHolder,
    rewardBankAccountNumber: written.rewardBankAccountNumber,
    isChangeToNormal: true,
    key: town.nextId(),
    demoClassKey: key,
    paidDemoUsageFee: usageFee,
    demoMatching: {
      key,
      subjects,
      subjectIds,
      paidUsageFee: usageFee,
      rewardLessonFee,
      payback,
      paymentAt,
    },
  };
  trial.changedNormalKey = next.key;
  return next;
}

/** Both sides register the same deal; the tutor's part is complete once the usage fee is paid. */
function addMatching({ town, body, whole }: Call) {
  const offer = offerOf(town, body<Id>('offerId'));
  const member = town.member(whole<{ userId: Id }>().userId);
  if (![offer.tutorId, town.requests.get(offer.requestId)?.userId].includes(member.id)) {
    throw new Refusal('내 과외가 아니에요.');
  }
  // The app sends the whole record back, with what hangs on it.
  const { offer: _offer, request, review, ...history } = body<LessonMatching>('history');
  const before = offer.matchings.find(({ key }) => sameId(key, history.key));
  const isConversion =
    history.isChangeToNormal && !history.demoClassKey && before?.lessonType === 'demo_class';
  const merged: LessonMatching = isConversion
    ? continuing(town, before, history)
    : {
        ...before,
        ...history,
        key: before?.key ?? town.nextId(),
        // Only the deposit completes a deal.
        completedAt: before?.completedAt,
        images: history.images?.map((image) => town.keepPicture(image)),
        subjects: history.subjectIds ? namedSubjects(history.subjectIds) : history.subjects,
      };
  const matching = withFees(merged, before);
  offer.matchings = [
    ...offer.matchings.filter((deal) => deal !== before || isConversion),
    matching,
  ];
  if (matching.completedAt) offer.matchingState = 'matching_complete';
  else
    offer.matchingState = member.userRole === 'tutor' ? 'matching_need_finish' : 'matching_tutee';
  if (member.userRole === 'tutor') offer.showProgressPopup = false;
  return { matching: dealSeenBy(town, offer, matching, member.id) };
}

/** Takes back what the student or parent has told; the tutor's part stays. */
function cancelMatching({ town, query }: Call) {
  const offer = offerOf(town, query.text('offerId'));
  const {
    rewardLessonFee,
    rewardBankName,
    rewardBankAccountHolder,
    rewardBankAccountNumber,
    payback,
    ...matching
  } = offer.matchings.at(-1) ?? {};
  const isOfTutor = !!matching.lessonType;
  offer.matchings = [...offer.matchings.slice(0, -1), ...(isOfTutor ? [matching] : [])];
  if (matching.completedAt) {
    offer.matchingState = matching.isChangeToNormal ? 'matching_complete' : 'matching_payback';
  } else offer.matchingState = isOfTutor ? 'matching_ing' : 'matching_enter';
  return { matching: dealSeenBy(town, offer, isOfTutor ? matching : {}) };
}

export const matchingOperations: Operations = {
  'GET /api/lesson/matching': findDeal,
  'POST /api/lesson/matching': addMatching,
  'DELETE /api/lesson/matching': cancelMatching,
};
