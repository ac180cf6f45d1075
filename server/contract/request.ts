/*
 * Takes lesson requests through listing, writing, lifting and changes of state. Second steps run
 * on what the first one left behind: StateChange finishes request 2011 and then starts it again,
 * going from not_needed to thinking.
 */
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { done, gorae, minji, seojun, some, text, type Rows } from './rows';

/**
 * Reading has an effect here: after minji opens 3011 with GetDetail, her list marks it
 * alreadySeen, while 2011, not opened, is false. Add puts the new request ahead of gorae's two
 * others, hence three entries, and UpdateState has to change both of those two at once. Lift wraps
 * the first entry in an object, so the length of the whole list does not matter.
 */
export const requests: Rows<typeof LessonRequestApiService> = {
  GetList: [
    () => LessonRequestApiService.GetList({ page: 1, userId: minji }),
    { list: some({ id: '2011', lessonGrade: { id: 4, name: '고2' }, alreadySeen: false }) },
    () => LessonRequestApiService.GetList({ page: 2, userId: minji }),
    { list: [] },
  ],
  GetMyRequestWithTutor: [
    () => LessonRequestApiService.GetMyRequestWithTutor(gorae, minji),
    { requests: some({ id: '2011', offer: expect.objectContaining({ tutorId: minji }) }) },
  ],
  GetDetail: [
    () => LessonRequestApiService.GetDetail({ requestId: '3011', userId: minji }),
    {
      item: {
        user: { id: seojun, isBlock: false, authChild: { state: 'accept' } },
        offer: { haveChatWithMe: true, matchingState: 'matching_complete' },
        extraProfile: { degree: expect.any(Number) },
        reviews: [{ userId: minji }],
      },
    },
    () => LessonRequestApiService.GetList({ userId: minji }),
    { list: some({ id: '3011', alreadySeen: true }) },
  ],
  Add: [
    () => LessonRequestApiService.Add(gorae, { title: '물리', subjectIds: ['403'] }),
    { request: { id: text, title: '물리', subjects: [{ id: '403', name: '물리학' }] } },
    () => LessonRequestApiService.GetMyRequests(gorae),
    { requests: [{ title: '물리' }, {}, {}] },
  ],
  Modify: [
    () => LessonRequestApiService.Modify({ id: '2011', title: '미적분' }),
    { request: { id: '2011', title: '미적분', lessonGrade: { name: '고2' } } },
  ],
  Lift: [
    () => LessonRequestApiService.Lift('2021', '202'),
    { systemMessage: text },
    async () => ({ first: (await LessonRequestApiService.GetList({})).list![0] }),
    { first: { id: '2021' } },
  ],
  StateChange: [
    () => LessonRequestApiService.StateChange('finish', '2011', gorae),
    { requirementState: 'not_needed', systemMessage: text },
    () => LessonRequestApiService.StateChange('start', '2011', gorae),
    { requirementState: 'thinking' },
  ],
  UpdateState: [
    () => LessonRequestApiService.UpdateState(gorae, 'not_needed'),
    done,
    () => LessonRequestApiService.GetMyRequests(gorae),
    { requests: [{ requirementState: 'not_needed' }, { requirementState: 'not_needed' }] },
  ],
};
