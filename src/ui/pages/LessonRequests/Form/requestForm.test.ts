/*
 * Tests the form's rules without rendering: what is asked and in which order, when payment can be
 * chosen, what is sent, and when leaving needs a question. Most cases start from the `stored`
 * request, turned into a form by `startForm`. Object identity matters throughout, because the
 * rules treat a region or a list of subjects as changed when it is another object, whatever it
 * contains.
 */
import type { LessonRequest } from '@/records/request';

import {
  asksForPayment,
  budgetLabel,
  changedRequest,
  changeForm,
  checkForm,
  checkTrack,
  isWorthKeeping,
  openRequest,
  type RequestForm,
  startForm,
  writtenForm,
} from './requestForm';

/**
 * Only the city's id varies, as that is the part of a region `asksForPayment` looks at.
 */
const town = (city: number) => ({
  state: { id: 'seoul', name: '서울특별시' },
  city: { id: city, name: '' },
  town: { id: 7, name: '' },
});
const gangnam = town(1);
const songpa = town(18);
const stored: LessonRequest = {
  id: '9',
  title: '수학',
  requirementState: 'needed',
  gender: 'M',
  lessonGrade: { id: 4, name: '고2' },
  lessonGradeDepartment: { id: 2, name: '자연' },
  canOfflineClass: true,
  subjects: [{ id: '208', name: '미적분' }],
  address: gangnam,
  monSchedule: true,
  extraSchedule: '저녁',
  budgetPrice: 60,
  requestComment: '천천히요',
  paymentMethod: 'escrow',
  viewCount: 3,
  extraProfile: { degree: 20 },
};
/**
 * The trip through JSON drops keys whose value is undefined, so the expected objects list just
 * what would be sent.
 */
const sent = (form: RequestForm, opened: Partial<LessonRequest>) =>
  JSON.parse(JSON.stringify(writtenForm(form, opened))) as object;

test('what is missing is asked for from the top of the form down', () => {
  // The rows stand in the order of the checks in `checkForm`. Each answer settles its own message,
  // so the next round must give the message of the next row.
  const answers: [message: string, answer: Partial<RequestForm>][] = [
    ['과외 상태를 선택해주세요.', { requirementState: 'thinking' }],
    ['학생의 성별을 선택해주세요.', { gender: 'F' }],
    ['학생의 학년을 선택해주세요.', { lessonGradeId: 4 }],
    ['과외 방식을 선택해주세요.', { canOfflineClass: false, canOnlineClass: true }],
    ['과목을 선택해주세요.', { subjects: stored.subjects }],
    ['수업 지역을 선택해주세요.', { address: gangnam }],
    ['수업 가능 일정을 선택해주세요.', { extraSchedule: '저녁' }],
    ['수업료 예산을 선택해주세요.', { budgetPrice: 999 }],
    ['결제 방식을 선택해주세요.', { paymentMethod: 'direct' }],
    ['요청사항을 입력해주세요.', { requestComment: '천천히요' }],
  ];
  let form: RequestForm = {};
  for (const [message, answer] of answers) {
    expect(checkForm(form, 'parent').systemMessage).toBe(message);
    form = { ...form, ...answer };
  }
  expect(checkForm(form, 'parent')).toEqual({ isSuccess: true });

  // The form passed `checkForm` without a track; only `checkTrack` asks for it, and only if the
  // grade has any.
  const tracks = [{ id: 2, name: '자연' }];
  expect(checkTrack(form, tracks).systemMessage).toBe('학생의 계열을 입력해주세요');
  expect(checkTrack({ ...form, lessonGradeDepartmentId: 2 }, tracks).isSuccess).toBe(true);
  expect(checkTrack(form, []).isSuccess).toBe(true);
});

test('only parents of the city choose how to pay, and only for a new request', () => {
  const chosen = changeForm({ address: gangnam }, { paymentMethod: 'escrow' }, 'parent');
  expect(chosen.paymentMethod).toBe('escrow');
  expect(asksForPayment(chosen, 'tutee')).toBe(false);

  // Moving from city 1 to city 18 ends the offer, so the method chosen before is cleared with it.
  const moved = changeForm(chosen, { address: songpa }, 'parent');
  expect(asksForPayment(moved, 'parent')).toBe(false);
  expect(moved.paymentMethod).toBeUndefined();

  // `stored` has an id, so its payment method outlives the same move, and returning to the first
  // city does not reopen the choice.
  const edited = changeForm(startForm(stored, undefined), { address: songpa }, 'parent');
  expect(asksForPayment({ ...edited, address: gangnam }, 'parent')).toBe(false);
  expect(edited.paymentMethod).toBe('escrow');
});

test('an edit sends what it read, and ids for what was chosen anew', () => {
  // The member's own region is ignored here because the request already has one.
  const form = startForm(stored, { address: songpa });
  // Grade and track leave as flat ids, and the view count and extra profile are not edited fields,
  // so these four are taken out of what is expected.
  const { lessonGrade, lessonGradeDepartment, viewCount, extraProfile, ...read } = stored;
  const written = { ...read, lessonGradeId: 4, lessonGradeDepartmentId: 2 };
  expect(sent(form, stored)).toEqual(written);

  // New objects bring out the ids: `subjectIds` is added beside the subjects, while the address is
  // replaced by its three ids. The cleared track vanishes in JSON.
  const subjects = [{ id: '101', name: '국어' }];
  expect(
    sent(
      { ...form, title: '', address: songpa, subjects, lessonGradeDepartmentId: undefined },
      stored,
    ),
  ).toEqual({
    ...read,
    title: '공고 제목없음',
    lessonGradeId: 4,
    subjects,
    subjectIds: ['101'],
    address: { stateId: 'seoul', cityId: 18, townId: 7 },
  });
});

test('an edit leaves what another device has changed since it was opened', () => {
  const now: LessonRequest = {
    ...stored,
    requirementState: 'not_needed',
    lessonGrade: { id: 5, name: '고3' },
    address: songpa,
    requestComment: '숙제도 봐주세요',
  };
  // Title and subjects are the only changes made here, so every other field must come from `now`.
  // The region is expected whole, not as ids, because it is the very object `now` holds.
  const subjects = [{ id: '101', name: '국어' }];
  const form = { ...startForm(stored, undefined), title: '급해요', subjects };
  expect(changedRequest(form, stored, now)).toMatchObject({
    title: '급해요',
    subjectIds: ['101'],
    requirementState: 'not_needed',
    lessonGradeId: 5,
    address: songpa,
    requestComment: '숙제도 봐주세요',
  });
  // What both have changed is as it was written here.
  const both = { ...form, requestComment: '천천히, 꼼꼼히요' };
  // The comment differs from `stored` on both sides, and the form's text wins.
  expect(changedRequest(both, stored, now).requestComment).toBe('천천히, 꼼꼼히요');
});

test('a new request begins with the region of its owner', () => {
  const opened = openRequest(undefined);
  const form = startForm(opened, { address: gangnam });
  expect(form.requirementState).toBe('thinking');
  expect(sent(form, opened)).toEqual({
    title: expect.stringMatching(/^공고 \d\d\.\d\d\.\d\d$/),
    requirementState: 'thinking',
    address: { stateId: 'seoul', cityId: 1, townId: 7 },
  });
  // The default state fills a gap and does not replace a preset one.
  const preset = startForm({ requirementState: 'needed' }, { address: gangnam });
  expect(preset.requirementState).toBe('needed');
  // Without a region to start from, `startForm` returns early and sets no default state either.
  expect(startForm(opened, {}).requirementState).toBeUndefined();
});

/**
 * Shares its region and subjects with `stored`, so without a change every comparison finds the
 * same objects.
 */
const untouched = startForm(stored, undefined);
// A copy of the same region counts as a change, being another object. For a new request, a title
// alone is not worth a question, but a region is.
test.each<[string, RequestForm, Partial<LessonRequest>, boolean]>([
  ['nothing changed', untouched, stored, false],
  ['another track', { ...untouched, lessonGradeDepartmentId: 3 }, stored, false],
  ['another note on the schedule', { ...untouched, extraSchedule: '' }, stored, false],
  ['another grade', { ...untouched, lessonGradeId: 5 }, stored, true],
  ['the same region, chosen again', { ...untouched, address: { ...gangnam } }, stored, true],
  ['another title', { ...untouched, title: '영어' }, stored, true],
  ['a new request with a title alone', { title: '영어' }, openRequest(undefined), false],
  ['a new request with a region', { title: '영어', address: gangnam }, { title: '영어' }, true],
])('leaving with %s', (_, form, opened, isAsked) => {
  expect(isWorthKeeping(form, opened)).toBe(isAsked);
});

test('the highest budgets are no limits', () => {
  // 80 is the last amount that gets the suffix, as the comparison is strictly greater; 100 keeps
  // its bare name.
  const labels = [80, 100].map((id) => budgetLabel({ id, name: `${id}만원` }));
  expect(labels).toEqual(['80만원 이하', '100만원']);
});
