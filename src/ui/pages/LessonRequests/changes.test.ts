/*
 * Checks the list functions of changes on plain objects, without reading or writing the store. The
 * small helpers build records with just the fields that these functions read. Results are compared
 * by id or name where order is the point, and whole where the content counts. A list left out
 * stands for one that is not loaded yet.
 */
import type { CallToAction } from '@/records/cta';
import type { LessonRequest, RequestRequirementState } from '@/records/request';

import { afterAdd, afterLift, afterModify, afterStateChange } from './changes';

const request = (id: string, requirementState: RequestRequirementState = 'thinking') =>
  ({ id, requirementState }) as LessonRequest;
const call = (name: string): CallToAction => ({ name });
const idsOf = (rows?: LessonRequest[]) => rows?.map(({ id }) => id);
const namesOf = (calls?: CallToAction[]) => calls?.map(({ name }) => name);

const REGISTER = 'lesson_request_not_registered';
const AUTHENTICATE = 'user_auth_self_not_completed';

test('a new request comes first and ends the invitation to post one', () => {
  const lists = { requests: [request('1')], calls: [call(REGISTER), call('x'), call(REGISTER)] };
  expect(idsOf(afterAdd(lists, request('2'), true).requests)).toEqual(['2', '1']);
  expect(namesOf(afterAdd(lists, request('2'), true).calls)).toEqual(['x']);
  // Both invitations to register go, wherever they stand, and the call to verify is put in front
  // of what is left.
  expect(namesOf(afterAdd(lists, request('2'), false).calls)).toEqual([AUTHENTICATE, 'x']);
  expect(afterAdd({}, request('2'), undefined)).toEqual({
    requests: [request('2')],
    calls: [{ id: 0, name: AUTHENTICATE, landing: 'user_auth_self' }],
  });
});

test('an unverified member is asked once to verify, however many requests follow', () => {
  const once = afterAdd({}, request('1'), false);
  expect(namesOf(afterAdd(once, request('2'), false).calls)).toEqual([AUTHENTICATE]);
});

test('a changed request keeps its place, also when the ids differ in type', () => {
  // This id is the number 2 while the row holds the string '2', so a strict comparison would miss
  // the row and keep the old one.
  const changed = { ...request('2'), id: 2, title: '새 제목' };
  const { requests } = afterModify({ requests: [request('1'), request('2')] }, changed);
  expect(requests).toEqual([request('1'), changed]);
  // A list that is not loaded comes out empty; the changed request is not slipped into it.
  expect(afterModify({}, changed).requests).toEqual([]);
});

test.each<[string, LessonRequest[] | undefined, boolean]>([
  ['the only open one', [request('1'), request('2', 'not_needed')], true],
  ['one of two', [request('1'), request('2')], false],
  ['one that the list does not hold', [request('2')], false],
  ['one that was closed before', [request('1', 'not_needed'), request('2')], false],
  ['one of a list that is not loaded', undefined, false],
])('closing %s', (_, requests, isInvited) => {
  const after = afterStateChange({ requests, calls: [call('x')] }, '1', 'not_needed');
  expect(namesOf(after.calls)).toEqual(isInvited ? [REGISTER, 'x'] : ['x']);
  // The optional chain also serves the cases without request 1 or without a list, as undefined is
  // not 'thinking' either.
  expect(after.requests?.find(({ id }) => id === '1')?.requirementState).not.toBe('thinking');
});

test('reopening takes the state of the server and ends every invitation', () => {
  const lists = { requests: [request('1', 'not_needed')], calls: [call(REGISTER), call(REGISTER)] };
  expect(afterStateChange(lists, '1', 'needed')).toEqual({
    requests: [request('1', 'needed')],
    calls: [],
  });
});

test('a lifted request comes first, the others keep their order', () => {
  const requests = [request('1'), request('2'), request('3')];
  expect(idsOf(afterLift({ requests }, request('3')).requests)).toEqual(['3', '1', '2']);
  expect(idsOf(afterLift({}, request('3')).requests)).toEqual(['3']);
});
