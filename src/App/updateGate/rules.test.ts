/*
 * Pins down the pure rules behind the update gate with plain values: which minimum build counts as
 * outdated, how a download report becomes a percentage, and when a throttled task may start. The
 * last test drives fake time and ends the task by hand.
 */
import { isOutdated, nextProgress, oncePerWindow, percentOf } from './rules';

// Texts that are no number and `undefined` become NaN, and NaN > 12 is false, so they block
// nobody.
test.each([
  [12, 12, false],
  [13, 12, true],
  ['13', 12, true],
  [9, 12, false],
  [0, 12, false],
  [undefined, 12, false],
  ['soon', 12, false],
])('minimum %s against build %s', (minimum, build, outdated) => {
  expect(isOutdated(minimum, build)).toBe(outdated);
});

test.each([
  [undefined, { totalBytes: 0, receivedBytes: 5 }, undefined],
  [undefined, { totalBytes: 0, receivedBytes: 0 }, undefined],
  [undefined, { totalBytes: 8, receivedBytes: 3 }, 37],
  [{ totalBytes: 10, receivedBytes: 2 }, { totalBytes: 0, receivedBytes: 5 }, 50],
  [{ totalBytes: 10, receivedBytes: 2 }, { totalBytes: 0, receivedBytes: 0 }, undefined],
  [{ totalBytes: 10, receivedBytes: 2 }, { totalBytes: 10, receivedBytes: 10 }, 100],
])('after %j the report %j shows %s percent', (current, report, percent) => {
  expect(percentOf(nextProgress(current, report))).toBe(percent);
});

test('a check runs once per window and never twice at a time, and calls in between wait for it', async () => {
  jest.useFakeTimers();
  let finish = () => {};
  const task = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  const check = oncePerWindow(task, 50_000);

  void check();
  jest.advanceTimersByTime(49_999);
  const joined = jest.fn();
  const second = check().then(joined);
  await Promise.resolve();
  expect(task).toHaveBeenCalledTimes(1);
  expect(joined).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  // The window is over at 50,000, but the first run has not ended, so this call starts nothing
  // either.
  void check();
  expect(task).toHaveBeenCalledTimes(1);
  finish();
  await second;
  expect(joined).toHaveBeenCalled();

  void check();
  expect(task).toHaveBeenCalledTimes(2);
});
