import type { ClassInfoVideo, LessonTutor } from '@/records/tutor';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { ownTutor, saveTutor } from '@/state/changes/saveTutor';
import { type Id, sameId } from '@/utils/ids';

const withVideos =
  (change: (videos: ClassInfoVideo[]) => ClassInfoVideo[]) =>
  ({ classInfo }: LessonTutor) => ({
    classInfo: { ...classInfo, videos: change(classInfo?.videos ?? []) },
  });

/** A video counts once the server has it: until then its slot keeps the link. */
export const addVideo = (storageUrl: string, isAgree: boolean) =>
  saveTutor(ownTutor(), {
    changes: {},
    send: (_, { tutorId, userId }) =>
      LessonTutorApiService.AddClassInfoVideo(tutorId, userId, storageUrl, isAgree),
    learn: ({ video }) => withVideos((videos) => (video ? [video, ...videos] : videos)),
  });

export const removeVideo = (videoId: Id) =>
  saveTutor(ownTutor(), {
    changes: {},
    send: (_, { tutorId, userId }) =>
      LessonTutorApiService.RemoveClassInfoVideo(tutorId, userId, videoId),
    learn: () => withVideos((videos) => videos.filter(({ id }) => !sameId(id, videoId))),
  });
