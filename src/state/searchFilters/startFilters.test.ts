/*
 * Checks the filters that a member's own data gives to a first search, and the naming of stored
 * regions. The request cases compare subjects, because each sample request carries its own name as
 * its subject.
 */
import type { LoginUserRequest } from '@/records/user';

import { requestFilterOfTutor, tutorFilterOfRequests, withRegionNames } from './startFilters';

test('a tutor starts on the own subjects and whole cities', () => {
  const addresses = [
    {
      id: 's',
      name: '서울',
      cities: [{ id: 1, name: '강남구', towns: [{ id: 3, name: '대치동' }] }],
    },
  ];
  // The town in the sample must vanish from the filter, since a tutor starts with whole cities.
  const classInfo = { subjects: [{ id: 'm', name: '수학' }], addresses };
  expect(requestFilterOfTutor({ id: 1, tutors: [{ id: 1, classInfo }] })).toEqual({
    subjects: [{ code: 'm', name: '수학' }],
    addresses: [{ id: 's', name: '서울', cities: [{ id: 1, name: '강남구', towns: [] }] }],
  });
  // The introduction itself must keep its town: the filter is built from copies.
  expect(addresses[0].cities[0].towns).toHaveLength(1);
  expect(requestFilterOfTutor({ id: 1, tutors: [] })).toBeUndefined();
});

/**
 * Id and subject are both the given name, so the subject in the resulting filter tells which
 * request was picked.
 */
const request = (
  name: string,
  createdAt: string | undefined,
  requirementState: LoginUserRequest['requirementState'],
): LoginUserRequest => ({ id: name, createdAt, requirementState, subjects: [{ id: name, name }] });

// An open request wins over a newer closed one, and the date decides among equals. In the last two
// rows the expected request stands second, so taking the first one would fail. A request without a
// date counts as time 0 and sorts last.
test.each([
  [
    'the newest open one',
    'old',
    [request('new', '2024-03-02', 'not_needed'), request('old', '2024-03-01', 'needed')],
  ],
  [
    'the newest of closed ones',
    'new',
    [request('old', '2024-03-01', 'not_needed'), request('new', '2024-03-02', 'not_needed')],
  ],
  [
    'a dated one before one without',
    'dated',
    [request('undated', undefined, 'needed'), request('dated', '2024-03-01', 'thinking')],
  ],
])('a student starts from %s of the requests', (_, expected, requests) => {
  expect(tutorFilterOfRequests(requests)?.subjects).toEqual([{ code: expected, name: expected }]);
});

// Missing regions get the id '' for the state and 0 for the city and town, so the branch still has
// all three levels.
test('a request without a region gives an empty branch, no request no filter', () => {
  expect(tutorFilterOfRequests([request('r', undefined, 'needed')])?.addresses).toEqual([
    { id: '', name: '', cities: [{ id: 0, name: '', towns: [{ id: 0, name: '' }] }] },
  ]);
  expect(tutorFilterOfRequests([])).toBeUndefined();
});

test('stored regions get their names back', () => {
  const states = [
    {
      id: 's',
      name: '서울특별시',
      shortName: '서울',
      cities: [{ id: 1, name: '강남구', towns: [] }],
    },
  ];
  // Town 9 is not in the table: its id must stay, with an empty name.
  const address = {
    state: { id: 's', name: '' },
    city: { id: 1, name: '' },
    town: { id: 9, name: '' },
  };
  expect(withRegionNames({ address }, states).address).toEqual({
    state: { id: 's', name: '서울특별시', shortName: '서울' },
    city: { id: 1, name: '강남구' },
    town: { id: 9, name: '' },
  });
  // Without any stored region the address stays undefined instead of becoming an empty object.
  expect(withRegionNames({}, states).address).toBeUndefined();
});
