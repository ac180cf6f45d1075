import { act, renderHook } from '@testing-library/react-native';

import { ApiHelper } from '@/services/ApiHelper';
import { serverApi } from '@/services/serverApi';

import { useCatchUp } from './useLiveChat';

test('news that cross a write are asked for again once that is answered', async () => {
  let answer: (result: never) => void = () => {};
  const exchange = new Promise<never>((resolve) => (answer = resolve));
  jest.spyOn(ApiHelper, 'ExecuteAsync').mockReturnValueOnce(exchange);
  const load = jest.fn();
  const { rerender } = await renderHook(
    ({ news }: { news: number }) => useCatchUp('1', news, false, load),
    { initialProps: { news: 0 } },
  );
  expect(load).toHaveBeenCalledTimes(1);

  const write = serverApi('LessonServer').post('/api/lesson/offer/progress');
  await rerender({ news: 1 });
  expect(load).toHaveBeenCalledTimes(2);
  await act(async () => {
    answer({ body: { isSuccess: true } } as never);
    await write;
    await new Promise((done) => setTimeout(done, 5));
  });
  expect(load).toHaveBeenCalledTimes(3);
  await rerender({ news: 2 });
  expect(load).toHaveBeenCalledTimes(4);
});
