/*
 * Answers for a tutor's page, the search, the ranking and bookmarks. One GET path serves two
 * purposes: with a tutorId it gives that tutor's detail, without one the call goes on to
 * searchTutors. Tutors in the detail and the ranking pass through tutorSeenBy with the asker's
 * userId.
 */
import type { Call, Operations } from '../../call';
import { offerSeenBy } from '../../views/offer';
import { tutorSeenBy } from '../../views/tutor';
import { tutorOf } from './introduction';
import { searchTutors } from './tutorSearch';

function detail({ town, query }: Call) {
  const tutor = tutorOf(town, query.text('tutorId'));
  const userId = query.text('userId');
  // Without a userId the set stays empty, so a caller who names no member gets no offers.
  const mine = new Set(userId ? town.requestsOf(userId).map(({ id }) => id) : []);
  const offers = town.offers.filter(
    ({ tutorId, requestId }) => tutorId === tutor.id && mine.has(requestId),
  );
  return {
    tutor: {
      ...tutorSeenBy(town, tutor, userId),
      bookmarkCount: town.bookmarks.filter(({ targetId }) => targetId === tutor.id).length,
      offers: offers.map((offer) => ({
        ...offerSeenBy(town, offer, userId),
        request: { id: offer.requestId },
      })),
    },
  };
}

/**
 * Points are worked out from the place and not stored: ranking 1 gives 12,000 × 0.96 = 11,520 and
 * ranking 2 gives 11,059 after rounding.
 */
function rank({ town, query }: Call) {
  const userId = query.text('userId');
  const ranked = town.tutors
    .filter((tutor) => tutor.ranking !== undefined)
    .sort((a, b) => a.ranking! - b.ranking!)
    .slice(0, 50);
  return {
    list: ranked.map((tutor) => {
      // The view nests the user in the tutor, while the ranking list wants the tutor inside the
      // user.
      const { user, ...record } = tutorSeenBy(town, tutor, userId);
      return {
        user: { ...user, tutors: [record] },
        point: Math.round(12_000 * 0.96 ** tutor.ranking!),
      };
    }),
  };
}

const setBookmark =
  (on: boolean) =>
  ({ town, query }: Call) =>
    town.setMark(
      town.bookmarks,
      town.member(query.text('userId')).id,
      tutorOf(town, query.text('targetTutorId')).id,
      on,
    );

export const tutorOperations: Operations = {
  'GET /api/lesson/tutor': (call) =>
    call.query.text('tutorId') ? detail(call) : searchTutors(call),
  'GET /api/lesson/tutor/ranking': rank,
  'POST /api/lesson/bookmark': setBookmark(true),
  'DELETE /api/lesson/bookmark': setBookmark(false),
};
