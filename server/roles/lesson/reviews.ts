/*
 * Keeps the reviews and replies around lesson offers, and the short reputation notes. An offer
 * joins two sides, the tutor and the owner of the request, and nearly every rule here comes down
 * to which of them wrote and which is looking. Reviews are stored bare and point to an offer;
 * reviewSeenBy gathers the offer, request, tutor and reply around them for one viewer. Lists,
 * saved reviews and replies all leave through it, so they share one shape.
 */
import type { LessonMatching } from '@/records/matching';
import type { LessonReputation, LessonReview, LessonReviewReply } from '@/records/review';
import { sameId } from '@/utils/ids';
import { reviewOf } from '../../deals';
import { Refusal, type Call, type Operations } from '../../call';
import type { StoredOffer } from '../../records/offer';
import type { StoredRequest } from '../../records/request';
import type { StoredReview } from '../../records/review';
import type { Town } from '../../town';
import { memberSeenBy } from '../../views/account';
import { dealSeenBy } from '../../views/deal';
import { offerSeenBy } from '../../views/offer';
import { requestSeenBy } from '../../views/request';
import { tutorSeenBy } from '../../views/tutor';
import { wholeReview } from '../../views/whole';

/**
 * An offer does not hold the owner's id, so it is read from the request, which must still exist.
 */
const ownerOf = (town: Town, offer: StoredOffer) => town.requests.get(offer.requestId)!.userId;

function reviewSeenBy(town: Town, review: StoredReview, viewerId?: string): LessonReview {
  const offer = town.offers.get(review.offerId)!;
  // The reviewed one is whichever side did not write: a review by the tutor is about the owner of
  // the request, any other is about the tutor.
  const reviewed = review.userId === offer.tutorId ? ownerOf(town, offer) : offer.tutorId;
  // Looks for a review of the same offer from the reviewed side. doneMyReview below is therefore
  // about that side, whoever the viewer is.
  const wrote = town.reviews.find(
    ({ offerId, userId }) => offerId === offer.id && userId === reviewed,
  );
  // Undefined when there is no reply, and also when its writer is no longer a member; the reply is
  // then shown without a user.
  const replier = review.reply && town.members.get(review.reply.userId);
  return {
    ...wholeReview(review),
    class_: review.classId === undefined ? undefined : { id: review.classId },
    reply: review.reply && {
      ...review.reply,
      user: replier && memberSeenBy(town, replier, viewerId),
    },
    offer: {
      ...offerSeenBy(town, offer, viewerId),
      doneMyReview: wrote !== undefined,
      request: requestSeenBy(town, town.requests.get(offer.requestId)!, viewerId),
      tutor: tutorSeenBy(town, town.tutors.get(offer.tutorId)!, viewerId),
    },
  };
}

/** What tutors wrote about the owner of a request. */
export function reviewsOfRequest(town: Town, request: StoredRequest, viewerId?: string) {
  // Reviews know only their offer, so the request's offers are gathered first. Reviews by the
  // owner are about the tutor and are left out.
  const offers = new Set(town.offersOf(request.id).map(({ id }) => id));
  return town.reviews
    .filter(({ offerId, userId }) => offers.has(offerId) && userId !== request.userId)
    .map((review) => reviewSeenBy(town, review, viewerId));
}

/** The viewer's own deals with the tutor or the owner of the request in question. */
function matchingsWith({ town, query }: Call): LessonMatching[] {
  const viewerId = query.text('userId');
  // tutorId decides who the viewer is. With it, the viewer is taken as the owner of the request
  // and the deals with that tutor are listed; without it, the viewer is taken as the tutor and the
  // deals on the request are listed. An offer with two matchings gives two entries.
  const [tutorId, requestId] = [query.text('tutorId'), query.text('requestId')];
  return town.offers
    .filter((offer) =>
      tutorId
        ? sameId(offer.tutorId, tutorId) && sameId(ownerOf(town, offer), viewerId)
        : sameId(offer.requestId, requestId) && sameId(offer.tutorId, viewerId),
    )
    .flatMap((offer) =>
      offer.matchings.map((matching) => ({
        ...dealSeenBy(town, offer, matching, viewerId),
        offer: {
          ...offerSeenBy(town, offer, viewerId),
          request: requestSeenBy(town, town.requests.get(offer.requestId)!, viewerId),
        },
      })),
    );
}

function save({ town, body }: Call) {
  const written = body<LessonReview>('review');
  const writer = town.member(written.userId);
  const offer = town.offers.get(written.offerId);
  // Only the two sides of the offer may review it. The offer is tested first because ownerOf reads
  // from it.
  if (!offer || ![offer.tutorId, ownerOf(town, offer)].includes(writer.id)) {
    throw new Refusal('이 과외의 후기는 남길 수 없어요.');
  }
  if (!written.comment) throw new Refusal('후기 내용을 입력해주세요.');
  const before = reviewOf(town, { ...written, userId: writer.id });
  // Later spreads win: a new review gets the current date, an earlier one keeps its own unless the
  // body brings another, and written fields replace earlier ones. Images missing from the body
  // stay as they were. Id, offer and writer come last, so the body cannot change them.
  const review = town.reviews.add({
    createdAt: new Date().toISOString(),
    ...before,
    ...written,
    images: written.images ?? before?.images,
    id: before?.id ?? town.nextId(),
    offerId: offer.id,
    userId: writer.id,
  } as StoredReview);
  return { review: reviewSeenBy(town, review, writer.id) };
}

function saveReply({ town, body }: Call) {
  const written = body<LessonReviewReply>('reply');
  const review = town.reviews.get(written.reviewId);
  if (!review) throw new Refusal('후기를 찾을 수 없어요.');
  // There is one reply per review, and saving again changes it under the same id and, unless the
  // body brings a date, the same creation date. The images are taken from this call alone.
  review.reply = {
    createdAt: new Date().toISOString(),
    ...review.reply,
    ...written,
    images: written.images?.map((image) => town.keepPicture(image)),
    id: review.reply?.id ?? town.nextId(),
  };
  return { reply: reviewSeenBy(town, review, String(written.userId)).reply };
}

/**
 * Images are not compared, so the same words with other pictures still count as the same note.
 */
const isSameNote = (a: Record<string, unknown>, b: LessonReputation) =>
  (['userId', 'targetUserId', 'type', 'comment'] as const).every((fact) => a[fact] === b[fact]);

export const reviewOperations: Operations = {
  'GET /api/lesson/review': (call) => {
    const { town, query } = call;
    const viewerId = query.text('userId');
    const tutorId = query.text('tutorId');
    const request = town.requests.get(query.text('requestId'));
    // tutorId goes before requestId when both are given. With neither a tutor nor a known request
    // the list is empty, not an error.
    const reviews = tutorId
      ? town.reviewsOfTutor(tutorId).map((review) => reviewSeenBy(town, review, viewerId))
      : request
        ? reviewsOfRequest(town, request, viewerId)
        : [];
    // Hidden reviews are left out before percent is worked out, so a list of nothing but hidden
    // reviews gives 0 unless needHidden is set.
    const shown = reviews
      .filter(({ hiddenType }) => !hiddenType || query.flag('needHidden'))
      .sort((a, b) => b.createdAt!.localeCompare(a.createdAt!));
    return { reviews: shown, percent: shown.length ? 100 : 0, matchings: matchingsWith(call) };
  },
  'POST /api/lesson/review': save,
  'POST /api/lesson/review/reply': saveReply,
  'PATCH /api/lesson/review/reply': saveReply,
  'DELETE /api/lesson/review/reply': ({ town, query }) => {
    // The id is that of the reply, not of the review. The review stays, and an id that matches
    // nothing changes nothing.
    const review = town.reviews.find(({ reply }) => sameId(reply?.id, query.text('id')));
    if (review) delete review.reply;
  },
  'GET /api/lesson/reputation': ({ town, query }) => {
    const userId = query.text('userId');
    // The tutor may be named directly or through an offer, in which case the offer's tutor is
    // used.
    const tutorId = query.text('tutorId') ?? town.offers.get(query.text('offerId'))?.tutorId;
    const requestId = query.text('requestId');
    // A request stands for its owner, who is nobody's counterpart to themselves.
    const met = town.offers.filter(
      (offer) =>
        offer.tuteeSentAt !== undefined &&
        ((sameId(offer.tutorId, tutorId) && sameId(ownerOf(town, offer), userId)) ||
          (sameId(offer.tutorId, userId) &&
            (sameId(offer.requestId, requestId) || sameId(offer.id, query.text('offerId'))))),
    );
    // One offer with tuteeSentAt between the two is enough for the first answer. The second also
    // needs a completed deal in one of those offers.
    return {
      consulting_and_demo: met.length > 0,
      class_and_finish: met.some(({ matchings }) => matchings.some((deal) => deal.completedAt)),
    };
  },
  'POST /api/lesson/reputation': ({ town, body }) => {
    const note = body<LessonReputation>('reputation');
    // What broke off is sent again, and staff would read it twice.
    if (town.logs.find((log) => log.kind === 'reputation' && isSameNote(log, note))) return;
    // Reached only for a new note, so the pictures of a repeated one are not stored again.
    town.log('reputation', {
      ...note,
      images: note.images?.map((image) => town.keepPicture(image)),
    });
  },
};
