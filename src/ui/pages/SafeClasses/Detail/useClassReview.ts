import { createContext } from 'react';

import type { EscrowClass } from '@/records/escrow';
import { counterpartOf } from '@/rules/class';
import { useAvailableReviewForm } from '@/state/hooks/useAvailableReviewForm';
import { useReviews } from '@/state/hooks/useReviews';
import { useLoginUser } from '@/state/session/useLoginUser';
import { useReputationForm } from '@/ui/components/reviews/useReputationForm';
import { useReview } from '@/ui/pages/Reviews';
import { sameId } from '@/utils/ids';

/** What the viewer may write about the other side of a class. */
export function useClassReview(class_: EscrowClass | undefined) {
  const { user, isTutor } = useLoginUser({ required: false });
  const counterpart = class_ && counterpartOf(class_, { isTutor });
  const { offer, id: classId } = class_ ?? {};
  const [tutorId, requestId] = [offer?.tutor?.user?.id, offer?.request?.id];

  const available = useAvailableReviewForm(tutorId ?? '', requestId ?? '', offer?.id, classId);
  const openReputationForm = useReputationForm(counterpart, available, 'tutor');
  const { data, missing } = useReviews({
    userId: user?.id,
    ...(isTutor ? { requestId, needHidden: sameId(user?.id, tutorId) || undefined } : { tutorId }),
  });
  const matching = data?.matchings?.find(
    ({ class_: reviewed, lessonType }) =>
      lessonType !== 'demo_class' && sameId(reviewed?.id, classId),
  );

  const { step, press } = useReview(counterpart, matching ? [matching] : []);

  // A second button that came later would take the press on the first.
  const isComing = !!(isTutor ? requestId : tutorId) && missing?.hasFailed === false;
  return {
    isShown: !isComing && !!openReputationForm && !!counterpart && !counterpart.deletedAt,
    /** Missing: there is nothing to review. */
    reviewTitle: step?.title,
    isWritten: !!matching?.review,
    openReview: press,
    openReputationForm,
  };
}

/** For the tabs of a class's page. */
export const ClassReviewContext = createContext<ReturnType<typeof useClassReview> | undefined>(
  undefined,
);
