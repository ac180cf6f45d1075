import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import type { LessonReview } from '@/records/review';
import { ownReviewOf, refusalOfWithheld, type ReviewRefusal, reviewStep } from '@/rules/review';
import { useLoginUser } from '@/state/session/useLoginUser';
import { OpenNeedTwoWeeksModal } from '@/ui/components/dialogs/openers';
import { Utility } from '@/utils/Utility';

import type { ReviewFormParams } from '../params';
import { chooseDeal, type ChoiceTexts } from './chooseDeal';
import { checkShowReviewGuide } from './reviewGuide';
import {
  AFTER_REVIEW_TEXT_ELSEWHERE,
  AFTER_REVIEW_TEXT_TUTOR,
  useReviewThanks,
} from './useReviewThanks';

interface Options extends ChoiceTexts {
  /** The page shows the review as soon as it is saved. */
  isShown?: boolean;
  /** Tells a tutor where to find it. */
  thanks?: string;
  /** After the best scores the store asks for a review of the app, too. */
  asksStore?: boolean;
  /** Where no review can be written, the rules are explained. */
  explains?: boolean;
  onSaved?: (review: LessonReview) => void;
}

const tellWhy = ({ reason, message }: ReviewRefusal) =>
  (reason === 'withheld' ? Utility.RedToast : Utility.NormalToast)(message);

/** The member's reviews of the other side of some deals, from the button to the thanks. */
export function useReview(
  target: Member | undefined,
  deals: readonly LessonMatching[],
  { isShown, thanks = AFTER_REVIEW_TEXT_ELSEWHERE, asksStore, ...options }: Options = {},
) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser({ required: false });
  const thank = useReviewThanks();
  const step = reviewStep(deals, isTutor);

  /** After the guide, where nobody on this device has read it. */
  const openForm = (params: ReviewFormParams) =>
    void checkShowReviewGuide(navigation, () => {
      const targetUser = params.targetUser ?? target;
      if (!user || !targetUser) return;
      navigation.navigate(isTutor ? 'LessonRequestReviewFormPage' : 'LessonTutorReviewFormPage', {
        ...params,
        targetUser,
        onSave(review) {
          options.onSaved?.(review);
          const text = isTutor ? thanks : AFTER_REVIEW_TEXT_TUTOR;
          thank(text, asksStore ? review : undefined, { isShown });
        },
      });
    });

  function openDeal(deal: LessonMatching) {
    const review = ownReviewOf(deal);
    const refusal = refusalOfWithheld(review, isTutor);
    if (refusal) return tellWhy(refusal);
    openForm({ offerId: deal.offer?.id ?? deal.offerId, classId: deal.class_?.id, review });
  }

  function press() {
    if (!step) return;
    const { refusal, deals: writable } = step;
    if (!refusal) chooseDeal(navigation, writable, openDeal, options);
    else if (options.explains) OpenNeedTwoWeeksModal(navigation);
    else tellWhy(refusal);
  }

  return { step, press, openForm };
}
