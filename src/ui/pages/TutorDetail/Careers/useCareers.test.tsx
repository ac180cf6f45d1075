/*
 * Drives useCareers with a mocked loader. Two mounts for tutor 7 share one cached list, so a
 * change made through the first reaches the second, and a tutor without an id starts no load.
 */
import { act, renderHook } from '@testing-library/react-native';

import { wrapper } from '@/testing/wrapper';
import type { Id } from '@/utils/ids';

import { useCareers } from './useCareers';

const load = jest.fn();
const careers = { name: 'careers', idOf: ({ id }: { id?: Id }) => id, load };
beforeEach(() => load.mockClear());
const open = (tutor: { id?: Id } = { id: 7 }) =>
  renderHook(() => useCareers<string>(tutor, careers), { wrapper });

test('what a tutor changes shows on every page, and no failed load takes it away', async () => {
  load.mockResolvedValueOnce({ isSuccess: true, list: ['과외'] });
  const own = await open();
  await act(async () => {});
  expect(own.result.current).toMatchObject({ careers: ['과외'] });

  await act(async () => void own.result.current.change((held) => ['새 경력', ...held]));
  // The second mount loads again, since the hook's effect refetches whenever it mounts. This
  // failed answer must leave the cached list as it is.
  load.mockResolvedValueOnce({ isSuccess: false });
  const preview = await open();
  await act(async () => {});
  expect(load).toHaveBeenCalledTimes(2);
  for (const { result } of [own, preview]) {
    expect(result.current.careers).toEqual(['새 경력', '과외']);
  }
});

test('an introduction that is only begun waits for none', async () => {
  const { result } = await open({});
  expect(result.current.missing).toBeUndefined();
  expect(load).not.toHaveBeenCalled();
});
