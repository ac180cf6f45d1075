import { QueryClientProvider } from '@tanstack/react-query';

import { useScreenParams } from '@/platform/navigation';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { LessonRequestDetailState } from '@/state/atoms/lessons';
import { queryClient } from '@/state/queryClient';
import { store } from '@/state/store';
import { openStack } from '@/ui/components/testStack';

import { useShownRequest } from './useShownRequest';

jest.mock('@/services/LessonRequestApiService');

function Shown() {
  const { lessonRequest } = useScreenParams<'LessonRequestDetailPage'>();
  return <p>{useShownRequest(lessonRequest?.id, '101').request?.title}</p>;
}
const Screen = () => (
  <QueryClientProvider client={queryClient}>
    <Shown />
  </QueryClientProvider>
);
const Home = () => null;

test('a page keeps its request while a sheet above it shows another', async () => {
  jest.mocked(LessonRequestApiService.GetDetail).mockImplementation(async ({ requestId: id }) => ({
    isSuccess: true,
    item: { id, title: `공고 ${id}` },
  }));
  const stack = await openStack({
    Home: { component: Home },
    Page: { component: Screen },
    Sheet: { component: Screen },
  });
  const titles = () => [...stack.page.querySelectorAll('p')].map(({ textContent }) => textContent);

  await stack.open('Page', { lessonRequest: { id: '1' } });
  await stack.open('Sheet', { lessonRequest: { id: '2' } });
  expect(titles()).toEqual(['공고 1', '공고 2']);
  expect(store.get(LessonRequestDetailState)?.id).toBe('2');
  expect(LessonRequestApiService.GetDetail).toHaveBeenCalledTimes(2);

  await stack.pressBackKey();
  expect(titles()).toEqual(['공고 1']);
  expect(store.get(LessonRequestDetailState)?.id).toBe('1');

  await stack.pressBackKey();
  expect(store.get(LessonRequestDetailState)).toBeUndefined();
  await stack.close();
});
