import { deviceDatabase } from '@/platform/database';
import { checkCanWriteReview, checkReviewState } from '@/rules/review';

import { files, LessonSchema } from './schemas';
import { saveRecords } from './store';

const getDatabaseInstance = () => deviceDatabase.open(files.lesson);

/** Whether somebody on this device has confirmed the guide to writing reviews. */
export const LessonService = {
  getDatabaseInstance,

  /** Fails when the device cannot be read: nobody is shown the guide again for that. */
  getLessonStorage: async () => (await (await getDatabaseInstance()).all(LessonSchema)).at(0),

  async saveLessonStroage(lesson: { id: string; lessonReviewGuideAgreed?: boolean }) {
    await saveRecords(getDatabaseInstance, async (records) => {
      await records.delete(LessonSchema);
      await records.create(LessonSchema, lesson);
    });
  },

  CheckReviewState: checkReviewState,
  CheckCanWriteReview: checkCanWriteReview,
};
