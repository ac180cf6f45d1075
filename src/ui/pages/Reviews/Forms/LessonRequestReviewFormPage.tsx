import { useScreenParams } from '@/platform/navigation';

import { ReviewForm } from './ReviewForm';
import { requesterReview } from './reviewKinds';

/** A tutor reviews the student or parent. */
export default function LessonRequestReviewFormPage() {
  const params = useScreenParams<'LessonRequestReviewFormPage'>();
  return <ReviewForm kind={requesterReview} params={params} />;
}
