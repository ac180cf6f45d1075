/*
 * Checks how a paged list grows, fails, begins again and turns to another key, with a load whose
 * single pages a test can make fail. Rows outlast a failed load of their own key, while those of
 * the key before stay only until the new one answers or fails.
 */
import { act, renderHook } from '@testing-library/react-native';

import { wrapper } from '@/testing/wrapper';

import { queryClient } from '../queryClient';
import { posts } from '../records';
import { usePages } from './usePages';

jest.spyOn(console, 'log').mockImplementation(() => {});

/** Three pages of one row each; the pages in `lost` don't arrive. */
async function open() {
  // The tests reuse the keys a and b, so pages of one test would show up in the next.
  queryClient.clear();
  // Read anew on each load, so a test can lose a page or bring it back between two steps.
  const lost = new Set<string>();
  const load = (key: string) => async (page: number) =>
    lost.has(`${key}${page}`)
      ? { isSuccess: false }
      : { isSuccess: true, list: page > 3 ? [] : [`${key}${page}`] };
  const list = await renderHook(({ key }: { key: string }) => usePages([key], load(key)), {
    wrapper,
    initialProps: { key: 'a' },
  });
  const run = (step: 'loadMore' | 'reload' | 'restart' | 'retry') =>
    act(async () => list.result.current[step]());
  return { lost, run, turnTo: (key: string) => list.rerender({ key }), pages: list.result };
}

test('a list grows up to an empty page', async () => {
  const { run, pages } = await open();
  // Page 1 comes with opening. Three calls bring pages 2 and 3 and the empty page 4; the last
  // three find no next page and load nothing.
  for (let n = 0; n < 6; n++) await run('loadMore');
  expect(pages.current).toMatchObject({ rows: ['a1', 'a2', 'a3'], hasFailed: false });
});

test('a page that did not arrive takes nothing away, and is asked for again', async () => {
  const { lost, run, pages } = await open();
  lost.add('a2');
  await run('loadMore');
  expect(pages.current).toMatchObject({ rows: ['a1'], hasFailed: true });
  lost.clear();
  // Page 1 is there and page 2 may follow, so retry asks for page 2 and not for the whole list.
  await run('retry');
  expect(pages.current).toMatchObject({ rows: ['a1', 'a2'], hasFailed: false });
  lost.add('a1');
  // A reload begins at page 1 and fails there, so the old pages must remain, page 2 included.
  await run('reload');
  expect(pages.current).toMatchObject({ rows: ['a1', 'a2'], hasFailed: true });
});

test('a list that begins again loads its first page alone, and keeps the others until then', async () => {
  const { lost, run, turnTo, pages } = await open();
  await run('loadMore');
  lost.add('a1');
  await run('restart');
  expect(pages.current).toMatchObject({ rows: ['a1', 'a2'], hasFailed: true });
  lost.clear();
  await run('restart');
  expect(pages.current).toMatchObject({ rows: ['a1'], hasFailed: false });
  await run('loadMore');
  // Who comes back later begins at the top, too.
  await turnTo('b');
  // Turning to b has cut the cached pages of a down to the first.
  await turnTo('a');
  expect(pages.current.rows).toEqual(['a1']);
});

test('rows that newer ones have pushed to the next page stand there once', async () => {
  queryClient.clear();
  // Row 2 ends the first page and begins the second; its first place is the one that is kept.
  const list = [[3, 2], [2, 1], []];
  const load = async (page: number) => ({
    isSuccess: true,
    list: list[page - 1].map((communityId) => ({ communityId })),
  });
  const { result } = await renderHook(() => usePages(['posts'], load, { records: posts }), {
    wrapper,
  });
  await act(async () => result.current.loadMore());
  expect(result.current.rows?.map(({ communityId }) => communityId)).toEqual([3, 2, 1]);
});

test('another search that failed does not show what the last one found', async () => {
  const { lost, run, turnTo, pages } = await open();
  lost.add('b1');
  await turnTo('b');
  // Lets the load of b fail; until then the rows of a are still held.
  await act(async () => {});
  expect(pages.current).toMatchObject({ rows: undefined, hasFailed: true });
  lost.clear();
  // No page of b has come, so there is no next one to fetch and retry loads the list from its
  // first page.
  await run('retry');
  expect(pages.current.rows).toEqual(['b1']);
});

test('rows stay until those of another search are there', async () => {
  queryClient.clear();
  let arrive = (_: { isSuccess: boolean; list: string[] }) => {};
  const late = new Promise<{ isSuccess: boolean; list: string[] }>((end) => (arrive = end));
  const load = (key: string) => async () =>
    key === 'late' ? late : { isSuccess: true, list: [key] };
  const { result, rerender } = await renderHook(
    ({ key }: { key: string }) => usePages([key], load(key)),
    {
      wrapper,
      initialProps: { key: 'early' },
    },
  );
  await rerender({ key: 'late' });
  // The new key has no data yet, so the held rows show, and the load counts as a reload and not as
  // loading more.
  expect(result.current).toMatchObject({ rows: ['early'], isReloading: true });
  await act(async () => arrive({ isSuccess: true, list: ['late'] }));
  expect(result.current.rows).toEqual(['late']);
});
