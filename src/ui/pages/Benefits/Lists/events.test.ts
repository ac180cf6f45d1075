/*
 * Checks the rules for events without drawing anything: which step and title follow from a status,
 * and at which moments an event counts as running.
 */
import { eventStep, eventTitle } from './eventState';
import { isRunning } from './isRunning';

// The empty status shows the defaults: a missing level counts as 0. The rows with `isEndEvent`
// carry no level and still give 'wish', because the end is checked first.
test.each([
  [{}, 'tellLevel', '이벤트 응모하기'],
  [{ canApply: true, membershipLevel: 0 }, 'tellLevel', '이벤트 응모하기'],
  [{ canApply: true, membershipLevel: 1 }, 'enter', '이벤트 응모하기'],
  [{ canApply: false, membershipLevel: 1 }, 'tellEntered', '응모 완료'],
  [{ isEndEvent: true }, 'wish', '다음에 또 해주세요! (0명 신청중)'],
  [{ isEndEvent: true, applyCount: 7 }, 'wish', '다음에 또 해주세요! (7명 신청중)'],
])('towards an event that stands at %j', (status, step, title) => {
  expect([eventStep(status), eventTitle(status)]).toEqual([step, title]);
});

// Both ends belong to the period, to the second. An end at 18:00:00 is over at 18:00:01, while a
// bare day or its midnight lasts until the next midnight.
test.each([
  ['2024-04-30T23:59:59', '2024-05-31T18:00:00', false],
  ['2024-05-01T00:00:00', '2024-05-31T18:00:00', true],
  ['2024-05-31T18:00:00', '2024-05-31T18:00:00', true],
  ['2024-05-31T18:00:01', '2024-05-31T18:00:00', false],
  ['2024-05-31T18:00:01', '2024-05-31', true],
  ['2024-05-31T18:00:01', '2024-05-31T00:00:00', true],
  ['2024-06-01T00:00:01', '2024-05-31', false],
])('at %s an event of May until %s runs: %s', (now, finishedAt, runs) => {
  const period = { startedAt: '2024-05-01T00:00:00', finishedAt };
  expect(isRunning(period, new Date(now))).toBe(runs);
});
