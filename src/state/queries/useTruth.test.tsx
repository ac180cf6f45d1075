/*
 * Opens pages in a test stack and notes in `loads` the name of every loader that runs, in order,
 * to pin when shown data are loaded again. The triggers are an unclear write, a return from the
 * background and a press on a retry button. Cases empty `loads` once the page is open, so that
 * only reloads count. The query cache is cleared between them, but the times of doubt that
 * `useTruth.ts` keeps carry over.
 */
import type { InfiniteData } from '@tanstack/react-query';

import { ApiHelper } from '@/services/ApiHelper';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { openStack } from '@/testing/stack';

import { queryClient } from '../queryClient';
import { usePages } from './usePages';
import { useSyncQuery } from './useSyncQuery';

const execute = jest.spyOn(ApiHelper, 'ExecuteAsync');
const loads: string[] = [];
/**
 * `push` gives the new length, at least 1, so the query gets data that are neither undefined nor
 * falsy; `loadPart` relies on that to reach `isDown`.
 */
const load = async (name: string) => loads.push(name);

function Below() {
  useSyncQuery('below', () => load('below'));
  return null;
}
function Top() {
  useSyncQuery('top', () => load('top'));
  usePages(['list'], async () => ({ isSuccess: true, list: [await load('list')] }));
  return null;
}

let isDown = false;
const loadPart = async (name: string) => ((await load(name)) && isDown ? undefined : name);
function Parts() {
  const { missing } = useSyncQuery('part', () => loadPart('part'));
  useSyncQuery('other', () => loadPart('other'));
  useSyncQuery('there', () => load('there'));
  if (!missing) return 'All there';
  return (
    <button role="button" onClick={() => void missing.reload()}>
      Again
    </button>
  );
}

beforeEach(() => {
  queryClient.clear();
  loads.length = 0;
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test.each([
  ['an accepted write', { statusCode: 200, body: { isSuccess: true } }, []],
  ['a refused write', { statusCode: 200, body: { isSuccess: false } }, ['top', 'list']],
  ['a write without an answer', { statusCode: 404 }, ['top', 'list']],
])('after %s the page in front has loaded %p', async (_, answer, expected) => {
  const stack = await openStack({ Below: { component: Below }, Top: { component: Top } });
  await stack.open('Top');
  loads.length = 0;

  execute.mockResolvedValue(answer);
  let seen: string[] = [];
  await stack.run(async () => {
    await LessonRequestApiService.Lift(1, 2);
    // Copied before `run` ends, so it holds just the loads that began before the write returned to
    // its caller.
    seen = [...loads];
  });
  expect(seen).toEqual(expected);

  // What lies beneath learns of it when it comes back.
  await stack.pressBackKey();
  expect(loads.slice(seen.length)).toEqual(expected.length ? ['below'] : []);
  await stack.close();
});

test('after a time in the background the page in front loads anew, others once they come back', async () => {
  const stack = await openStack({ Below: { component: Below }, Top: { component: Top } });
  await stack.open('Top');
  loads.length = 0;
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  const turn = (state: DocumentVisibilityState) =>
    stack.run(() => {
      visibility.mockReturnValue(state);
      document.dispatchEvent(new Event('visibilitychange'));
    });
  // Nothing was hidden before, so `wasAway` is still false and this is no return.
  await turn('visible');
  expect(loads).toEqual([]);
  await turn('hidden');
  await turn('visible');
  expect(loads).toEqual(['top', 'list']);
  await stack.pressBackKey();
  expect(loads).toEqual(['top', 'list', 'below']);

  // Who has read on in a list goes on there.
  await stack.open('Top');
  await stack.run(() => {
    // Two pages make it a long list, for which `isInDoubt` leaves `awakeAt` out of account.
    queryClient.setQueryData<InfiniteData<unknown>>(
      ['list'],
      (list) => list && { pages: [...list.pages, ['more']], pageParams: [undefined, 2] },
    );
  });
  loads.length = 0;
  await turn('hidden');
  await turn('visible');
  expect(loads).toEqual(['top']);
  visibility.mockRestore();
  await stack.close();
});

test('one press loads all that the page in front misses, and nothing else', async () => {
  isDown = true;
  const stack = await openStack({ Parts: { component: Parts } });
  isDown = false;
  loads.length = 0;
  await stack.press('Again');
  // 'part' comes once, though its own reload and `reloadMissing` are both called; 'there' has data
  // and is passed over.
  expect(loads).toEqual(['part', 'other']);
  expect(stack.page.textContent).toContain('All there');
  await stack.close();
});
