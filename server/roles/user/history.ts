/*
 * Lists a member's past lesson deals and cash charges. Each offer the member takes part in is
 * flattened into its deals, filtered by what that side may see, and each deal carries its request
 * and the offer with both parties. Offers paid through escrow are left out.
 */
import type { LessonMatching } from '@/records/matching';
import type { Operations } from '../../call';
import { arriveDeposit } from '../../deals';
import { pageOf } from '../../page';
import type { StoredOffer } from '../../records/offer';
import type { Town } from '../../town';
import { dealSeenBy } from '../../views/deal';
import { offerSeenBy } from '../../views/offer';
import { requestSeenBy } from '../../views/request';
import { tutorSeenBy } from '../../views/tutor';

/**
 * A student or parent finds what they have told, and what the tutor has completed; a tutor also
 * what the other side has told, unless it was denied.
 */
function isListed(
  { rewardLessonFee, completedAt, lessonType }: LessonMatching,
  { matchingState }: StoredOffer,
  isTutor: boolean,
) {
  // For a tutor, a denied deal stays listed if it has a lessonType.
  return isTutor
    ? !!lessonType || matchingState !== 'matching_not'
    : !!rewardLessonFee || !!completedAt;
}

function dealsOf(town: Town, offer: StoredOffer, userId: string) {
  // Has to come first: it is handed the offer itself, and the views below should show the state it
  // leaves.
  arriveDeposit(town, offer);
  const request = requestSeenBy(town, town.requests.get(offer.requestId)!, userId);
  // Built once per offer and shared by its deals, so it must not be changed for a single deal.
  const parties = {
    ...offerSeenBy(town, offer, userId),
    request,
    tutor: tutorSeenBy(town, town.tutors.get(offer.tutorId)!, userId),
  };
  return offer.matchings
    .filter((deal) => isListed(deal, offer, offer.tutorId === userId))
    .map((deal) => ({
      ...dealSeenBy(town, offer, deal, userId),
      request,
      offer: parties,
    }));
}

export const historyOperations: Operations = {
  'GET /api/setting/history/lesson': ({ town, query }) => {
    const { id } = town.member(query.text('userId'));
    const list = town
      .offersWith(id)
      .filter(({ paymentMethod }) => paymentMethod !== 'escrow')
      .flatMap((offer) => dealsOf(town, offer, id));
    // Highest key first. Keys are compared as numbers, since as text 9 would come before 10.
    return { list: list.sort((a, b) => Number(b.key) - Number(a.key)) };
  },
  'GET /api/setting/history/learningContentPay': ({ town, query }) => {
    const { id } = town.member(query.text('userId'));
    // Turned round before paging, so the charges added last stand on the first page.
    const own = town.cashCharges.filter(({ userId }) => userId === id).reverse();
    return { list: pageOf(own, query.page, 10) };
  },
};
