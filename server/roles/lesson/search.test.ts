/*
 * Checks the tutor, request and place searches against running servers filled with the scenario
 * data. Each table row is a filter with the ids it must find, asked through the same routes that
 * clients use. The servers are opened once and shared by all tests, after a few changes that give
 * some filters something to find. Tutor and request rows compare sorted ids and so check who is
 * found, while the place rows and the test of dates check the order as well.
 */
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';
import { SEOUL } from '../../scenarios/build';
import { openServers } from '../../testing';

type Filter = Record<string, string | string[]>;
const [minji, doyun, haeun, taeo] = ['101', '102', '103', '104'];
const middleschoolId = String(DefaultCommonCode.middleschools[0].id);
const MEDICINE = '2902';
/**
 * Ages are counted from the current year, so the age filters are built from birth years; fixed
 * ages would stop matching when the year changes.
 */
const year = new Date().getFullYear();

let servers: Awaited<ReturnType<typeof openServers>>;
beforeAll(async () => {
  servers = await openServers();
  // Gives haeun a department that the onlyMedicalSchool row can find.
  await servers.ask('POST user /api/user/authentication/university/first', {
    query: { userId: haeun, departmentId: MEDICINE },
  });
  const tutor = { id: doyun, user: { id: doyun }, middleschoolId };
  await servers.ask('PATCH lesson /api/lesson/tutor', { body: { tutor } });
  // The empty list of cities stands for the whole state. It lets the row for city 13 check that
  // haeun is found through the state, without having named the city.
  const wholeState = [{ id: SEOUL, name: '서울특별시', cities: [] }];
  await servers.ask('PATCH lesson /api/lesson/tutor', {
    body: { tutor: { id: haeun, user: { id: haeun }, classInfo: { addresses: wholeState } } },
  });
});
afterAll(() => servers.close());

const search = async (path: string, query: Filter) => {
  const { list } = await servers.ask(`GET lesson /api/lesson/${path}`, { query });
  return list.map(({ id }: { id: string | number }) => id);
};

/** Scenarios may bring more people than these tests know. */
const known = [minji, doyun, haeun, taeo, '2011', '2021', '3011', '3012', '3021'];
/**
 * The filter is spread last, so a row may ask for another page. Sorting the ids takes the search
 * order out of the comparison.
 */
const searchKnown = async (path: string, filter: Filter) => {
  const found = await search(path, { page: '1', ...filter });
  return found.filter((id: string) => known.includes(id)).sort();
};

// Some rows belong together. Subjects 201 and 301 find tutors with either one, but nobody once
// onlyAllSubject wants both. A maxAge of -1 means no upper limit, so minAge of year - 1995 finds
// those born in 1995 or before, and maxAge of year - 2003 those born in 2003 or later.
test.each<[Filter, string[]]>([
  [{}, [minji, doyun, haeun, taeo]],
  [{ keyword: '' }, [minji, doyun, haeun, taeo]],
  [{ keyword: '연세' }, [doyun]],
  [{ gender: 'F' }, [minji, haeun]],
  [{ payPrice: '40' }, [doyun, haeun]],
  [{ subjectIds: ['201', '301'] }, [minji, doyun]],
  [{ subjectIds: ['201', '301'], onlyAllSubject: 'true' }, []],
  [{ subjectIds: ['201', '208'], onlyAllSubject: 'true' }, [minji]],
  [{ specializedSubjectId: '207' }, []],
  [{ specializedSubjectId: '208' }, [minji]],
  [{ lessonMethod: 'online' }, [minji, haeun, taeo]],
  [{ lessonMethod: 'offline' }, [minji, doyun, taeo]],
  [{ stateIds: [SEOUL] }, [minji, doyun, haeun, taeo]],
  [{ cityIds: ['13'] }, [doyun, haeun]],
  [{ campusId: '150' }, [minji]],
  [{ univMajorId: '16' }, [taeo]],
  [{ onlyEducation: 'true' }, [minji]],
  [{ onlyMedicalSchool: 'true' }, [haeun]],
  [{ onlyGraduated: 'true' }, [doyun]],
  [{ onlyCashReceipt: 'true' }, [minji]],
  [{ onlyFreeDemoClass: 'true' }, [minji, haeun]],
  [{ passCategoryIds: ['1'] }, [minji]],
  [{ passTypeIds: ['1'] }, []],
  [{ univGradeIds: ['19', '25'] }, [doyun, haeun]],
  [{ highschoolId: '13486' }, [doyun]],
  [{ middleschoolId }, [doyun]],
  [{ minAge: String(year - 1995), maxAge: '-1' }, [taeo]],
  [{ minAge: '0', maxAge: String(year - 2003) }, [minji, haeun]],
])('tutors by %j', async (filter, found) => {
  // The viewer '201' stands before the filter, so a row could search as somebody else.
  expect(await searchKnown('tutor', { userId: '201', ...filter })).toEqual(found);
});

// A budget is a lower limit here: 50 leaves three requests and 999 one. The two rows with city 18
// show that regions add up: the city alone finds one request, and naming town 3 beside it widens
// the result to all five instead of narrowing it.
test.each<[Filter, string[]]>([
  [{}, ['2011', '2021', '3011', '3012', '3021']],
  [{ keyword: '미적분' }, ['2011']],
  [{ gender: 'M' }, ['2011', '3011']],
  [{ budgetPrice: '50' }, ['2011', '2021', '3011']],
  [{ budgetPrice: '999' }, ['2021']],
  [{ lessonGradeIds: ['7', '12'] }, ['3011', '3012']],
  [{ stateIds: ['elsewhere'] }, []],
  [{ cityIds: ['18'] }, ['2021']],
  [{ cityIds: ['18'], townIds: ['3'] }, ['2011', '2021', '3011', '3012', '3021']],
  [{ subjectIds: ['208', '302'] }, ['2011', '3012']],
  [{ requirementState: 'thinking' }, ['2021', '3012']],
  [{ lessonMethod: 'online' }, ['2011', '2021']],
  [{ lessonMethod: 'offline' }, ['2011', '3011', '3012', '3021']],
  [{ placeIds: [DefaultCommonCode.lessonRequestPlaces[4].id] }, ['2011']],
  [{ authChild: 'true' }, ['3011', '3012']],
  [{ authSchool: 'true' }, ['2011']],
  [{ temperatureChat: 'over365' }, ['2011', '3011', '3012', '3021']],
  [{ temperatureLesson: 'over365' }, ['2011', '3011', '3012', '3021']],
])('requests by %j', async (filter, found) => {
  expect(await searchKnown('request', { userId: minji, ...filter })).toEqual(found);
});

test('requests stand in the order of their dates, or of their owners’ last visits', async () => {
  // The visit renews the accessedAt of member 202, which has to put their request 2021 first in
  // the second search.
  await servers.ask('GET user /api/user/access', { query: { userId: '202' } });
  // Only the first id is compared, since this search is not narrowed to the known requests.
  // 'order_created' has no branch of its own and gets the default order by updatedAt.
  expect((await search('request', { searchOrder: 'order_created' }))[0]).toBe('3021');
  expect((await search('request', { searchOrder: 'order_accessed' }))[0]).toBe('2021');
});

// The order of the ids counts here: by name the places stand as 1, 3, 2, and by cost as 2, 1, 3.
test.each<[Filter, number[]]>([
  [{}, [1, 3, 2]],
  [{ searchOrder: 'order_cost' }, [2, 1, 3]],
  [{ types: ['cafe', 'gathering'] }, [3, 2]],
  [{ businessDay: ['sat', 'sun'] }, [1, 3]],
  [{ isOpen24hour: 'true' }, [1]],
  [{ openHour: '9', closeHour: '22' }, [1, 3]],
  [{ amenityIds: ['1', '4'] }, [2]],
  [{ stateId: SEOUL, cityId: '1', townId: '4' }, [3]],
  [{ keyword: '대치 책갈피' }, [2]],
  // The region is the one that was searched before the map was moved.
  [{ xLeft: '127.05', xRight: '127.06', yTop: '37.5', yBottom: '37.4', cityId: '18' }, [1]],
])('places by %j', async (filter, found) => {
  const ids: number[] = await search('place', { page: '1', ...filter });
  // Further places are ignored by their id, and filtering keeps the order of the three that are
  // compared.
  expect(ids.filter((id) => id <= 3)).toEqual(found);
});
