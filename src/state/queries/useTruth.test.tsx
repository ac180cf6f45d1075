import { ApiHelper } from '@/services/ApiHelper';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { openStack } from '@/testing/stack';

import { queryClient } from '../queryClient';
import { useSyncQuery } from './useSyncQuery';

const execute = jest.spyOn(ApiHelper, 'ExecuteAsync');
const lift = () => LessonRequestApiService.Lift(1, 2);
const loads: string[] = [];

const pageThatLoads = (name: string) =>
  function Page() {
    useSyncQuery(name, async () => loads.push(name), { staleTime: 60_000 });
    return null;
  };

beforeEach(() => {
  queryClient.clear();
  loads.length = 0;
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('a write without a clear success has what is shown loaded again before it ends, and what lies beneath later', async () => {
  const stack = await openStack({
    Below: { component: pageThatLoads('below') },
    Top: { component: pageThatLoads('top') },
  });
  await stack.open('Top');
  expect(loads).toEqual(['below', 'top']);

  execute.mockResolvedValue({ statusCode: 200, body: { isSuccess: true } });
  await stack.run(() => void lift());
  expect(loads).toHaveLength(2);

  const seen: string[][] = [];
  for (const answer of [{ statusCode: 404 }, { statusCode: 200, body: { isSuccess: false } }]) {
    execute.mockResolvedValue(answer);
    await stack.run(() => void lift().then(() => seen.push([...loads.splice(0)])));
  }
  expect(seen).toEqual([['below', 'top', 'top'], ['top']]);

  await stack.pressBackKey();
  expect(loads).toEqual(['below']);
  await stack.close();
});
