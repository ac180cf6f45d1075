/*
 * Pins down the built-in code table: its version, its row counts, its ids and the links between
 * its records. Most tests read the table directly, some through helpers that flatten regions or
 * schools into one list. The counts and sample rows are fixed numbers, so a deliberate change of
 * the data has to be followed here and in the version.
 */
import { createHash } from 'node:crypto';

import { commonCodeVersion, loadCommonCode, searchByName } from '.';
import { DefaultCommonCode as codes } from './DefaultCommonCode';
import { universityGradesAt } from './lists';

const names = (rows: { name: string }[]) => rows.map(({ name }) => name);
const ids = (rows: { id: unknown }[]) => rows.map(({ id }) => id);

// The entrance years follow the clock.
beforeAll(() => jest.useFakeTimers({ now: new Date(2027, 0, 3) }));

test('carries the version of its content, by which devices renew their copy', () => {
  // The version is the first 12 hex digits of a SHA-256 over the table as JSON. After any change
  // of the data the constant must be set to the new value, or this fails.
  const content = createHash('sha256').update(JSON.stringify(codes)).digest('hex').slice(0, 12);
  expect(commonCodeVersion).toBe(content);
});

test('is one record, whose lists stay the same', async () => {
  // toBe asks for the same object. A getter that built its list anew on each read would fail the
  // checks below, also for departments deep inside a university.
  expect(await loadCommonCode()).toBe(codes);
  expect(codes.universities).toBe(codes.universities);
  expect(codes.universities[0].campuses[0].departments).toBe(
    codes.universities[0].campuses[0].departments,
  );
});

test('has the rows that the servers know', () => {
  // Object.entries runs the getters too, so the long lists are counted along with the short ones.
  expect(
    Object.fromEntries(Object.entries(codes).map(([key, rows]) => [key, rows.length])),
  ).toEqual({
    personalities: 12,
    lessonGrades: 16,
    lessonPayPrices: 11,
    lessonBudgetPrices: 12,
    lessonRequestPlaces: 6,
    addresses: 17,
    subjectsByGroup: 26,
    universities: 1916,
    universityGrades: 28,
    highschools: 2389,
    middleschools: 3298,
    passcaseCategories: 5,
    passcaseTypes: 12,
  });
  expect(ids(codes.lessonGrades)).toEqual([15, 14, 13, 12, 11, 10, 9, 8, 7, 6, 5, 4, 3, 2, 17, 1]);
  // The extra first row moves the prices down by one place against lessonPayPrices.
  expect(codes.lessonBudgetPrices.slice(0, 2)).toEqual([
    { id: 999, name: '제한없이 협의가능', orderSeq: 1 },
    { id: 100, name: '100만원', orderSeq: 2 },
  ]);
  expect(codes.lessonPayPrices[10]).toEqual({ id: 20, name: '20만원', orderSeq: 11 });
});

// Months count from 0, so the new year group appears on 1 December: 30 November 2027 still gives
// 27, the next day 28. A clock set to 1970 does not go below 27.
test.each([
  [new Date(2027, 10, 30), '27학번'],
  [new Date(2027, 11, 1), '28학번'],
  [new Date(2028, 0, 31), '28학번'],
  [new Date(0), '27학번'],
])('at %s the entrance years begin with %s', (now, newest) => {
  const years = universityGradesAt(now);
  expect(years[0].name).toBe(newest);
  // The id is the number of the year, except that 00 has the id 100. From 27 down to 00 there are
  // 28 rows.
  expect(years.slice(-2)).toEqual([
    { id: 1, name: '01학번' },
    { id: 100, name: '00학번' },
  ]);
});

// These lists are read while the tests are collected, before beforeAll sets the clock, so nothing
// that depends on the date belongs here.
describe('regions', () => {
  const cities = codes.addresses.flatMap((state) => state.cities);
  const towns = cities.flatMap((city) => city.towns);

  test.each([
    ['서울특별시', 25, 467],
    ['경기도', 44, 746],
    ['인천광역시', 10, 156],
    ['부산광역시', 16, 192],
    ['대구광역시', 9, 212],
  ])('%s has %d cities and %d towns', (name, cityCount, townCount) => {
    const state = codes.addresses.find((one) => one.name === name)!;
    expect(state.cities).toHaveLength(cityCount);
    expect(state.cities.flatMap((city) => city.towns)).toHaveLength(townCount);
  });

  test('have ids that are unique over the whole tree, also where they leave their row', () => {
    // A set drops repeated ids, so equal sizes mean that no id occurs twice, even in different
    // states.
    expect(new Set(ids(cities)).size).toBe(cities.length);
    expect(new Set(ids(towns)).size).toBe(towns.length);
    // Ids cannot be derived from a town's position, as this first town with id 4958 shows.
    expect(cities.find(({ name }) => name === '연수구')!.towns[0].id).toBe(4958);
    expect(names(cities.find(({ name }) => name === '강북구')!.towns)).toEqual([
      '미아동',
      '번동',
      '수유동',
      '우이동',
    ]);
    expect(cities[0].towns[2]).toEqual({ id: 3, name: '대치동', orderSeq: 3 });
  });
});

describe('subject groups', () => {
  test('have the names that pickers leave out, and no mark that does not apply', () => {
    // Checks that these names are present; their order and the other groups are left open.
    expect(names(codes.subjectsByGroup)).toEqual(
      expect.arrayContaining([
        '주요과목',
        '추천 과목',
        '선점 유망',
        '신설 인기',
        '유아 인기',
        '초등 인기',
        '중등 인기',
        '고등 인기',
        '사회인 인기',
      ]),
    );
    // Listing the keys also catches a mark that is present but undefined, which toEqual would
    // overlook.
    expect(Object.keys(codes.subjectsByGroup[0]).sort()).toEqual(['key', 'name', 'subjects']);
    expect(codes.subjectsByGroup[1]).toMatchObject({ userRole: 'tutee', lessonGradeGroupId: 2 });
  });

  test('share the subjects that stand in several of them', () => {
    const [main, recommended] = codes.subjectsByGroup;
    // Both groups must hold the very same object, not an equal copy.
    expect(recommended.subjects[0]).toBe(main.subjects[0]);
    expect(main.subjects[0]).toEqual({ id: '101', name: '국어', orderSeq: 1 });
  });
});

describe('schools', () => {
  // Short names do not follow one rule: 한국외국어대학교 becomes 한국외대. The two null fields must be present
  // as null, since undefined would not match.
  test.each([
    [1, '가톨릭관동대학교', '가톨릭관동대'],
    [39, '한국외국어대학교', '한국외대'],
    [410, '강원대학교 일반대학원', '강원대 대학원'],
    [1728, '한국폴리텍대학', '한국폴리텍대'],
  ])('university %d is %s', (id, name, shortName) => {
    expect(codes.universities.find((university) => university.id === id)).toMatchObject({
      name,
      shortName,
      orderSeq: null,
      campus: null,
    });
  });

  test('have their departments, majors and regions', () => {
    const campuses = codes.universities.flatMap((university) => university.campuses);
    const departments = campuses.flatMap((campus) => campus.departments);
    expect(campuses).toHaveLength(2010);
    // Counts distinct ids, whereas the next check counts entries.
    expect(new Set(ids(departments)).size).toBe(13943);
    // A department may lack a major, so code that reads major.name has to allow for that.
    expect(departments.filter(({ major }) => !major)).toHaveLength(76);
    expect(departments[8]).toEqual({
      id: 9,
      name: '국어교육과',
      isEducationRelated: true,
      major: { id: 38, name: expect.any(String) },
    });
    expect(campuses.every(({ state }) => state.shortName)).toBe(true);
    expect([...codes.highschools, ...codes.middleschools].every((school) => school.address)).toBe(
      true,
    );
    // The address holds whole region records and not just ids, down to the town.
    expect(codes.highschools[0].address).toMatchObject({
      state: { shortName: '제주' },
      city: { name: '서귀포시' },
      town: { name: '대정읍' },
    });
  });
});

// The part may stand anywhere in the name, as '고등' does in '서울고등학교'. An empty search keeps all
// rows in their order.
test('finds rows by a part of their name, whatever its case', () => {
  const schools = [{ name: 'KIS High School' }, { name: '서울고등학교' }];
  expect(searchByName(schools, 'kis h')).toEqual([schools[0]]);
  expect(searchByName(schools, '고등')).toEqual([schools[1]]);
  expect(searchByName(schools, '')).toEqual(schools);
});
