/*
 * Checks the texts of the tutor filter in both places that show them: the chips, read through the
 * jotai store, and the rows of the filter page, computed straight from a filter. In the tables
 * that cover both, the optional last text is the row's, and leaving it out means that chip and row
 * say the same. The last test covers the bubbles under the university row.
 */
import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import { LessonTutorSearchFilterData } from '@/state/atoms/searchFilters';
import { store } from '@/state/store';

import { getTutorFilterIndexValues, LessonTutorSearchFilterValue } from './criteria';
import { universityBubbles } from './universityTexts';

/**
 * Goes through the store so that the derived atom itself is tested. The cases share that store, so
 * each sets its own filter before it reads.
 */
function chipTexts(filter: LessonTutorSearchFilter) {
  store.set(LessonTutorSearchFilterData, filter);
  return store.get(LessonTutorSearchFilterValue);
}

const subjects = ['국어', '영어', '수학'].map((name, i) => ({ code: String(i), name }));
/**
 * Called without names it stands for the whole state: cities is empty, and the text becomes '서울
 * 전체'.
 */
const seoul = (...names: string[]) => ({
  id: 's',
  name: '서울특별시',
  shortName: '서울',
  cities: names.map((name, id) => ({ id, name })),
});
const gyeonggi = { id: 'g', name: '경기도', shortName: '경기', cities: [] };
const university = { id: 1, name: '한국대학교', campus: { id: 2, name: '본교' } };

// The expected order is that of the keys in tutorCriteria, so moving a criterion there changes
// both lists. An empty row says '전체', except for the regions with their title and the university
// and the two schools with nothing.
test('an empty filter names its chips, and says on its page that all is well', () => {
  expect(Object.values(chipTexts({}))).toEqual(
    '성별 수업료 나이 과목 과외방식 지역 대학정보 학번 고등학교 중학교'.split(' '),
  );
  expect(Object.values(getTutorFilterIndexValues({}))).toEqual([
    ...Array(5).fill('전체'),
    '지역',
    '',
    '전체',
    '',
    '',
  ]);
});

// Chip and row part ways only where ageText has no text, as for { min: 0 }: the chip falls back to
// its title and the row to '전체'. { min: 0, max: -1 } has '전체' as a text of its own, so both show
// it.
test.each<[LessonTutorSearchFilter['age'], string, string?]>([
  [{ min: 20, max: 20 }, '만 20세'],
  [{ min: 20, max: 30 }, '만 20세 ~ 만 30세'],
  [{ min: 20, max: -1 }, '20세 이상'],
  [{ min: 20 }, '20세 이상'],
  [{ min: 51, max: -1 }, '51세 이상'],
  [{ max: 30 }, '30세 이하'],
  [{ min: 0, max: -1 }, '전체'],
  [{ max: -1 }, '전체'],
  [{ min: 0 }, '나이', '전체'],
  [{}, '나이', '전체'],
])('the age %j reads %s', (age, chip, row = chip) => {
  expect(chipTexts({ age }).age).toBe(chip);
  expect(getTutorFilterIndexValues({ age }).age).toBe(row);
});

// Looks for the text among all chips and rows, not under a certain criterion. Two cities and one
// whole state make three names, hence '강남구 외 2', and the row puts the state in front.
test.each<[LessonTutorSearchFilter, string, string?]>([
  [{ subjects }, '국어 외 2'],
  [{ subjects: subjects.slice(0, 1) }, '국어'],
  [{ subjects, specializedSubject: subjects[1] }, '영어 전문'],
  [{ payPrice: 30 }, '30만원 이하'],
  [{ gender: 'F' }, '여자'],
  // What the device kept has no names.
  [{ lessonMethod: { code: 'online', name: '' } }, '화상과외'],
  [{ lessonMethod: { code: 'offline', name: '' } }, '대면과외'],
  [{ addresses: [seoul('강남구', '서초구'), gyeonggi] }, '강남구 외 2', '서울 강남구 외 2'],
  [{ addresses: [seoul()] }, '서울 전체'],
  [{ addresses: [{ id: '', name: '', cities: [{ id: 0, name: '' }] }] }, '지역'],
  [{ universityGrades: [{ code: 23, name: '23학번' }] }, '23학번'],
])('%j reads %s', (filter, chip, row = chip) => {
  expect(Object.values(chipTexts(filter))).toContain(chip);
  expect(Object.values(getTutorFilterIndexValues(filter))).toContain(row);
});

// These cases pin the order of the checks in universityText: a flag hides the university, and
// onlyGraduated goes before the other flags. A lone passcase part keeps the separating space,
// hence '수시 ' and ' 논술'.
test.each<[LessonTutorSearchFilter, string]>([
  [{ university }, '한국대학교본교'],
  [{ university: { id: 1, name: '한국대학교' } }, '한국대학교'],
  [{ universityMajor: { id: 1, name: '의학' } }, '의학'],
  [{ passcaseCategory: { id: 1, name: '수시' } }, '수시 '],
  [{ passcaseType: { id: 1, name: '논술' } }, ' 논술'],
  [{ university, onlyEducationRelated: true }, '교대,사범대'],
  [{ onlyEducationRelated: true, onlyMedicalSchool: true }, '의대'],
  [{ university, onlyMedicalSchool: true, onlyGraduated: true }, '대학정보'],
])('the university chip for %j reads "%s"', (filter, value) => {
  expect(chipTexts(filter).university).toBe(value);
});

test('the bubbles of the university filter say what they take away', () => {
  const named = (id: number, name: string) => ({ id, name });
  const filter = {
    university,
    universityMajor: named(3, '수학'),
    passcaseCategory: named(4, '수시'),
    passcaseType: named(5, '논술'),
    onlyGraduated: true,
  };
  // Lays the changes over the full filter, so passing undefined takes a member away.
  const texts = (changes: LessonTutorSearchFilter) =>
    universityBubbles({ ...filter, ...changes }).map(({ name }) => name);
  expect(universityBubbles(filter)).toEqual([
    { name: '한국대 본교', members: ['university'] },
    { name: '수학', members: ['universityMajor'] },
    { name: '수시 > 논술', members: ['passcaseCategory', 'passcaseType'] },
    { name: '대학졸업 완료', members: ['onlyGraduated'] },
  ]);
  // The major has no bubble beside onlyMedicalSchool, although it is still in the filter, and the
  // missing type reads '전체'.
  expect(texts({ onlyMedicalSchool: true, passcaseType: undefined })).toEqual([
    '한국대 본교',
    '수시 > 전체',
    '대학졸업 완료',
    '의대',
  ]);
});
