import type {
  ClassInfo,
  ClassInfoPhoto,
  ClassInfoVideo,
  LessonCareer,
  LessonMatchingCareer,
  LessonTutor,
  TutorPassNote,
} from '@/records/tutor';
import type { Id } from '@/utils/ids';

import { withKeyword } from './keyword';
import { path } from './query';
import { serverApi } from './serverApi';
import { toTutorPatch } from './tutorPatch';

const api = serverApi('LessonServer');

const toPassNoteBody = (userId: Id, note: TutorPassNote) => ({
  passNote: {
    user: { id: userId },
    passCategory: { id: note.passCategory?.id },
    passType: { id: note.passType?.id },
    highschoolType: note.highschoolType,
    score: note.score,
    ment: note.ment,
    spec: note.spec,
    openPassSugi: note.openPassSugi,
  },
});

export interface RankedTutor {
  user: LessonTutor['user'] & { tutors?: LessonTutor[] };
  point?: number;
}

export const LessonTutorApiService = {
  GetList(query: object, signal?: AbortSignal) {
    const search = withKeyword('/api/lesson/tutor', query);
    return api.get<{ list: LessonTutor[] }>(search.address, { query: search.query, signal });
  },

  GetRankingList: (userId: Id | undefined, type = 'all', signal?: AbortSignal) =>
    api.get<{ list: RankedTutor[] }>('/api/lesson/tutor/ranking', {
      query: { userId, type },
      signal,
    }),

  GetDetail: (query: { tutorId: Id; userId?: Id }, signal?: AbortSignal) =>
    api.get<{ tutor: LessonTutor }>('/api/lesson/tutor', { query, signal }),

  GetMyTutor: (userId: Id, signal?: AbortSignal) =>
    api.get<{ tutor: LessonTutor }>(path`/api/lesson/tutor/${userId}`, { signal }),

  ModifyTutor: (tutorId: Id, userId: Id, changes: object) =>
    api.patch('/api/lesson/tutor', {
      body: { tutor: toTutorPatch(tutorId, userId, changes) },
      needUsingAlertOrSystemMessage: true,
    }),

  writePassNote: (userId: Id, note: TutorPassNote) =>
    api.post('/api/lesson/tutor/passnote', {
      body: toPassNoteBody(userId, note),
      needUsingAlertOrSystemMessage: true,
    }),

  modifyPassNote: (userId: Id, note: TutorPassNote) =>
    api.patch('/api/lesson/tutor/passnote', {
      body: toPassNoteBody(userId, note),
      needUsingAlertOrSystemMessage: true,
    }),

  AddClassInfoVideo: (tutorId: Id, userId: Id, storageUrl: string, isAgree: boolean) =>
    api.post<{ video: ClassInfoVideo }>('/api/lesson/tutor/classInformation/video', {
      body: { tutorId, userId, video: { storageUrl, isAgree } },
      needUsingAlertOrSystemMessage: true,
    }),

  RemoveClassInfoVideo: (tutorId: Id, userId: Id, videoId: Id) =>
    api.delete(path`/api/lesson/tutor/classInformation/video/${videoId}`, {
      query: { tutorId, userId },
      needUsingAlertOrSystemMessage: true,
    }),

  AddClassInfoPhoto: (tutorId: Id, userId: Id, fileData: string) =>
    api.post<{ photo: ClassInfoPhoto }>('/api/lesson/tutor/classInformation/photo', {
      body: { tutorId, userId, photo: { fileData } },
      needUsingAlertOrSystemMessage: true,
    }),

  RemoveClassInfoPhoto: (tutorId: Id, userId: Id, photoId: Id) =>
    api.delete(path`/api/lesson/tutor/classInformation/photo/${photoId}`, {
      query: { tutorId, userId },
      needUsingAlertOrSystemMessage: true,
    }),

  GetMatchingCareers: (tutorId: Id, signal?: AbortSignal) =>
    api.get<{ list: LessonMatchingCareer[] }>('/api/lesson/tutor/matchingcareer', {
      query: { tutorId },
      signal,
    }),

  SaveMatchingCareer: (body: { matchingKey?: Id; userId: Id; career: object }) =>
    api.post<{ career: LessonMatchingCareer }>('/api/lesson/tutor/matchingcareer', { body }),

  RemoveMatchingCareer: (query: { userId: Id; offerId?: Id; matchingKey?: Id }) =>
    api.delete('/api/lesson/tutor/matchingcareer/hidden', { query }),

  GetCareers: (userId: Id, signal?: AbortSignal) =>
    api.get<{ list: LessonCareer[] }>('/api/lesson/tutor/etccareer', {
      query: { userId },
      signal,
    }),

  SaveCareer: (body: { id?: Id; userId: Id; career: object }) =>
    (body.id ? api.patch : api.post)<{ career: LessonCareer }>('/api/lesson/tutor/etccareer', {
      body,
    }),

  RemoveCareer: (query: { userId: Id; id: Id }) =>
    api.delete('/api/lesson/tutor/etccareer', { query }),

  GetClassInfomation: (query: { userId: Id }) =>
    api.get<{ classInfo: ClassInfo }>('/api/lesson/tutor/classInformation', { query }),
};
