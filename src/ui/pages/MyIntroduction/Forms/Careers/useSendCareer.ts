import type { LessonCareer } from '@/records/tutor';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { type Id, sameId } from '@/utils/ids';
import { withOwnChanges } from '@/utils/ownChanges';

import { isSameCareer, writtenCareer } from './careerForm';

interface Written {
  userId: Id;
  career: LessonCareer;
}

/**
 * Gives the career as it is stored. Without an id it is a new one, else `opened` is what the form
 * began with.
 */
export const useSendCareer = (id: Id | undefined, opened: LessonCareer = {}) =>
  useSentOnce<Written, LessonCareer>({
    async send({ userId, career }) {
      const { list, ...known } = id
        ? await LessonTutorApiService.GetCareers(userId)
        : { isSuccess: true, list: [] };
      if (!known.isSuccess) return known;
      const now = list?.find((one) => sameId(one.id, id));
      const changed = now ? withOwnChanges(career, opened, now) : career;
      const body = { id, userId, career: writtenCareer(changed) };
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
