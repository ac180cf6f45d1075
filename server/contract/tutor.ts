/*
 * Pairs operations of the tutor service with the answer each must give and, where a call changes
 * something, mostly with a second call that reads the change back. The rows hold functions, so
 * nothing is sent until a row is run, and a follow-up can use the first answer, as the photo row
 * does to fetch the stored file. Rows that name a fixed id count on a fresh default town, so a
 * change left over from another row could break them.
 */
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { done, doyun, fileData, gorae, minji, some, text, type Rows } from './rows';

/**
 * The grade goes in as an id and comes back as a record: the SaveMatchingCareer row expects 7 to
 * be answered with the name '중2'.
 */
const career = { ment: '한 학기', lessonGradeId: 7 };
/**
 * The write row sends this as it is, while the modify row spreads it into a new object with a
 * score, so neither changes what the other sends.
 */
const note = {
  passCategory: { id: 1, name: '' },
  passType: { id: 2, name: '' },
  openPassSugi: true,
};
export const tutors: Rows<typeof LessonTutorApiService> = {
  GetList: [
    () => LessonTutorApiService.GetList({ page: 1, userId: gorae, keyword: '' }),
    { list: some({ id: minji, isBookmark: true }, { id: doyun, isBookmark: false }) },
    () => LessonTutorApiService.GetList({ page: 1, userId: gorae, isBookmarking: true }),
    { list: [{ id: minji }] },
  ],
  GetRankingList: [
    () => LessonTutorApiService.GetRankingList(gorae),
    { list: [{ user: { id: minji, tutors: [{ ranking: 1 }] }, point: 11_520 }, {}, {}] },
  ],
  GetDetail: [
    () => LessonTutorApiService.GetDetail({ tutorId: minji, userId: gorae }),
    { tutor: { user: { nickname: '민지쌤' }, offers: [{ request: { id: '2011' } }] } },
  ],
  ModifyTutor: [
    () => LessonTutorApiService.ModifyTutor(minji, minji, { lessonRecruitmentCount: 2 }),
    done,
    () => LessonTutorApiService.GetMyTutor(minji),
    { tutor: { lessonRecruitmentCount: 2, classInfo: { minPayPrice: 50 } } },
  ],
  writePassNote: [
    () => LessonTutorApiService.writePassNote(doyun, note),
    done,
    () => LessonTutorApiService.GetMyTutor(doyun),
    { tutor: { passNote: { passCategory: { name: '수시' }, openPassSugi: true } } },
  ],
  modifyPassNote: [
    () => LessonTutorApiService.modifyPassNote(minji, { ...note, score: '1.0' }),
    done,
    () => LessonTutorApiService.GetMyTutor(minji),
    { tutor: { passNote: { score: '1.0' } } },
  ],
  AddClassInfoVideo: [
    () => LessonTutorApiService.AddClassInfoVideo(minji, minji, 'https://a.test/v', true),
    { video: { id: expect.any(Number), storageUrl: 'https://a.test/v' } },
    () => LessonTutorApiService.GetClassInfomation({ userId: minji }),
    { classInfo: { videos: [{ isAgree: true }] } },
  ],
  RemoveClassInfoVideo: [
    async () => {
      // The id is given out by the server, so the row adds a video of its own and removes that
      // one. The follow-up expects an empty list, which also requires that the tutor had no video
      // before.
      const { video } = await LessonTutorApiService.AddClassInfoVideo(minji, minji, 'v', true);
      return LessonTutorApiService.RemoveClassInfoVideo(minji, minji, video!.id!);
    },
    done,
    () => LessonTutorApiService.GetClassInfomation({ userId: minji }),
    { classInfo: { videos: [] } },
  ],
  AddClassInfoPhoto: [
    () => LessonTutorApiService.AddClassInfoPhoto(minji, minji, fileData),
    { photo: { id: expect.any(Number), fileUrl: text } },
    async ({ photo }) => ({ status: (await fetch(photo.fileUrl)).status }),
    { status: 200 },
  ],
  RemoveClassInfoPhoto: [
    () => LessonTutorApiService.RemoveClassInfoPhoto(minji, minji, 9001),
    done,
    () => LessonTutorApiService.GetClassInfomation({ userId: minji }),
    { classInfo: { photos: [] } },
  ],
  SaveMatchingCareer: [
    () => LessonTutorApiService.SaveMatchingCareer({ matchingKey: 5301, userId: minji, career }),
    { career: { ment: '한 학기', lessonGrade: { name: '중2' } } },
    () => LessonTutorApiService.GetMatchingCareers(minji),
    { list: [{ ment: '한 학기' }] },
  ],
  RemoveMatchingCareer: [
    () => LessonTutorApiService.RemoveMatchingCareer({ userId: minji, matchingKey: 5301 }),
    done,
    () => LessonTutorApiService.GetMatchingCareers(minji),
    { list: [] },
  ],
  SaveCareer: [
    async () => {
      // Saved without an id, this creates a career; the answer carries the id that the next save
      // needs.
      const saved = await LessonTutorApiService.SaveCareer({ userId: minji, career });
      const { id } = saved.career!;
      // With the id the same career is changed: the follow-up expects a single entry with '두 학기',
      // where a second creation would leave two.
      return LessonTutorApiService.SaveCareer({ id, userId: minji, career: { ment: '두 학기' } });
    },
    { career: { id: expect.any(Number), ment: '두 학기' } },
    () => LessonTutorApiService.GetCareers(minji),
    { list: [{ ment: '두 학기' }] },
  ],
  RemoveCareer: [
    async () => {
      // There must be a career to remove, and its id is known only from this answer.
      const saved = await LessonTutorApiService.SaveCareer({ userId: minji, career });
      return LessonTutorApiService.RemoveCareer({ userId: minji, id: saved.career!.id! });
    },
    done,
    () => LessonTutorApiService.GetCareers(minji),
    { list: [] },
  ],
};
