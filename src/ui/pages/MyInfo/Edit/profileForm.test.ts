/*
 * Runs two tables of cases, one over the building of a profile request and one over the check that
 * a request was stored. In the first, a user and some edits must give changes, a refusal or an
 * empty object. In the second, a request is held against the student's record before and after a
 * change.
 */
import type { LoginUser } from '@/records/user';

import { isProfileSaved, profileSave } from './profileForm';

const seoul = { id: 'seoul', name: '서울특별시' };
const address = { state: seoul, city: { id: 1, name: '강남구' }, town: { id: 3, name: '대치동' } };
/**
 * The two users differ in what empty edits yield: the student has an address, so the gender goes
 * out even when nothing changed, while the tutor has none and gets {}.
 */
const student: LoginUser = { id: 1, nickname: '고래밥', gender: 'M', address };
const tutor: LoginUser = { id: 2, nickname: '민지쌤' };

test.each([
  ['a tutor who has changed nothing', tutor, {}, {}],
  ['a gender alone', tutor, { gender: 'F' }, { changes: { gender: 'F' } }],
  ['a student who has changed nothing', student, {}, { changes: { gender: 'M' } }],
  [
    'a town',
    student,
    { address },
    { changes: { gender: 'M', address: { stateId: 'seoul', cityId: 1, townId: 3 } } },
  ],
  [
    'a photo, without the address that shows it here',
    tutor,
    { photo: { fileData: 'a', fileUrl: 'data:a' } },
    { changes: { primaryProfileImage: { fileData: 'a' } } },
  ],
  ['blanks', tutor, { nickname: ' 가   나 ' }, { changes: { nickname: '가 나' } }],
  ['one letter', tutor, { nickname: '  가  ' }, { refusal: '닉네임을 2자 이상 입력해주세요.' }],
  ['no nickname', tutor, { nickname: '' }, { refusal: '사용할 수 없는 닉네임입니다.' }],
  ['a sign', tutor, { nickname: '민지#' }, { refusal: '사용할 수 없는 닉네임입니다.' }],
  [
    'a nickname from before the rules',
    { ...tutor, nickname: '민지#1' },
    { gender: 'F' },
    { changes: { gender: 'F' } },
  ],
] as const)('%s', (_name, user, edits, expected) => {
  // toEqual ignores undefined properties, so the expected objects can omit the fields that
  // profileSave sets to undefined.
  expect(profileSave(user, edits)).toEqual(expected);
});

const changed: LoginUser = {
  ...student,
  nickname: '새우깡',
  address: { ...address, town: { id: 4, name: '도곡동' } },
  primaryProfileImage: { fileUrl: 'new' },
};
test.each([
  ['a new name', { nickname: '새우깡' }, true],
  ['another name', { nickname: '감자깡' }, false],
  ['a new town', { address: { townId: 4 } }, true],
  ['another town', { address: { townId: 3 } }, false],
  ['a new photo', { primaryProfileImage: { fileData: 'a' } }, true],
  ['another gender', { gender: 'F' }, false],
] as const)('%s counts as saved without an answer: %s', (_name, changes, isSaved) => {
  // 'M' matches the gender in changed, so the other rows turn on their own field; the last row
  // overrides it with 'F' and must fail.
  expect(isProfileSaved({ gender: 'M', ...changes }, student, changed)).toBe(isSaved);
});
