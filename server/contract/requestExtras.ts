/*
 * Covers what surrounds a request: its extra profile, which review forms are open and the reviews
 * of a tutor. Only SaveProfile changes anything and so has a second step.
 */
import { LessonReputationApiService } from '@/services/LessonReputationApiService';
import { LessonRequestExtraProfileApiService } from '@/services/LessonRequestExtraProfileApiService';
import { LessonReviewApiService } from '@/services/LessonReviewApiService';
import { done, minji, seojun, text, type Rows } from './rows';

/**
 * The review service's GetList is listed as GetReviews, so the type drops the one name and adds
 * the other; the row still calls GetList.
 */
export const extras: Rows<
  typeof LessonRequestExtraProfileApiService &
    typeof LessonReputationApiService &
    Omit<typeof LessonReviewApiService, 'GetList'> & { GetReviews: unknown }
> = {
  SaveProfile: [
    () => LessonRequestExtraProfileApiService.SaveProfile('2011', { reason: '의대' }),
    done,
    () => LessonRequestExtraProfileApiService.GetProfile('2011'),
    { extraProfile: expect.not.objectContaining({ schoolName: text }) },
  ],
  GetAvailableReviewForm: [
    () => LessonReputationApiService.GetAvailableReviewForm(seojun, minji),
    { consulting_and_demo: true, class_and_finish: true },
  ],
  GetReviews: [
    () => LessonReviewApiService.GetList({ userId: seojun, tutorId: minji }),
    { reviews: [{ userId: seojun, class_: { id: 5001 } }], percent: 100, matchings: [{}] },
  ],
};
