import { useAppNavigation } from '@/platform/navigation';
import type { LessonReview } from '@/records/review';
import { ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';
import { sayDone } from '@/ui/components/toast/sayDone';

import { useInAppReview } from './useInAppReview';

export const AFTER_REVIEW_TEXT_REQUEST =
  '남겨주신 후기는 과외 모집공고에서 확인할 수 있어요.\n작성일로부터 90일 안에 수정이 가능해요.';
/** Where the request is not on the screen. */
export const AFTER_REVIEW_TEXT_ELSEWHERE =
  '남겨주신 후기는 이 회원님의 과외 모집공고 상세 화면에서 확인할 수 있어요.\n작성일로부터 90일 안에 수정이 가능해요.';
export const AFTER_REVIEW_TEXT_TUTOR =
  '남겨주신 후기는 선생님 소개서에 익명으로 노출됩니다.\n작성일로부터 90일 안에 수정이 가능해요.';

const isBest = ({ score, ...tutor }: LessonReview) =>
  score === 10 ||
  [
    tutor.expertiseScore,
    tutor.onTimeScore,
    tutor.preparationScore,
    tutor.teachingAbilityScore,
  ].every((value) => value === 10);

interface Options {
  /**
   * The screen shows the review already: after the best scores only the store's question is left.
   */
  isShown?: boolean;
}

/** Thanks for a review. With the best scores in it, the store asks for one of the app before. */
export function useReviewThanks() {
  const navigation = useAppNavigation();
  const { requestInAppReview } = useInAppReview();
  return (description: string, review: LessonReview = {}, { isShown = false }: Options = {}) => {
    const title = '후기를 남겨주셔서 감사해요!';
    const thank = () =>
      sayDone(navigation, title, () =>
        ShowConfirmDialog(navigation, { title, description, isOutline: false }),
      );
    if (isBest(review)) void requestInAppReview((wasAsked) => (wasAsked || !isShown) && thank());
    else thank();
  };
}
