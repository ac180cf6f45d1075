/*
 * Tests `useShownRequest` inside a real stack of screens, with the API service mocked. `Screen`
 * turns the hook's result into one line of text, so the cases can check what is shown together
 * with the routes that are left. The first test covers two screens at once, the table covers the
 * ways an answer can fail.
 */
import { act } from 'react';

import { useScreenParams } from '@/platform/navigation';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { MyLessonRequestListState } from '@/state/atoms/lessons';
import { queryClient } from '@/state/queryClient';
import { ResetSessionAtoms } from '@/state/sharedAtom';
import { store } from '@/state/store';
import { openStack } from '@/testing/stack';

import { useShownRequest } from './useShownRequest';

// Replaces the service with automatic mocks, so each test has to supply its own answers.
jest.mock('@/services/LessonRequestApiService');

function Screen() {
  const { lessonRequest } = useScreenParams<'LessonRequestDetailPage'>();
  // The viewer's id is fixed, since the hook loads nothing without one.
  const { request, missing, isMissing, reload } = useShownRequest(lessonRequest?.id, '101');
  return (
    <>
      <p>
        {isMissing ? '없음' : missing?.hasFailed ? (missing.refusal ?? '실패') : request?.title}
      </p>
      <button role="button" onClick={reload}>
        다시
      </button>
    </>
  );
}
const Home = () => null;

test('a page keeps its request while a sheet above it shows another', async () => {
  // Answers with the id it was asked for, so a mix-up between the two screens would show in the
  // titles.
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
  // The page stays mounted beneath the sheet, hence two titles, in the order of opening.
  expect(titles()).toEqual(['공고 1', '공고 2']);
  // One call for each screen: being covered does not make the page load again.
  expect(LessonRequestApiService.GetDetail).toHaveBeenCalledTimes(2);

  await stack.pressBackKey();
  expect(titles()).toEqual(['공고 1']);
  await stack.close();
});

const getDetail = jest.mocked(LessonRequestApiService.GetDetail);
const refused = { isSuccess: false, systemMessage: '공고를 찾을 수 없어요.' };
const item = { id: '3', title: '공고 3' };

// The columns are the name, the server's answers in order, the routes left at the end and the text
// shown. A refusal with a message sends the viewer back, but not when `isUnanswered` is set or
// when a loaded request is already on the screen.
test.each<[string, Awaited<ReturnType<typeof getDetail>>[], string[], string]>([
  ['a refusal closes the page', [refused], ['Home'], ''],
  ['a bad line does not', [{ ...refused, isUnanswered: true }], ['Home', 'Page'], '실패'],
  ['an answer without a request says so', [{ isSuccess: true }], ['Home', 'Page'], '없음'],
  [
    'a refused reload leaves what is shown',
    [{ isSuccess: true, item }, refused],
    ['Home', 'Page'],
    '공고 3',
  ],
])('%s', async (_, answers, routes, text) => {
  // Session atoms and the query cache are shared between cases; a request left from an earlier one
  // would count as already shown.
  store.set(ResetSessionAtoms);
  queryClient.clear();
  // A list knows the request, but too little of it for its page.
  store.set(MyLessonRequestListState, [item]);
  const stack = await openStack({ Home: { component: Home }, Page: { component: Screen } });
  // Must come before the page opens, as the hook sets its timer for going back as soon as the
  // refusal arrives.
  jest.useFakeTimers();
  for (const answer of answers) getDetail.mockResolvedValueOnce(answer);
  await stack.open('Page', { lessonRequest: { id: '3' } });
  // Compared by identity, so the unanswered case, a copy with one more field, is left out. The
  // message has to be readable before the page closes.
  if (answers[0] === refused) expect(stack.page.textContent).toContain(refused.systemMessage);
  // Just the reload case has a second answer, and this press fetches it.
  if (answers.length > 1) await stack.press('다시');
  // Has to cover `TIME_TO_READ`, after which a refused page goes back.
  await act(() => jest.advanceTimersByTimeAsync(1500));
  jest.useRealTimers();
  expect(stack.routes()).toEqual(routes);
  expect(stack.page.textContent).toContain(text);
  await stack.close();
});
