/*
 * Joins the open room's offer with the review hooks, so that a component gets one ready button for
 * a review and one handler for a reputation.
 */
import { useAvailableReviewForm } from '@/state/hooks/useAvailableReviewForm';
import { useLoginUser } from '@/state/session/useLoginUser';
import { useReputationForm } from '@/ui/components/reviews/useReputationForm';
import { useReview } from '@/ui/pages/Reviews';

import { useOpenRoom } from './useOpenRoom';

/** What the member can write about the other; entries that are missing are not offered. */
export function useRoomReviews() {
  const { isTutor } = useLoginUser({ required: false });
  const { offer, targetUser } = useOpenRoom();
  // A tutor is matched by the request's id, a student or parent by the tutor's id and the offer's.
  const available = useAvailableReviewForm(
    isTutor ? '' : (offer?.tutorId ?? ''),
    isTutor ? offer?.request?.id : '',
    isTutor ? undefined : offer?.id,
  );
  const onReputationPress = useReputationForm(targetUser, available, isTutor ? 'tutee' : 'tutor');

  const { matching, classes = [] } = offer ?? {};
  // An escrow offer with three classes gives three deals, one per class; any other offer gives one
  // deal from its own matching.
  const deals =
    offer?.paymentMethod === 'escrow'
      ? classes.map((class_) => ({ ...class_.matching, class_, offer }))
      : [{ ...matching, offer }];
  const { step, press } = useReview(targetUser, deals, { fromChat: true });

  return { review: step && { title: step.title, press }, onReputationPress };
}
