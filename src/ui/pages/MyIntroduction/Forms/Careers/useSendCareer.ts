import type { LessonCareer } from '@/records/tutor';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { Id } from '@/utils/ids';

import { isSameCareer, writtenCareer } from './careerForm';

interface Written {
  userId: Id;
  career: LessonCareer;
}

/** Gives the career as it is stored. Without an id it is a new one. */
export const useSendCareer = (id: Id | undefined) =>
  useSentOnce<Written, LessonCareer>({
    async send({ userId, career }) {
      const body = { id, userId, career: writtenCareer(career) };
      const { career: stored, ...answer } = await LessonTutorApiService.SaveCareer(body);
      return { ...answer, stored };
    },
    async find({ userId, career }) {
      // A change does no harm when it is sent again.
      if (id) return null;
      const { isSuccess, list = [] } = await LessonTutorApiService.GetCareers(userId);
      return isSuccess ? (list.find((one) => isSameCareer(one, career)) ?? null) : undefined;
    },
    onFailed: sayRefusal,
  });
