import type { ClassInfoVideo, LessonTutor } from '@/records/tutor';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { ownTutor, saveTutor } from '@/state/changes/saveTutor';
import { tutors } from '@/state/records';
import { type Id, sameId } from '@/utils/ids';

const withVideos =
  (change: (videos: ClassInfoVideo[]) => ClassInfoVideo[]) =>
  ({ classInfo }: LessonTutor) => ({
    classInfo: { ...classInfo, videos: change(classInfo?.videos ?? []) },
  });

/**
 * A video counts once the server has it: until then its slot keeps the link. After a lost answer
 * the record has been loaded again, and tells it by the link.
 */
export async function addVideo(storageUrl: string, isAgree: boolean) {
  const { isSuccess, video } = await saveTutor(ownTutor(), {
    changes: {},
    send: (_, { tutorId, userId }) =>
      LessonTutorApiService.AddClassInfoVideo(tutorId, userId, storageUrl, isAgree),
    learn: ({ video: added }) => withVideos((videos) => (added ? [added, ...videos] : videos)),
  });
  const held = tutors.get(ownTutor().tutorId)?.classInfo?.videos;
  return { isSuccess, video: video ?? held?.find((one) => one.storageUrl === storageUrl) };
}

export const removeVideo = (videoId: Id) =>
  saveTutor(ownTutor(), {
    changes: {},
    send: (_, { tutorId, userId }) =>
      LessonTutorApiService.RemoveClassInfoVideo(tutorId, userId, videoId),
    learn: () => withVideos((videos) => videos.filter(({ id }) => !sameId(id, videoId))),
  });
