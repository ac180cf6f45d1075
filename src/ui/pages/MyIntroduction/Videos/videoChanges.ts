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
 * Gives the video once the server has it: until then its slot keeps the link. After a lost answer
 * the record has been loaded again, and shows a new video with that link.
 */
export async function addVideo(storageUrl: string, isAgree: boolean) {
  let before: ClassInfoVideo[] = [];
  const { video } = await saveTutor(ownTutor(), {
    changes: {},
    send({ classInfo }, { tutorId, userId }) {
      before = classInfo?.videos ?? [];
      return LessonTutorApiService.AddClassInfoVideo(tutorId, userId, storageUrl, isAgree);
    },
    learn: ({ video: added }) => withVideos((videos) => (added ? [added, ...videos] : videos)),
  });
  const held = tutors.get(ownTutor().tutorId)?.classInfo?.videos;
  const isArrived = (one: ClassInfoVideo) =>
    one.storageUrl === storageUrl && !before.some(({ id }) => sameId(id, one.id));
  return video ?? held?.find(isArrived);
}

export const removeVideo = (videoId: Id) =>
  saveTutor(ownTutor(), {
    changes: {},
    send: (_, { tutorId, userId }) =>
      LessonTutorApiService.RemoveClassInfoVideo(tutorId, userId, videoId),
    learn: () => withVideos((videos) => videos.filter(({ id }) => !sameId(id, videoId))),
  });
