import { renderHook } from '@testing-library/react-native';

import { useSentOnce } from './useSentOnce';

const arrived = { isSuccess: true, stored: 'new' };
const refused = { isSuccess: false };
const lost = { isSuccess: false, isUnanswered: true };

/** What each press comes to, by what the server answers and what it is then found to have. */
test.each([
  ['is accepted', [arrived], [], ['new']],
  ['is refused, and then accepted', [refused, arrived], [], [undefined, 'new']],
  ['has arrived without an answer', [lost], ['new'], ['new']],
  ['never arrived', [lost, arrived], [null], [undefined, 'new']],
  ['may have arrived', [lost], [undefined, undefined, 'new'], [undefined, undefined, 'new']],
  ['may have arrived, but has not', [lost, arrived], [undefined, null], [undefined, 'new']],
])('what %s is stored once', async (_, answers, found, outcomes) => {
  const send = jest.fn(async () => answers.shift() ?? lost);
  const sends = answers.length;
  const find = async () => found.shift();
  const { result } = await renderHook(() => useSentOnce<void, string>({ send, find }));
  for (const outcome of outcomes) expect(await result.current()).toBe(outcome);
  expect(send).toHaveBeenCalledTimes(sends);
});
