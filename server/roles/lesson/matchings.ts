import type { LessonMatching } from '@/records/matching';
import { matchingStateAfter } from '@/rules/deal';
import { sameId, type Id } from '@/utils/ids';
import { Refusal, type Call, type Operations } from '../../call';
import { namedSubjects } from '../../codes';
import { arriveDeposit, stateSeenBy, withFees } from '../../deals';
import type { StoredOffer } from '../../records/offer';
import { sayDeal } from '../../rooms';
import type { Town } from '../../town';
import { dealSeenBy } from '../../views/deal';
import { consultationSeenBy } from '../../views/room';
import { offerOf } from './offers';

const dealWithOffer = (
  town: Town,
  offer: StoredOffer,
  matching: LessonMatching | undefined,
  viewerId?: string,
): LessonMatching | undefined =>
  matching && {
    ...dealSeenBy(town, offer, matching, viewerId),
    offer: consultationSeenBy(town, offer, viewerId),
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
  return { matching: dealWithOffer(town, offer, matching, query.text('userId')) };
}

/** What each side has to tell of the lessons that follow a trial; the rest was told of the trial. */
const toldOfFollower = (deal: LessonMatching, isTutor: boolean): LessonMatching => ({
  firstLessonDate: deal.firstLessonDate,
  isChangeToNormal: true,
  ...(isTutor
    ? { lessonType: deal.lessonType, shortAgree: deal.shortAgree }
    : {
        rewardLessonFee: deal.rewardLessonFee,
        rewardBankName: deal.rewardBankName,
        rewardBankAccountHolder: deal.rewardBankAccountHolder,
        rewardBankAccountNumber: deal.rewardBankAccountNumber,
      }),
});

/** What the lessons after a trial know of it. */
function ofTrial(trial: LessonMatching): LessonMatching {
  const { key, subjects, subjectIds, usageFee, rewardLessonFee, payback, paymentAt } = trial;
  const told = { key, subjects, subjectIds, rewardLessonFee, payback, paymentAt };
  return {
    demoClassKey: key,
    paidDemoUsageFee: usageFee,
    demoMatching: { ...told, paidUsageFee: usageFee },
  };
}

/** A trial that goes on as regular lessons is followed by a deal that remembers where it came from. */
function openFollower(town: Town, trial: LessonMatching): LessonMatching {
  trial.changedNormalKey = town.nextId();
  return { key: trial.changedNormalKey, ...ofTrial(trial) };
}

const toldByParent = [
  'rewardLessonFee',
  'rewardBankName',
  'rewardBankAccountHolder',
  'rewardBankAccountNumber',
];

/** The app sends the whole record back: what is the other side's may have changed meanwhile. */
const ownPart = (deal: LessonMatching, isTutor: boolean): LessonMatching =>
  Object.fromEntries(
    Object.entries(deal).filter(
      ([fact]) => fact === 'firstLessonDate' || toldByParent.includes(fact) !== isTutor,
    ),
  );

/** Without what hangs on the record. */
function written(town: Town, deal: LessonMatching): LessonMatching {
  const {
    offer,
    offerId,
    request,
    review,
    canWriteReview,
    completedAt,
    key,
    images,
    subjectIds,
    ...told
  } = deal;
  return {
    ...told,
    ...(images && { images: images.map((image) => town.keepPicture(image)) }),
    ...(subjectIds && { subjectIds, subjects: namedSubjects(subjectIds) }),
  };
}

/** Both sides register the same deal; the tutor's part is complete once the usage fee is paid. */
function addMatching({ town, body, whole }: Call) {
  const offer = offerOf(town, body<Id>('offerId'));
  const member = town.member(whole<{ userId: Id }>().userId);
  const isTutor = offer.tutorId === member.id;
  if (!isTutor && town.requests.get(offer.requestId)?.userId !== member.id) {
    throw new Refusal('내 과외가 아니에요.');
  }
  const history = body<LessonMatching>('history');
  const dealOf = (wanted?: Id) => offer.matchings.find(({ key }) => sameId(key, wanted));
  // A step may come twice, when its first answer was lost: it never opens a second deal.
  const named = history.key ? dealOf(history.key) : offer.matchings.at(-1);
  const isOfTrial =
    history.isChangeToNormal && !history.demoClassKey && named?.lessonType === 'demo_class';
  const before = isOfTrial
    ? (dealOf(named.changedNormalKey) ?? openFollower(town, named))
    : (named ?? { key: town.nextId() });
  const told = isOfTrial
    ? toldOfFollower(history, isTutor)
    : written(town, ownPart(history, isTutor));
  // What the tutor has paid for stands.
  if (isTutor && before.completedAt)
    return { matching: dealWithOffer(town, offer, before, member.id) };
  const trial = dealOf(before.demoClassKey);
  const matching = withFees({ ...before, ...told, ...(trial && ofTrial(trial)) }, before);

  const seenBefore = stateSeenBy(offer, !isTutor);
  const isKnown = offer.matchings.includes(before);
  offer.matchings = isKnown
    ? offer.matchings.map((deal) => (deal === before ? matching : deal))
    : [...offer.matchings, matching];
  // What was told of a trial moves nothing once other lessons follow it, but for their payback.
  const follower = dealOf(matching.changedNormalKey);
  if (follower) Object.assign(follower, withFees({ ...follower, ...ofTrial(matching) }, follower));
  if (matching.changedNormalKey)
    return { matching: dealWithOffer(town, offer, matching, member.id) };
  if (matching.completedAt) offer.matchingState = 'matching_complete';
  else offer.matchingState = isTutor ? 'matching_need_finish' : 'matching_tutee';
  if (isTutor) offer.showProgressPopup = false;
  const isFirstWord = isTutor ? !before.lessonType : !before.rewardLessonFee;
  if (isFirstWord || stateSeenBy(offer, !isTutor) !== seenBefore) {
    const text = isTutor
      ? '과외 성사정보를 등록하고 있어요.'
      : '이 선생님과 과외를 하기로 결정했어요.';
    sayDeal(town, offer, member.id, text);
  }
  return { matching: dealWithOffer(town, offer, matching, member.id) };
}

/**
 * Takes back what the student or parent has told; the tutor's part stays. Where there is none, the
 * trial before it stands as it was.
 */
function cancelMatching({ town, query }: Call) {
  const offer = offerOf(town, query.text('offerId'));
  const {
    rewardLessonFee,
    rewardBankName,
    rewardBankAccountHolder,
    rewardBankAccountNumber,
    payback,
    ...deal
  } = offer.matchings.at(-1) ?? {};
  const earlier = offer.matchings.slice(0, -1);
  offer.matchings = deal.lessonType ? [...earlier, deal] : earlier;
  const left = offer.matchings.at(-1);
  const isTrialAgain = left && left !== deal;
  if (isTrialAgain) left.changedNormalKey = undefined;
  const matching = { ...left, ...(isTrialAgain && { isChangeToNormal: true }) };
  offer.matchingState = matchingStateAfter('canceledByParent', matching);
  const { userId } = town.requests.get(offer.requestId)!;
  if (rewardLessonFee) sayDeal(town, offer, userId, '이 선생님과의 과외 결정을 취소했어요.');
  return { matching: dealWithOffer(town, offer, matching) };
}

export const matchingOperations: Operations = {
  'GET /api/lesson/matching': findDeal,
  'POST /api/lesson/matching': addMatching,
  'DELETE /api/lesson/matching': cancelMatching,
};
