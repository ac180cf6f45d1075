import { useScreenParams } from '@/platform/navigation';

import { ReviewForm } from './ReviewForm';
import { tutorReview } from './reviewKinds';

/** A student or parent reviews the tutor. */
export default function LessonTutorReviewFormPage() {
  return <ReviewForm kind={tutorReview} params={useScreenParams<'LessonTutorReviewFormPage'>()} />;
}
