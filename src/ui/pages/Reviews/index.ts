export { useReview } from './Write/useReview';
export { AFTER_REVIEW_TEXT_REQUEST } from './Write/useReviewThanks';
