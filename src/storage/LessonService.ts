import { deviceDatabase } from '@/platform/database';
import { checkCanWriteReview, checkReviewState } from '@/rules/review';
import { files, LessonSchema } from './schemas';
import { readRecords, saveRecords } from './store';

const getDatabaseInstance = () => deviceDatabase.open(files.lesson);

/** Whether somebody on this device has confirmed the guide to writing reviews. */
export const LessonService = {
  getDatabaseInstance,

  getLessonStorage: () =>
    readRecords(getDatabaseInstance, async (records) => (await records.all(LessonSchema))[0]),

  async saveLessonStroage(lesson: { id: string; lessonReviewGuideAgreed?: boolean }) {
    await saveRecords(getDatabaseInstance, async (records) => {
      await records.delete(LessonSchema);
      await records.create(LessonSchema, lesson);
    });
  },

  CheckReviewState: checkReviewState,
  CheckCanWriteReview: checkCanWriteReview,
};
