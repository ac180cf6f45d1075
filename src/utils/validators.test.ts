/*
 * Checks the form validators against small samples. The loops take a passing object, drop one
 * field at a time and expect failure, which shows that each field of the sample is needed. A table
 * then pairs the results of the schedule, profile, report, plan and payment checks with the
 * message expected, where undefined stands for success. `complete` is built on `required`, so a
 * change there reaches both tests of the class information.
 */
import type { ClassInfo, LessonTutor } from '@/records/tutor';

import {
  getUnivStateName,
  ValidateExtraProfile,
  ValidateLessonSchedule,
  ValidateLessonTutorClassInformation,
  ValidateLessonTutorClassInformationAllEmpty,
  ValidateLessonTutorClassInformationRequired,
  ValidateLessonTutorUserInformation,
  ValidatePaymentRequest,
  ValidatePaymentRequestSession,
  ValidateRequestNextPlan,
  ValidateWriteSessionReport,
} from './validators';

/**
 * The least that passes: one method field, a specialized subject, a price above 0, a list of
 * addresses and a description.
 */
const required: ClassInfo = {
  canOfflineClass: false,
  subjects: [{ id: '1', name: '수학', isSpecialized: true }],
  minPayPrice: 20,
  addresses: [],
  subjectDescription: '개념부터',
};

/**
 * `monSchedule` is the only schedule field given, so its false is what satisfies that check, and
 * dropping it must fail.
 */
const complete: ClassInfo = {
  ...required,
  videos: [{ id: 1 }],
  photos: [],
  payDescription: '주 2회',
  monSchedule: false,
  demoClassState: 'free',
  simpleIntroduction: '안녕하세요',
  classDescription: '대면',
  onlineClassDescription: '화상',
  differentiation: '차별점',
  appeal: '어필',
};

/**
 * Returns a copy without the keys, so the sample stays whole for the next turn of a loop.
 */
const without = <Item extends object>(item: Item, ...fields: (keyof Item)[]) =>
  Object.fromEntries(Object.entries(item).filter(([key]) => !fields.includes(key as keyof Item)));

test('the required class information: false and an empty list are answers, 0 is none', () => {
  expect(ValidateLessonTutorClassInformationRequired(required).isSuccess).toBe(true);
  for (const field of Object.keys(required) as (keyof ClassInfo)[]) {
    expect(ValidateLessonTutorClassInformationRequired(without(required, field)).isSuccess).toBe(
      false,
    );
  }
  // A price of 0 is present yet falsy, and the check asks for a truthy one.
  expect(
    ValidateLessonTutorClassInformationRequired({ ...required, minPayPrice: 0 }).isSuccess,
  ).toBe(false);
});

test('the whole class information', () => {
  expect(ValidateLessonTutorClassInformation(complete).isSuccess).toBe(true);
  for (const field of Object.keys(complete) as (keyof ClassInfo)[]) {
    expect(ValidateLessonTutorClassInformation(without(complete, field)).isSuccess).toBe(false);
  }
  // Photos may be an empty list, as in `complete`, but videos need at least one entry.
  expect(ValidateLessonTutorClassInformation({ ...complete, videos: [] }).isSuccess).toBe(false);
});

// False, 0, an empty text and an empty list count as nothing written here, though false is an
// answer where fields are required.
test.each<[ClassInfo | undefined, boolean]>([
  [undefined, true],
  [{ canOnlineClass: false, subjects: [], minPayPrice: 0, appeal: '', monSchedule: false }, true],
  [{ photos: [{ id: 1 }] }, false],
  [{ sunSchedule: true }, false],
  [{ extraSchedule: '저녁' }, false],
])('nothing is written in %j: %s', (classInfo, isEmpty) => {
  expect(ValidateLessonTutorClassInformationAllEmpty(classInfo).isSuccess).toBe(isEmpty);
});

test('the tutor information: an empty text counts, a missing field does not', () => {
  // An id of -1 with an empty name passes, since the schools need only be present.
  const tutor = {
    user: { id: 1, isAuth: true },
    listAuthDoc: [{ docType: 'ID', state: 'approved' }],
    univAuth: {},
    passNote: {},
    highschool: { id: -1, name: '' },
    middleschool: { id: -1, name: '' },
    listPersonality: [],
    availableDocument: '',
  } satisfies Partial<LessonTutor>;
  expect(ValidateLessonTutorUserInformation(tutor).isSuccess).toBe(true);
  for (const field of Object.keys(tutor) as (keyof typeof tutor)[]) {
    expect(ValidateLessonTutorUserInformation(without(tutor, field)).isSuccess).toBe(false);
  }
});

/**
 * Values on the edge: 100 lessons and a fee of 1000 still pass, while the table expects 101 and
 * 999 to fail.
 */
const plan = { totalSessionCount: 100, lessonFee: 1000, firstLessonDate: '2024-05-01' };
const lesson = { plan, subjects: [], lessonType: 'normal' };
/**
 * The largest fee that passes; 10,000,000 is already too much.
 */
const makeUp = { makeUpSessionLessonDate: '2024-05-01', makeUpSessionLessonFee: 9_999_999 };

// The validators run while this table is built, before its tests start. Positions count from 0 and
// messages from 1, so position 1 reads 수업 2의, and position 0 has no prefix.
test.each([
  [ValidateLessonSchedule({ sunSchedule: true }), undefined],
  [ValidateLessonSchedule({ extraSchedule: '저녁' } as object), '수업 가능 일정을 선택해주세요.'],
  [ValidateExtraProfile({}), undefined],
  [ValidateExtraProfile({ schoolStateId: 's', schoolName: '한국고' }), undefined],
  [ValidateExtraProfile({ schoolName: '한국고' }), '학생 학교정보를 모두 입력해주세요.'],
  [ValidateWriteSessionReport({ homeworkGrade: 'A', content: '[1]' }), undefined],
  [ValidateWriteSessionReport({ homeworkGrade: 'A' }), '필수항목을 모두 선택해주세요.'],

  [ValidateRequestNextPlan(plan), undefined],
  [ValidateRequestNextPlan({}), '수업 횟수를 입력해주세요.'],
  [ValidateRequestNextPlan({ totalSessionCount: 8 }), '수업료를 입력해주세요.'],
  [ValidateRequestNextPlan({ ...plan, firstLessonDate: '' }), '첫 수업일을 선택해주세요.'],
  [ValidateRequestNextPlan({ ...plan, totalSessionCount: 101 }), '정확한 수업 횟수를 입력해주세요'],
  [ValidateRequestNextPlan({ ...plan, lessonFee: 999 }), '정확한 수업료를 입력해주세요'],
  [ValidateRequestNextPlan({ ...plan, lessonFee: 10_000_000 }), '정확한 수업료를 입력해주세요'],

  [ValidatePaymentRequestSession(makeUp, 1), undefined],
  [ValidatePaymentRequestSession({}, 0), '수업 날짜를 선택해주세요.'],
  [
    ValidatePaymentRequestSession({ ...makeUp, makeUpSessionLessonFee: 0 }, 1),
    '수업 2의 수업료를 입력해주세요.',
  ],
  [
    ValidatePaymentRequestSession({ ...makeUp, makeUpSessionLessonFee: 999 }, 1),
    '정확한 수업료를 입력해주세요',
  ],

  [ValidatePaymentRequest(lesson, 1), undefined],
  [ValidatePaymentRequest({}, 0), '첫 수업일을 선택해주세요.'],
  [ValidatePaymentRequest({}, 1), '수업 2의 첫 수업일을 선택해주세요.'],
  [ValidatePaymentRequest({ plan }), '수업 과목을 선택해주세요.'],
  [
    ValidatePaymentRequest({ ...lesson, plan: { ...plan, totalSessionCount: 0 } }, 2),
    '수업 3의 수업 횟수를 입력해주세요.',
  ],
  [
    ValidatePaymentRequest({
      ...lesson,
      plan: { ...plan, totalSessionCount: undefined },
      lessonType: 'demo_class',
    }),
    undefined,
  ],
  [
    ValidatePaymentRequest({ ...lesson, plan: { ...plan, totalSessionCount: 101 } }, 1),
    '정확한 수업 횟수를 입력해주세요',
  ],
])('%j', (result, message) => {
  expect(result).toEqual(
    message ? { isSuccess: false, systemMessage: message } : { isSuccess: true },
  );
});

test('an unknown attendance has an empty label', () => {
  expect(getUnivStateName('scheduled')).toBe('입학 예정자');
  expect(getUnivStateName('unknown')).toBe('');
});
