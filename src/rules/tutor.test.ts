import type { ClassInfo, LessonTutor } from '@/records/tutor';

import {
  ValidateLessonTutorClassInformation,
  ValidateLessonTutorClassInformationAllEmpty,
  ValidateLessonTutorClassInformationRequired,
  ValidateLessonTutorUserInformation,
} from './tutor';

const required: ClassInfo = {
  canOfflineClass: false,
  subjects: [{ id: '1', name: '수학', isSpecialized: true }],
  minPayPrice: 20,
  addresses: [],
  subjectDescription: '개념부터',
};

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

const without = <Item extends object>(item: Item, ...fields: (keyof Item)[]) =>
  Object.fromEntries(Object.entries(item).filter(([key]) => !fields.includes(key as keyof Item)));

test('the required class information: false and an empty list are answers, 0 is none', () => {
  expect(ValidateLessonTutorClassInformationRequired(required).isSuccess).toBe(true);
  for (const field of Object.keys(required) as (keyof ClassInfo)[]) {
    expect(ValidateLessonTutorClassInformationRequired(without(required, field)).isSuccess).toBe(
      false,
    );
  }
  expect(
    ValidateLessonTutorClassInformationRequired({ ...required, minPayPrice: 0 }).isSuccess,
  ).toBe(false);
});

test('the whole class information', () => {
  expect(ValidateLessonTutorClassInformation(complete).isSuccess).toBe(true);
  for (const field of Object.keys(complete) as (keyof ClassInfo)[]) {
    expect(ValidateLessonTutorClassInformation(without(complete, field)).isSuccess).toBe(false);
  }
  expect(ValidateLessonTutorClassInformation({ ...complete, videos: [] }).isSuccess).toBe(false);
});

test.each<[ClassInfo | undefined, boolean]>([
  [undefined, true],
  [{ canOnlineClass: false, subjects: [], minPayPrice: 0, appeal: '', monSchedule: false }, true],
  [{ photos: [{ id: 1 }] }, false],
  [{ sunSchedule: true }, false],
  [{ extraSchedule: '저녁' }, false],
])('nothing is written in %j: %s', (classInfo, isEmpty) => {
  expect(ValidateLessonTutorClassInformationAllEmpty(classInfo).isSuccess).toBe(isEmpty);
});

test('the tutor information: an empty answer counts, a missing one does not', () => {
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
  expect(ValidateLessonTutorUserInformation({ ...tutor, passNote: undefined }).isSuccess).toBe(
    true,
  );
});
