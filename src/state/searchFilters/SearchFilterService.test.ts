/*
 * Saves filters through `SearchFilterService` and reads them back, to pin down which members
 * survive the round trip and in what form. The first import puts an in-memory IndexedDB into the
 * globals, ahead of the modules that load after it. One set of code tables supplies the chosen
 * rows and the names expected on reading. No hook empties the database between tests, so they rely
 * on each save replacing the record before it.
 */
import 'fake-indexeddb/auto';
import type { LessonRequestSearchFilter, LessonTutorSearchFilter } from '@/records/searchFilters';
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';

import { createCodeTables } from '../codes/codeTables';
import { SearchFilterService } from './SearchFilterService';

const codes = createCodeTables(DefaultCommonCode);
const seoul = codes.states[0];
/**
 * The rows come from the real tables, so the expected names below hold only while those tables
 * keep these ids and positions.
 */
const university = codes.universities.find(({ id }) => id === 127)!;
const [major] = codes.listFormUniversityMajors;
const highschool = codes.highschools[3];

const addresses = [
  { id: seoul.id, name: '서울특별시', shortName: '서울', orderSeq: 1, cities: [seoul.cities[2]] },
];

describe('the tutor filter', () => {
  const filter: LessonTutorSearchFilter = {
    keyword: '별이',
    gender: 'F',
    payPrice: 45,
    age: { min: 20 },
    subjects: [
      { code: '101', name: '옛 이름' },
      { code: 'gone', name: '없는 과목' },
    ],
    specializedSubject: { code: '101', name: '옛 이름' },
    lessonMethod: { name: '전체' },
    addresses,
    university: { ...university, campus: university.campuses[0] },
    universityMajor: major,
    universityGrades: [{ code: 24, name: '' }],
    highschool,
    onlyGraduated: false,
  };

  // Codes are what counts, not the saved names: '101' goes in as '옛 이름' and comes back as '국어'.
  // 'gone' has no row, so it stays chosen with an empty name. `lessonMethod` has no code and is
  // missing afterwards, while `onlyGraduated: false` is a value and stays.
  test('comes back without its keyword, with the rows of the code tables', async () => {
    await SearchFilterService.saveLessonSearchFilter(7, filter);
    // The second save must replace the first record rather than add another or fail.
    await SearchFilterService.saveLessonSearchFilter(7, filter);
    // Saved under the number 7 and asked for with the text '7': ids are stored as text, so both
    // mean the same member.
    const restored = await SearchFilterService.getLessonSearchFilter('7', codes);

    expect(restored).toEqual({
      gender: 'F',
      payPrice: 45,
      age: { min: 20 },
      subjects: [
        { code: '101', name: '국어', selected: true },
        { code: 'gone', name: '', selected: true },
      ],
      specializedSubject: { code: '101', name: '국어', selected: true },
      addresses,
      university: { ...university, campus: university.campuses[0] },
      universityMajor: major,
      universityGrades: [{ code: 24, name: '24학번', selected: true }],
      highschool,
      onlyGraduated: false,
    });
  });

  test('belongs to its member and ends with the logout', async () => {
    await SearchFilterService.saveLessonSearchFilter(7, filter);
    expect(await SearchFilterService.getLessonSearchFilter(8, codes)).toBeUndefined();
    // Without code tables the answer is undefined even for the member who saved.
    expect(await SearchFilterService.getLessonSearchFilter(7)).toBeUndefined();

    // The delete takes no member id; it empties the file whoever saved last.
    await SearchFilterService.deleteLessonSearchFilter();
    expect(await SearchFilterService.getLessonSearchFilter(7, codes)).toBeUndefined();
  });
});

describe('the request filter', () => {
  // `restored` lists only what differs from the defaults in the expectation below. An empty filter
  // therefore comes back as those defaults, not as an empty object.
  test.each<[string, LessonRequestSearchFilter, object]>([
    ['an empty filter', {}, {}],
    [
      'every field',
      {
        keyword: '수학',
        budgetPrice: 999,
        requirementState: { code: 'needed', name: '과외급함' },
        lessonGrades: [{ code: 17, name: '' }],
        places: [{ code: codes.lessonRequestPlaces[3].id, name: '' }],
        searchOrder: { code: 'order_accessed', name: '' },
        temperatureChat: { code: 'over365', name: '' },
        addresses,
        gridView: false,
      },
      {
        keyword: '수학',
        budgetPrice: 999,
        requirementState: { code: 'needed', name: '' },
        lessonGrades: [{ code: 17, name: '대학생', selected: true }],
        places: [{ code: codes.lessonRequestPlaces[3].id, name: '카페', selected: true }],
        searchOrder: { code: 'order_accessed', name: '' },
        temperatureChat: { code: 'over365', name: '' },
        addresses,
        gridView: false,
      },
    ],
  ])('comes back from %s', async (_, filter, restored) => {
    await SearchFilterService.saveRequestSearchFilter(7, filter);
    // `restored` is spread last so that its members win: 'order_accessed' takes the place of
    // 'order_created', while `subjects`, which no row sets, stays an empty list.
    expect(await SearchFilterService.getRequestSearchFilter(7, codes)).toEqual({
      requirementState: { code: '', name: '' },
      searchOrder: { code: 'order_created', name: '' },
      lessonGrades: [],
      subjects: [],
      places: [],
      addresses: [],
      ...restored,
    });
  });
});

describe('the safe-place filter', () => {
  // The region expected back when a filter was saved without an address. A saved address with only
  // a town does not get it, and the empty `businessType` list does not come back.
  const gangnam = {
    state: { id: seoul.id, name: '서울특별시', shortName: '서울' },
    city: { id: 1, name: '강남구' },
  };

  test.each([
    ['no region', { businessType: [] }, { address: gangnam }],
    [
      'only a town',
      { address: { town: { id: 3, name: '대치동' } } },
      { address: { town: { id: 3, name: '' } } },
    ],
    [
      'whole days',
      { businessHour: { isOpen24Hours: true }, amenities: [{ code: '4', name: '주차' }] },
      {
        address: gangnam,
        businessHour: { isOpen24Hours: true },
        amenities: [{ code: '4', name: '' }],
      },
    ],
  ])('comes back from %s', async (_, filter, restored) => {
    // The rows all save for member 7, so leftovers of an earlier row would show up here: `toEqual`
    // refuses extra members.
    await SearchFilterService.savePlaceSearchFilter(7, filter);
    expect(await SearchFilterService.getPlaceSearchFilter(7)).toEqual(restored);
  });

  test('keeps the map centre of the last member', async () => {
    await SearchFilterService.savePlaceCoordinates(7, { avgX: '127.02', avgY: '37.5' });
    await SearchFilterService.savePlaceCoordinates(8, { avgX: '126.9', avgY: '37.4' });
    // The save for member 8 has removed the centre of member 7, since the file holds one record.
    expect(await SearchFilterService.getPlaceCoordinates(7)).toBeUndefined();
    // Only `avgX` is compared, because the stored record carries other members too, such as its
    // `userId`.
    expect(await SearchFilterService.getPlaceCoordinates(8)).toMatchObject({ avgX: '126.9' });
  });
});
