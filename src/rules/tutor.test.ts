/*
 * Pins down which answers make a tutor's profile complete, and how videos, subjects, papers and
 * regions are summed up. The completeness tests start from a sample that passes and take away one
 * field at a time, so each field of the sample is shown to be needed. What counts as an answer
 * differs between the validators: `false` fills a required field, yet is nothing written for the
 * check on an empty form.
 */
import type { ClassInfo, LessonTutor, TutorRegion } from '@/records/tutor';

import {
  getAddressCount,
  givesCashReceipts,
  isVerifiedTutor,
  ValidateLessonTutorClassInformation,
  ValidateLessonTutorClassInformationAllEmpty,
  ValidateLessonTutorClassInformationRequired,
  ValidateLessonTutorUserInformation,
  videosStateOf,
  withSubjects,
} from './tutor';

/**
 * The smallest set that passes. `false` and the empty `addresses` are there to show that they
 * count as answers.
 */
const required: ClassInfo = {
  canOfflineClass: false,
  subjects: [{ id: '1', name: '수학', isSpecialized: true }],
  minPayPrice: 20,
  addresses: [],
  subjectDescription: '개념부터',
};

/**
 * Adds the fields that just the whole check asks for. `photos` may be an empty list, but `videos`
 * needs an entry, as the end of its test shows.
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
 * Removes the keys themselves instead of setting them to undefined, a difference that the test of
 * the tutor information relies on.
 */
const without = <Item extends object>(item: Item, ...fields: (keyof Item)[]) =>
  Object.fromEntries(Object.entries(item).filter(([key]) => !fields.includes(key as keyof Item)));

test('the required class information: false and an empty list are answers, 0 is none', () => {
  expect(ValidateLessonTutorClassInformationRequired(required).isSuccess).toBe(true);
  // Runs over the sample's own keys, so a field added to `required` is checked here too and must
  // really be needed.
  for (const field of Object.keys(required) as (keyof ClassInfo)[]) {
    expect(ValidateLessonTutorClassInformationRequired(without(required, field)).isSuccess).toBe(
      false,
    );
  }
  expect(
    ValidateLessonTutorClassInformationRequired({ ...required, minPayPrice: 0 }).isSuccess,
  ).toBe(false);
});

// Regions are asked for just where lessons are held offline: with `canOfflineClass` false, both
// checks pass without `addresses`.
test.each([
  [{ canOfflineClass: false, canOnlineClass: true }, true],
  [{ canOfflineClass: true, canOnlineClass: true }, false],
])('with %j the class information is whole without regions: %s', (methods, isWhole) => {
  const info = { ...without(complete, 'addresses'), ...methods };
  expect(ValidateLessonTutorClassInformationRequired(info).isSuccess).toBe(isWhole);
  expect(ValidateLessonTutorClassInformation(info).isSuccess).toBe(isWhole);
});

test('the whole class information', () => {
  expect(ValidateLessonTutorClassInformation(complete).isSuccess).toBe(true);
  for (const field of Object.keys(complete) as (keyof ClassInfo)[]) {
    expect(ValidateLessonTutorClassInformation(without(complete, field)).isSuccess).toBe(false);
  }
  expect(ValidateLessonTutorClassInformation({ ...complete, videos: [] }).isSuccess).toBe(false);
});

// Here false, 0, an empty text and an empty list all count as nothing written. One photo, one day
// set to true or a text for the schedule is enough to make the form not empty.
test.each<[ClassInfo | undefined, boolean]>([
  [undefined, true],
  [{ canOnlineClass: false, subjects: [], minPayPrice: 0, appeal: '', monSchedule: false }, true],
  [{ photos: [{ id: 1 }] }, false],
  [{ sunSchedule: true }, false],
  [{ extraSchedule: '저녁' }, false],
])('nothing is written in %j: %s', (classInfo, isEmpty) => {
  expect(ValidateLessonTutorClassInformationAllEmpty(classInfo).isSuccess).toBe(isEmpty);
});

// The schools with id -1 and no name pass, as do the empty list and the empty text. `satisfies`
// keeps the exact keys of the sample, so the loop is typed to these fields and not to all of
// `LessonTutor`.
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
  // The key is still there, though its value is undefined, and that passes; in the loop above the
  // key is gone, and that fails.
  expect(ValidateLessonTutorUserInformation({ ...tutor, passNote: undefined }).isSuccess).toBe(
    true,
  );
});

const published = { publishedAt: '2026-01-01', managerName: '김' };
const rejected = { ...published, rejectedAt: '2026-01-02' };
// One state speaks for all the videos, and the one furthest from publication wins: a rejected
// video beats one being checked, that beats a ready one, and `publish` needs all of them
// published. A rejection also outweighs the video's own `publishedAt`. Without videos there is no
// state.
test.each([
  [undefined, undefined],
  [[published], 'publish'],
  [[published, {}], 'ready'],
  [[published, {}, { managerName: '김' }], 'checking'],
  [[{ managerName: '김' }, rejected], 'reject'],
])('the videos %j are together "%s"', (videos, state) => expect(videosStateOf(videos)).toBe(state));

test('a subject that stays keeps its mark, a new one has none', () => {
  const held = [
    { id: '1', name: '수학', isSpecialized: true },
    { id: '2', name: '국어', isSpecialized: true },
  ];
  const chosen = [
    { id: '3', name: '영어' },
    { id: '1', name: '수학' },
  ];
  // The result follows the order of `chosen`. 수학 takes its mark over from `held`, 국어 drops out
  // because it was not chosen again, and 영어 starts with false.
  expect(withSubjects(held, chosen)).toEqual([
    { id: '3', name: '영어', isSpecialized: false },
    { id: '1', name: '수학', isSpecialized: true },
  ]);
});

test('only approved papers count', () => {
  const licence = (state?: string): LessonTutor => ({
    id: 1,
    listAuthDoc: [{ docType: 'BUSINESS_LICENSE', state }],
  });
  expect(givesCashReceipts(licence('approved'))).toBe(true);
  // A paper without a state counts like an approved one; `checking` does not.
  expect(givesCashReceipts(licence())).toBe(true);
  expect(givesCashReceipts(licence('checking'))).toBe(false);
  expect(givesCashReceipts({ id: 1 })).toBe(false);
});

// The last case has an accepted university but no user, so the identity is unproven and the tutor
// is not verified.
test('a tutor is verified by identity and university together', () => {
  const user = { id: 1, isAuth: true };
  expect(isVerifiedTutor({ id: 1, user, univAuthStatus: 'accept' })).toBe(true);
  expect(isVerifiedTutor({ id: 1, user, univAuthStatus: 'reject' })).toBe(false);
  expect(isVerifiedTutor({ id: 1, univAuthStatus: 'accept' })).toBe(false);
});

// A region without cities, whether the list is missing or empty, counts as one address; otherwise
// its cities are counted. The last case is 2 cities + 1 region = 3.
test.each<[TutorRegion['cities'][], number]>([
  [[], 0],
  [[undefined], 1],
  [
    [
      [
        { id: 1, name: '강남구' },
        { id: 15, name: '서초구' },
      ],
      [],
    ],
    3,
  ],
])('the regions %j count as %i', (states, count) => {
  const regions = states.map((cities, id) => ({ id: String(id), name: '', cities }));
  expect(getAddressCount(regions)).toBe(count);
});
