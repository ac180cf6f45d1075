/*
 * Returns a function that first goes through the review guide and then opens the review form that
 * fits the member's role. After saving, the form calls back, the caller gets the updated offer,
 * and the member is thanked.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { Member } from '@/records/member';
import type { LessonOffer } from '@/records/offer';
import { offers } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { checkShowReviewGuide } from '@/ui/hooks/reviewGuide';
import {
  AFTER_REVIEW_TEXT_REQUEST,
  AFTER_REVIEW_TEXT_TUTOR,
  useReviewThanks,
} from '@/ui/hooks/useReviewThanks';

interface Reviewed {
  offer: LessonOffer;
  /** The other side of the deal. */
  target: Member | undefined;
  onSaved?: (offer: LessonOffer) => void;
}

/** Opens the form for the member's review of a deal, with what was written before. */
export function useReviewForm() {
  const navigation = useAppNavigation();
  const { isTutor } = useLoginUser({ required: false });
  const thank = useReviewThanks();
  return ({ offer, target, onSaved }: Reviewed) =>
    void checkShowReviewGuide(navigation, () => {
      // Without the other side's id no form opens, though the guide step has already run.
      if (target?.id === undefined) return;
      const page = isTutor ? 'LessonRequestReviewFormPage' : 'LessonTutorReviewFormPage';
      navigation.navigate(page, {
        offerId: offer.id,
        targetUser: target,
        review: offer.review,
        onSave(review) {
          // Reads the offer anew, as its record may have changed while the form was open. If there
          // is no record, the offer passed in is used with the new review put on it.
          onSaved?.(offers.get(offer.id) ?? { ...offer, review });
          thank(isTutor ? AFTER_REVIEW_TEXT_REQUEST : AFTER_REVIEW_TEXT_TUTOR, review);
        },
      });
    });
}
