import { checkSavedDateDifferenceDays } from '@/storage/savedDates';
import type { Id } from '@/utils/ids';

const DAYS_BETWEEN_QUESTIONS = 5;

/**
 * Students and parents are asked now and then whether they still look for a tutor; `isFirstDue`:
 * also where this device has never asked.
 */
export const whenRequestQuestionIsDue = (userId: Id, isFirstDue: boolean, ask: () => void) =>
  checkSavedDateDifferenceDays({
    key: 'SelectLessonRequirementState',
    userId,
    differenceDays: DAYS_BETWEEN_QUESTIONS,
    required: isFirstDue,
    onComplete: ask,
  });
