/*
 * Mounts a tiny screen around useTutorDetail in a navigation stack, with the API service mocked,
 * and reads the rendered names from the DOM. One test has two screens hold different tutors at
 * once; the other walks a single screen from a failed load to a good one and on through a later
 * failure.
 */
import { useScreenParams } from '@/platform/navigation';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { queryClient } from '@/state/queryClient';
import { openStack } from '@/testing/stack';

import { useTutorDetail } from './useTutorDetail';

jest.mock('@/services/LessonTutorApiService');
const getDetail = jest.mocked(LessonTutorApiService.GetDetail);

function Screen() {
  const { lessonTutor } = useScreenParams<'LessonTutorDetailPage'>();
  const { tutor, missing, reload } = useTutorDetail(lessonTutor?.id, '201');
  return (
    <>
      <p>{missing?.hasFailed ? '실패' : tutor?.user?.nickname}</p>
      <button role="button" onClick={reload}>
        다시
      </button>
    </>
  );
}
const Home = () => null;

test('a page keeps its tutor while a sheet above it shows another', async () => {
  getDetail.mockImplementation(async ({ tutorId: id }) => ({
    isSuccess: true,
    tutor: { id, user: { id, nickname: `${id}번쌤` } },
  }));
  const stack = await openStack({
    Home: { component: Home },
    Page: { component: Screen },
    Sheet: { component: Screen },
  });
  const names = () => [...stack.page.querySelectorAll('p')].map(({ textContent }) => textContent);

  await stack.open('Page', { lessonTutor: { id: '1' } });
  await stack.open('Sheet', { lessonTutor: { id: '2' } });
  expect(names()).toEqual(['1번쌤', '2번쌤']);
  await stack.pressBackKey();
  expect(names()).toEqual(['1번쌤']);
  await stack.close();
});

test('a page that did not load says so until it has, and then keeps what it shows', async () => {
  // The query client is shared by the tests here, so what an earlier one cached is dropped first.
  queryClient.clear();
  const tutor = { id: '4', user: { id: '4', nickname: '4번쌤' } };
  getDetail.mockResolvedValueOnce({ isSuccess: false });
  getDetail.mockResolvedValueOnce({ isSuccess: true, tutor });
  getDetail.mockResolvedValue({ isSuccess: false });
  const stack = await openStack({ Home: { component: Home }, Page: { component: Screen } });
  await stack.open('Page', { lessonTutor: { id: '4' } });
  // The opening load fails, the press after '실패' brings the name, and the next press fails without
  // taking it away. The last press has no check after it.
  for (const text of ['실패', '4번쌤', '4번쌤']) {
    expect(stack.page.querySelector('p')?.textContent).toBe(text);
    await stack.press('다시');
  }
  await stack.close();
});
