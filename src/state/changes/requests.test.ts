/*
 * Checks how a change to a member's requests reaches three places: the member's own list, the
 * records by id, and the calls to action. `hold` sets the list and the calls, a change function
 * runs, and `ids` and `calls` read back what the atoms then hold. The atoms live in one shared
 * store, so each test relies on the reset that runs before it.
 */
import type { LessonRequest, RequestRequirementState } from '@/records/request';
import { MyLessonRequestListState } from '@/state/atoms/lessons';
import { CTAState } from '@/state/atoms/session';
import { requests } from '@/state/records';
import { ResetSessionAtoms } from '@/state/sharedAtom';
import { store } from '@/state/store';

import {
  allRequestStatesChanged,
  requestAdded,
  requestLifted,
  requestModified,
  requestStateChanged,
} from './requests';

const REGISTER = 'lesson_request_not_registered';
const AUTHENTICATE = 'user_auth_self_not_completed';

const request = (id: string, requirementState: RequestRequirementState = 'thinking') =>
  ({ id, requirementState }) as LessonRequest;
const hold = (rows: LessonRequest[] | undefined, ...calls: string[]) => {
  store.set(MyLessonRequestListState, rows);
  store.set(
    CTAState,
    calls.map((name) => ({ name })),
  );
};
/**
 * Undefined for a list that was never loaded, [] for a loaded one without rows; a test below
 * depends on the difference.
 */
const ids = () => store.get(MyLessonRequestListState)?.map(({ id }) => id);
const calls = () => store.get(CTAState)?.map(({ name }) => name);

beforeEach(() => store.set(ResetSessionAtoms));

test('a new request comes first and ends the invitation to post one', () => {
  hold([request('1')], REGISTER, 'x', REGISTER);
  requestAdded(request('2'), true);
  expect(ids()).toEqual(['2', '1']);
  expect(calls()).toEqual(['x']);
});

test('an unverified member is asked once to verify, however many requests follow', () => {
  requestAdded(request('1'), false);
  requestAdded(request('2'), false);
  expect(calls()).toEqual([AUTHENTICATE]);
});

test('a list that was never loaded does not become a list of one', () => {
  requestAdded(request('1'), true);
  requestModified({ ...request('1'), title: '새 제목' });
  requestLifted(request('1'));
  expect(ids()).toBeUndefined();
  // The records take the request even where the list stays unloaded, so the new title is found
  // there.
  expect(requests.get('1')?.title).toBe('새 제목');
});

test('a changed request keeps its place and its reviews, also when the ids differ in type', () => {
  hold([request('1'), { ...request('2'), reviews: [{ id: '7' }] }]);
  // The number 2 must match the held '2', and the undefined `reviews` must not wipe the held ones:
  // requestModified takes that key off before it puts the request.
  requestModified({ ...request('2'), id: 2, title: '새 제목', reviews: undefined });
  expect(store.get(MyLessonRequestListState)?.[1]).toMatchObject({
    title: '새 제목',
    reviews: [{ id: '7' }],
  });
});

// Only the first case has exactly one open row that is also request 1. In the third and fourth the
// single open row is request 2, and an unloaded list counts as having no open rows.
test.each<[string, LessonRequest[] | undefined, boolean]>([
  ['the only open one', [request('1'), request('2', 'not_needed')], true],
  ['one of two', [request('1'), request('2')], false],
  ['one that the list does not hold', [request('2')], false],
  ['one that was closed before', [request('1', 'not_needed'), request('2')], false],
  ['one of a list that is not loaded', undefined, false],
])('closing %s', (_, rows, isInvited) => {
  hold(rows, 'x');
  requestStateChanged('1', 'not_needed');
  expect(calls()).toEqual(isInvited ? [REGISTER, 'x'] : ['x']);
  const closed = store.get(MyLessonRequestListState)?.find(({ id }) => id === '1');
  // Passes as well where the list has no row '1', since `closed` is undefined then.
  expect(closed?.requirementState).not.toBe('thinking');
});

test('reopening takes the state of the server and ends every invitation', () => {
  hold([request('1', 'not_needed')], REGISTER, REGISTER);
  requestStateChanged('1', 'needed');
  expect(store.get(MyLessonRequestListState)).toMatchObject([request('1', 'needed')]);
  expect(calls()).toEqual([]);
});

test('a lifted request comes first, the others keep their order', () => {
  hold([request('1'), request('2'), request('3')]);
  requestLifted(request('3'));
  expect(ids()).toEqual(['3', '1', '2']);
});

test('the answer whether a tutor is wanted holds for all requests', () => {
  hold([request('1', 'not_needed'), request('2')], REGISTER);
  allRequestStatesChanged('needed');
  expect(store.get(MyLessonRequestListState)).toMatchObject([
    request('1', 'needed'),
    request('2', 'needed'),
  ]);
  expect(calls()).toEqual([]);
});
