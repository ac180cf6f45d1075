/*
 * Checks the hooks that load and change server data, against one shared query cache and with loads
 * that a test can hold open. Holding an answer back lets a test put a write, a second screen or an
 * unmount between question and answer, and then see which data win. The mutation tests also read
 * the busy overlay, which must be up while an action runs and down after it.
 */
import { act, renderHook } from '@testing-library/react-native';

import { AppLoading } from '@/platform/busy';
import { wrapper } from '@/testing/wrapper';

import { LoginUserIDState, LoginUserState } from '../atoms/session';
import { loadAnew, queryClient } from '../queryClient';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import { useSyncInfiniteQuery } from './useSyncInfiniteQuery';
import { useSyncMutation } from './useSyncMutation';
import { useSyncQuery } from './useSyncQuery';

beforeEach(() => {
  // The cache outlives a test, and several tests share the key a: an entry left behind would pass
  // for a loaded answer.
  queryClient.clear();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/** Work that ends when the test says so. */
function deferred<Result>() {
  // A promise runs its function at once, so this is set before deferred returns.
  let end!: (result: Result) => void;
  const result = new Promise<Result>((resolve) => (end = resolve));
  // Ending inside act lets the renders that follow the answer finish before the next expectation.
  return { result, end: (value: Result) => act(async () => end(value)) };
}

describe('useSyncQuery', () => {
  // A hook that is off loads only on refetch, so the test picks the moment at which a load begins.
  const off = { enabled: false };

  test('takes no failure for an answer: it says so, loads again, and keeps what came', async () => {
    // An answer of undefined counts as a failed load, and is what comes unless a single call is
    // told otherwise.
    const load = jest.fn<Promise<string[] | undefined>, []>(async () => undefined);
    const open = () => renderHook(() => useSyncQuery('a', load), { wrapper });
    const first = await open();
    expect(first.result.current).toMatchObject({ missing: { hasFailed: true } });
    expect(first.result.current.data).toBeUndefined();

    const { result: answer, end } = deferred<string[]>();
    load.mockReturnValueOnce(answer);
    const second = await open();
    // Opening a second screen on the failed key has started another load, and while it runs no
    // failure is reported.
    expect(second.result.current).toMatchObject({ missing: { hasFailed: false } });
    // An empty list is an answer, unlike undefined, and reaches the first screen as well through
    // the shared entry.
    await end([]);
    for (const { result } of [first, second]) {
      expect(result.current).toMatchObject({ data: [] });
      expect(result.current.missing).toBeUndefined();
    }

    // This third load comes to undefined again, and the empty list of the second must survive it.
    await act(async () => void (await second.result.current.refetch()));
    expect(load).toHaveBeenCalledTimes(3);
    expect(second.result.current).toMatchObject({ data: [] });
  });

  test('shares one load among those who ask while it runs', async () => {
    queryClient.setQueryData(['a'], 'old');
    const { result: answer, end } = deferred<string>();
    const load = jest.fn(() => answer);
    const open = () => renderHook(() => useSyncQuery('a', load, off), { wrapper });
    const screens = [await open(), await open()];
    // The refetches are not awaited: their answer comes only with the end below, so waiting here
    // would never finish.
    await act(async () => screens.forEach(({ result }) => void result.current.refetch()));
    await end('new');
    expect(load).toHaveBeenCalledTimes(1);
    expect(screens.map(({ result }) => result.current.data)).toEqual(['new', 'new']);
  });

  test('keeps what a write has told while a load was on its way', async () => {
    queryClient.setQueryData(['a'], 'old');
    const loads = [deferred<string>(), deferred<string>()];
    const load = jest.fn<Promise<string>, []>();
    for (const { result: answer } of loads) load.mockReturnValueOnce(answer);
    const { result } = await renderHook(() => useSyncQuery('a', load, off), { wrapper });
    await act(async () => void result.current.refetch());
    // The write lands while the first load is open, so that load's answer must not replace it. A
    // second load then brings what the server has after the write.
    await act(async () => void queryClient.setQueryData(['a'], 'written'));
    await loads[0].end('old');
    expect(result.current.data).toBe('written');
    await loads[1].end('written, and more');
    expect(result.current.data).toBe('written, and more');
  });

  test('loads anew what began before a change', async () => {
    const loads = [deferred<string>(), deferred<string>()];
    const load = jest.fn<Promise<string>, []>();
    for (const { result: answer } of loads) load.mockReturnValueOnce(answer);
    const { result } = await renderHook(() => useSyncQuery('a', load), { wrapper });
    // The load that opening began is still running and knows nothing of the change, so a second
    // one must follow and have the last word.
    await act(async () => void loadAnew('a'));
    await loads[0].end('old');
    await loads[1].end('new');
    expect(result.current.data).toBe('new');
  });

  test('goes on loading for a screen that stays', async () => {
    const { result: answer, end } = deferred<string>();
    const open = () => renderHook(() => useSyncQuery('a', () => answer, off), { wrapper });
    const [stays, leaves] = [await open(), await open()];
    await act(async () => void stays.result.current.refetch());
    // Both screens share the load, so the one that leaves must not cancel what the other still
    // waits for.
    await leaves.unmount();
    await end('new');
    expect(stays.result.current.data).toBe('new');
  });

  test.each(['the screen goes away', 'the key changes'])('stops its load when %s', async (when) => {
    queryClient.setQueryData(['tutor', 1], 'old');
    const signals: AbortSignal[] = [];
    const load = ({ signal }: { signal: AbortSignal }) => {
      signals.push(signal);
      // Never settles, so that only an abort can end the load.
      return new Promise<string>(() => {});
    };
    const { result, rerender, unmount } = await renderHook(
      ({ id }: { id: number }) => useSyncQuery(['tutor', id], load, off),
      { wrapper, initialProps: { id: 1 } },
    );
    await act(async () => void result.current.refetch());
    // The key array is new but its elements are the same, which must not count as another key.
    await rerender({ id: 1 });
    expect(signals[0]!.aborted).toBe(false);

    if (when === 'the key changes') await rerender({ id: 2 });
    else await unmount();
    expect(signals[0]!.aborted).toBe(true);
    // The stopped load leaves the entry as it was: the earlier data remain, and the abort is not
    // kept as an error.
    expect(queryClient.getQueryState(['tutor', 1])).toMatchObject({
      data: 'old',
      error: null,
      fetchStatus: 'idle',
    });
  });
});

test('useSyncInfiniteQuery asks for each page once, up to the first empty one', async () => {
  // Pages 1 and 2 hold one row each, and page 3 is empty.
  const load = jest.fn(async ({ pageParam = 1 }: { pageParam?: number }) =>
    pageParam < 3 ? [pageParam] : [],
  );
  const { result } = await renderHook(
    () =>
      useSyncInfiniteQuery('pages', load, {
        enabled: false,
        // After [1] and [2] the next page is 2 + 1 = 3; after the empty one, undefined makes
        // hasNextPage false and ends the loop below.
        getNextPageParam: (last, pages) => (last.length ? pages.length + 1 : undefined),
      }),
    { wrapper },
  );
  await act(async () => void (await result.current.refetch()));
  while (result.current.hasNextPage) {
    await act(async () => {
      // Both calls want the same page at the same moment, and one request has to serve them: five
      // askings in all come to three loads.
      await Promise.all([result.current.fetchNextPage(), result.current.fetchNextPage()]);
    });
  }
  expect(result.current.data?.pages).toEqual([[1], [2], []]);
  expect(load).toHaveBeenCalledTimes(3);
});

describe('useSyncMutation', () => {
  test('runs once for two taps in one frame, under the overlay', async () => {
    const { result: work, end } = deferred<string>();
    const action = jest.fn((_: number) => work);
    const { result } = await renderHook(() => useSyncMutation('m', action), { wrapper });
    expect(AppLoading.isBusy).toBe(false);

    const ends: unknown[] = [];
    await act(async () => {
      void result.current.mutate(1).then((value) => ends.push(value));
      // No render lies between the two calls, so a disabled button could not stop this one. Its
      // argument 2 is dropped, yet its promise waits for the first run to end.
      void result.current.mutate(2).then((value) => ends.push(value));
    });
    expect(action.mock.calls.map(([argument]) => argument)).toEqual([1]);
    expect(AppLoading.isBusy).toBe(true);
    expect(ends).toEqual([]);
    await end('result');
    // Callers learn that the run has ended, not what the action gave back.
    expect(ends).toEqual([undefined, undefined]);
    expect(AppLoading.isBusy).toBe(false);
  });

  test('fails with the error of the action, and can run again', async () => {
    // The first call fails; later ones fall back to the function that resolves to 1.
    const action = jest.fn(async () => 1).mockRejectedValueOnce(new Error('full'));
    const { result } = await renderHook(() => useSyncMutation('m', action), { wrapper });
    await act(async () => {
      await expect(result.current.mutate()).rejects.toThrow('full');
      // The failed run must have let go of the guard, or this call would be dropped and the count
      // stay at 1.
      await result.current.mutate();
    });
    expect(action).toHaveBeenCalledTimes(2);
  });

  test('does what was asked for, also where the row shows another record by the answer', async () => {
    const remove = jest.fn(async (_: number) => {});
    const { result, rerender } = await renderHook(
      ({ id }: { id: number }) => useSyncMutation(['remove', id], () => remove(id)),
      { wrapper, initialProps: { id: 1 } },
    );
    // Held from the render with id 1, as by a caller who first waits for the user's answer to a
    // question. By the time it runs the row shows id 2, but record 1 is the one to remove.
    const { mutate } = result.current;
    await rerender({ id: 2 });
    await act(() => mutate());
    expect(remove.mock.calls).toEqual([[1]]);
  });

  test('knows the member by the answer to a question that was open before', async () => {
    store.set(LoginUserIDState, '7');
    const answer = jest.fn(async (_?: string) => {});
    const { result, rerender } = await renderHook(
      ({ id }: { id?: string }) => useSyncMutation(['answer', id], () => answer(id)),
      { wrapper, initialProps: {} },
    );
    // This one is held from an earlier render too, but there the id was still undefined. It then
    // became 7 for the same member, so here the call has to use the newer id.
    const { mutate } = result.current;
    await act(() => store.set(LoginUserState, { id: '7' }));
    await rerender({ id: '7' });
    await act(() => mutate());
    expect(answer.mock.calls).toEqual([['7']]);
    // The store outlives the test, so the login is taken back for the next one.
    store.set(ResetSessionAtoms);
  });

  test('lowers the overlay when the screen goes away before the end', async () => {
    const { result, unmount } = await renderHook(
      () => useSyncMutation('m', () => new Promise(() => {})),
      { wrapper },
    );
    // The action never ends, so nothing but the unmount can lower the overlay.
    await act(async () => void result.current.mutate());
    expect(AppLoading.isBusy).toBe(true);
    await unmount();
    expect(AppLoading.isBusy).toBe(false);
  });
});
