/*
 * Checks where a notice leads, whether it is picked from the list behind the bell or comes as a
 * push that was tapped. The pushes and the made-up notice list go through control, while the app
 * is watched by its tabs, addresses and questions. A notice has to reach its target from wherever
 * the member stands, but not at the cost of unsaved text.
 */
import { press, untilAnswered } from './controls';
import { expect, people, signIn, test } from './fixtures';

test('a notice leads to its list each time, also where another one was open', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.tutor);
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  // The first round ends on another tab of the same page. The second must switch back to the tab
  // of the notice instead of showing the page as it was left.
  for (let time = 0; time < 2; time++) {
    await tab('홈').click();
    await page.getByRole('button', { name: /^알림/ }).click();
    await page.getByRole('button', { name: /나를 찜한 학생/ }).click();
    await expect(tab('나를 찜한')).toHaveAttribute('aria-selected', 'true');
    await tab('학생 목록').click();
  }
});

test('a notice asks before it leads away from what is being written', async ({ page, control }) => {
  await signIn(page, control, people.student);
  await page.getByRole('tab', { name: '전체 메뉴' }).click();
  await page.getByText('내 공고 관리').click();
  await press(page, '새 과외 모집공고 등록');
  const title = page.getByLabel('공고 제목');
  await title.fill('물리 같이 풀어요');
  const tapNotice = () => control.push({ data: { landing: 'user_auth' }, opened: true });
  await tapNotice();
  await press(page, '계속 작성하기');
  await expect(title).toHaveValue('물리 같이 풀어요');

  await press(page, '요청사항 수정');
  await page.getByLabel('요청사항', { exact: true }).fill('실험을 좋아해요.');
  // Two layers are open now, and both ask, from the top down: the editor offers to save, then the
  // form asks whether to leave. Only after both answers does the target open.
  await tapNotice();
  await press(page, '저장');
  await press(page, '나가기');
  await page.waitForURL(/AuthenticationPage/);
  // The form was given up on the way, so the arrow leads to the menu and not back into the form.
  await page.goBack();
  await page.waitForURL(/MenuTab/);
});

test('a notice leads on, and the bell forgets what was read', async ({ page, control }) => {
  // The two rows test where the target is read from. In the first, the landing inside data,
  // user_auth, wins over the outer my_lesson. In the second, data is no JSON, so the outer
  // chat_room_list has to do.
  await control.reply({
    role: 'user',
    path: '/api/user/notice',
    times: 9,
    body: {
      isSuccess: true,
      list: [
        {
          title: '새 댓글',
          ment: '도윤쌤님이 댓글을 남겼어요.',
          createdAt: new Date().toISOString(),
          isNew: true,
          landing: 'my_lesson',
          data: '{"landing":"user_auth"}',
        },
        {
          title: '채팅',
          ment: '읽지 않은 메시지가 있어요.',
          createdAt: new Date().toISOString(),
          isNew: true,
          landing: 'chat_room_list',
          data: 'not to be read',
        },
      ],
    },
  });
  await signIn(page, control, people.student);
  const bell = page.getByRole('button', { name: '알림, 새 소식 있음' });
  await bell.waitFor();
  await untilAnswered(page, /user\/notice/, () => bell.click());
  await page.getByRole('button', { name: /새 댓글/ }).click();
  await page.waitForURL(/AuthenticationPage/);
  await page.goBack();
  await page.getByRole('button', { name: /읽지 않은 메시지/ }).click();
  await page.waitForURL(/ChatTab/);
  await page.getByRole('tab', { name: '홈' }).click();
  // Without exact, the longer name of a bell with news would match too, and the test would pass
  // with notices still unread.
  await expect(page.getByRole('button', { name: '알림', exact: true })).toBeVisible();
});
