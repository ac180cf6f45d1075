/*
 * Builds the table of codes that the app offers for choice. Short lists are written out here and
 * numbered while the module loads; long ones stand behind getters that call the readers in lists.
 * The version tested in codes.test.ts is a hash of the whole table as JSON, so changed values, row
 * order and even property order all alter it.
 */
import type { CommonCode, LessonBudgetPrice, LessonGrade, LessonPayPrice } from '@/records/codes';

import {
  readHighschools,
  readMiddleschools,
  readPasscaseCategories,
  readPasscaseTypes,
  readStates,
  readSubjectGroups,
  readUniversities,
  readUniversityGrades,
} from './lists';

/**
 * Numbers the rows from 1 by their position, so inserting a row shifts all that follow. The rows
 * are copied, and the originals stay without a number.
 */
const ordered = <T extends object>(rows: T[]) =>
  rows.map((row, i) => ({ ...row, orderSeq: i + 1 }));

/**
 * One array shared by the four grades from 고1 to N수생; a change made to it at run time would show
 * in all of them.
 */
const tracks = ordered([
  { id: 1, name: '문과' },
  { id: 2, name: '이과' },
  { id: 3, name: '특성화' },
  { id: 4, name: '예체능' },
]);

/**
 * The grades are listed from youngest to oldest while orderSeq falls from 16 to 1, so it is passed
 * in and not counted by ordered(). Ids follow no such order: 대학생 has id 17 and orderSeq 2.
 */
const grade = (
  id: number,
  name: string,
  orderSeq: number,
  { onlyParent = false, departments = [] as LessonGrade['departments'] } = {},
): LessonGrade => ({ onlyParent, departments, id, name, orderSeq });

/**
 * The id is itself the amount in units of 10,000 won: 45 gives '45만원'.
 */
const price = (id: number): Omit<LessonPayPrice, 'orderSeq'> => ({ id, name: `${id}만원` });
/**
 * Serves two lists. 100만원 has orderSeq 1 among the pay prices but 2 among the budget prices, where
 * the negotiable entry comes first.
 */
const prices = [100, 80, 70, 60, 50, 45, 40, 35, 30, 25, 20].map(price);

/** The code table that is built into the app. The long lists are read when first asked for. */
export const DefaultCommonCode: CommonCode = {
  personalities: ordered([
    { id: '067f7c32-37d1-e411-9018-cafe0600b00b', name: '지적인' },
    { id: '077f7c32-37d1-e411-9018-cafe0600b00b', name: '차분한' },
    { id: '087f7c32-37d1-e411-9018-cafe0600b00b', name: '유머있는' },
    { id: '3239113a-37d1-e411-9018-cafe0600b00b', name: '낙천적인' },
    { id: '3339113a-37d1-e411-9018-cafe0600b00b', name: '내향적인' },
    { id: '3439113a-37d1-e411-9018-cafe0600b00b', name: '외향적인' },
    { id: '98c61a42-37d1-e411-9018-cafe0600b00b', name: '감성적인' },
    { id: '99c61a42-37d1-e411-9018-cafe0600b00b', name: '상냥한' },
    { id: '9ac61a42-37d1-e411-9018-cafe0600b00b', name: '귀여운' },
    { id: '8021154b-37d1-e411-9018-cafe0600b00b', name: '열정적인' },
    { id: '8121154b-37d1-e411-9018-cafe0600b00b', name: '듬직한' },
    { id: '8221154b-37d1-e411-9018-cafe0600b00b', name: '개성있는' },
  ]),
  lessonGrades: [
    grade(15, '영/유아', 16, { onlyParent: true }),
    grade(14, '초1', 15, { onlyParent: true }),
    grade(13, '초2', 14, { onlyParent: true }),
    grade(12, '초3', 13, { onlyParent: true }),
    grade(11, '초4', 12, { onlyParent: true }),
    grade(10, '초5', 11, { onlyParent: true }),
    grade(9, '초6', 10),
    grade(8, '중1', 9),
    grade(7, '중2', 8),
    grade(6, '중3', 7),
    grade(5, '고1', 6, { departments: tracks }),
    grade(4, '고2', 5, { departments: tracks }),
    grade(3, '고3', 4, { departments: tracks }),
    grade(2, 'N수생', 3, { departments: tracks }),
    grade(17, '대학생', 2),
    grade(1, '사회인', 1),
  ],
  lessonPayPrices: ordered(prices),
  lessonBudgetPrices: ordered<Omit<LessonBudgetPrice, 'orderSeq'>>([
    { id: 999, name: '제한없이 협의가능' },
    ...prices,
  ]),
  lessonRequestPlaces: ordered([
    { id: 'a3ed8c48-1612-438c-9fa3-c08717febcb5', name: '어떤 곳이든 상관없음' },
    { id: '1fea3cfa-4fe4-4971-bd39-57ff2b86bf90', name: '학생/학부모님의 집' },
    { id: 'a7d8c26e-4cbf-49ef-ae0e-2c15d45ad0fb', name: '선생님 집' },
    { id: 'e9b537d4-a737-4211-94d5-68d41dd8c1b6', name: '카페' },
    { id: 'ca755db3-3866-477a-a490-c52de064d121', name: '스터디룸' },
    { id: 'f2e467f0-c1db-402d-976f-49cfb8f24a8f', name: '기타 공간' },
  ]),
  // This and the following getters are enumerable, so spreading the table or turning it into JSON
  // reads every long list at once. They have no setters, so a list cannot be replaced by
  // assignment.
  get addresses() {
    return readStates();
  },
  get subjectsByGroup() {
    return readSubjectGroups();
  },
  get universities() {
    return readUniversities();
  },
  get universityGrades() {
    return readUniversityGrades();
  },
  get highschools() {
    return readHighschools();
  },
  get middleschools() {
    return readMiddleschools();
  },
  get passcaseCategories() {
    return readPasscaseCategories();
  },
  get passcaseTypes() {
    return readPasscaseTypes();
  },
};
