/*
 * Presses a send function once for each expected outcome, against scripted answers and scripted
 * findings, and counts how often it really sends and tells of a failure.
 */
import { renderHook } from '@testing-library/react-native';

import { useSentOnce } from './useSentOnce';

const arrived = { isSuccess: true, stored: 'new' };
const refused = { isSuccess: false };
const lost = { isSuccess: false, isUnanswered: true };

/**
 * What each press comes to, by what the server answers and what it is then found to have, and how
 * often a failure is told.
 */
test.each([
  ['is accepted', [arrived], [], ['new'], 0],
  ['is refused, and then accepted', [refused, arrived], [null], [undefined, 'new'], 1],
  ['is refused because it has arrived', [refused], ['new'], ['new'], 0],
  ['has arrived without an answer', [lost], ['new'], ['new'], 0],
  ['never arrived', [lost, arrived], [null], [undefined, 'new'], 1],
  ['may have arrived', [lost], [undefined, undefined, 'new'], [undefined, undefined, 'new'], 1],
  ['may have arrived, but has not', [lost, arrived], [undefined, null], [undefined, 'new'], 1],
  [
    'is written again after such doubts',
    [lost, arrived, arrived],
    [undefined, null, 'new'],
    [undefined, 'new', 'new'],
    1,
  ],
])('what %s is stored once', async (_, answers, found, outcomes, failures) => {
  const send = jest.fn(async () => answers.shift() ?? lost);
  // Counted before the presses, which take the answers out of the list.
  const sends = answers.length;
  // A string is the stored record, null means that it is not there, and undefined that this could
  // not be told. That doubt holds back the next send: in the row that may have arrived, three
  // presses send once.
  const find = async () => found.shift();
  const onFailed = jest.fn();
  const options = { send, find, findsNewOnly: true, onFailed };
  const { result } = await renderHook(() => useSentOnce<void, string>(options));
  for (const outcome of outcomes) expect(await result.current()).toBe(outcome);
  expect(send).toHaveBeenCalledTimes(sends);
  expect(onFailed).toHaveBeenCalledTimes(failures);
});

test.each([
  ['what is not there is one', [null, null], undefined],
  ['what has just arrived is a success', [null, 'new'], 'new'],
  ['what was there before is one', ['old', 'old'], undefined],
])('where it can be told what was there before, a refusal of %s', async (_, found, outcome) => {
  const onFailed = jest.fn();
  const options = {
    send: async () => refused,
    // Gives two values in turn, for before and after the send. Only a new record counts as
    // arrived: null and then new is a success, old and again old a failure.
    find: async () => found.shift(),
    onFailed,
  };
  const { result } = await renderHook(() => useSentOnce<void, string>(options));
  expect(await result.current()).toBe(outcome);
  expect(onFailed).toHaveBeenCalledTimes(outcome ? 0 : 1);
});
