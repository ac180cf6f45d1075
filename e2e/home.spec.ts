/*
 * Signs members in and checks what their home shows and where it leads: tiles for each role,
 * banners, cards, the chat count, pushed messages and updates of the app. Control prepares the
 * local servers or pushes an event, and the page is then watched for the result. An answer that
 * has to change later is set after signIn and fetched by a reload or a change of tab; one that has
 * to be late from the start is set before signIn.
 */
import type { Page } from '@playwright/test';

import { type Control, expect, people, signIn, test } from './fixtures';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/**
 * Compares the path alone, so a route matches whatever query it carries.
 */
const isAt = (page: Page, route: string) => page.waitForURL(({ pathname }) => pathname === route);

/**
 * Title and body come back joined by a comma as the name of the notice button, and the count in
 * the chat tab is expected to rise by one.
 */
const message = (roomId: string) => ({
  title: '민지쌤',
  body: '내일 수업 시간 괜찮으세요?',
  data: { landing: 'chat_room', moduleType: 'lesson', roomId, messageCount: '1' },
});

/**
 * The tiles must be visible and the others absent altogether, so a tile that is merely hidden from
 * the wrong role fails the test too.
 */
const homes = [
  {
    role: 'tutor',
    phone: people.tutor,
    tiles: ['과외학생 찾기', '선생님 광장', '학원강사 채용공고'],
    others: ['지역별 엄마살롱', '합격예측기'],
  },
  {
    role: 'student',
    phone: people.student,
    tiles: ['과외선생님 찾기', '학생 광장', '합격예측기'],
    others: ['선생님 광장', '정산 예정 수업료'],
  },
  {
    role: 'parent',
    phone: people.parent,
    tiles: ['과외선생님 찾기', '지역별 엄마살롱', '합격예측기'],
    others: ['학생 광장', '정산 예정 수업료'],
  },
];

for (const { role, phone, tiles, others } of homes) {
  test(`the home of a ${role} has its own tiles`, async ({ page, control, errors }) => {
    await signIn(page, control, phone);
    for (const tile of tiles) await expect(page.getByText(tile, { exact: true })).toBeVisible();
    for (const other of others) await expect(page.getByText(other, { exact: true })).toHaveCount(0);
    await expect(page.getByText('1/3')).toBeVisible();
    expect(errors).toEqual([]);
  });
}

test('banners turn by themselves, and by swipes that press nothing', async ({ page, control }) => {
  const finger = await page.context().newCDPSession(page);
  // A touch that ends carries no points, so touchEnd is called without x and y and sends an empty
  // list.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number, y?: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: x != null && y != null ? [{ x, y }] : [],
    });
  const isShown = (counter: string) => expect(page.getByText(counter)).toBeInViewport({ ratio: 1 });
  // The finger starts on the height of the counter and moves in eight equal parts: 240 to the
  // right and 5 down means 30 pixels a step, from x 100 to 340. The counter must be on screen, as
  // its box gives the height.
  const swipe = async (counter: string, right: number, down: number) => {
    const { y } = (await page.getByText(counter).boundingBox())!;
    await touch('touchStart', 100, y);
    for (let n = 1; n <= 8; n++)
      await touch('touchMove', 100 + (right * n) / 8, y + (down * n) / 8);
    await touch('touchEnd');
  };

  await signIn(page, control, people.parent);
  await isShown('1/3');
  // No touch has been sent yet, so only the banner itself can have turned from 1/3 to 2/3.
  await isShown('2/3');
  await swipe('2/3', 240, 5);
  await isShown('1/3');
  await swipe('1/3', 240, 5);
  // Swiping right goes back, and from the first banner it goes round to the last.
  await isShown('3/3');
  // With 60 to the right and 80 down the movement is mainly vertical, and the banner must stay.
  await swipe('3/3', 60, 80);
  await isShown('3/3');
  await isAt(page, '/MainPage/HomeTab');
});

test('a call that was followed is not read again', async ({ page, control }) => {
  await signIn(page, control, '01000000116');
  const call = page.getByText('이제 직접 과외를 제안해보세요');
  await call.click();
  await expect(tab(page, '과외찾기')).toHaveAttribute('aria-selected', 'true');
  // The last of the others tells that the cards are new.
  const list = [{ name: 'user_auth_completed', landing: 'lesson_request_list' }];
  // The tab is left before the answer changes, so that coming back to the home has something new
  // to load. The new list lacks both cards looked for below.
  await control.reply({
    role: 'user',
    method: 'GET',
    path: '/api/main/cta',
    body: { isSuccess: true, list },
  });
  await tab(page, '홈').click();
  await expect(page.getByText('사업자등록증 등록하기')).toHaveCount(0);
  await expect(call).toHaveCount(0);
});

test('a message counts, shows a notice and leads to its room', async ({ page, control }) => {
  await signIn(page, control, people.parent);
  await expect(tab(page, '채팅')).toContainText('2');
  const [room] = await control.state<{ id: string }>('rooms');
  await control.push(message(room.id));
  await expect(tab(page, '채팅')).toContainText('3');
  await page.getByRole('button', { name: '민지쌤, 내일 수업 시간 괜찮으세요?' }).click();
  await isAt(page, '/ChatRoomPage');
});

test('tapped notifications lead to their tabs, each anew', async ({ page, control }) => {
  await signIn(page, control, people.parent);
  await expect(tab(page, '채팅')).toContainText('2');
  // The opened flag marks a push as a notification that was tapped, in contrast to a message that
  // arrives while the page is open.
  const tap = (data: object) => control.push({ data, opened: true });
  await tap({ landing: 'lesson_tutor' });
  await expect(tab(page, '과외찾기')).toHaveAttribute('aria-selected', 'true');
  await tap({ landing: 'my_lesson_request', requestId: '1' });
  await page.waitForURL(/LessonRequest/);
  await tap({ landing: 'user_auth' });
  await isAt(page, '/AuthenticationPage');
  await tap({ landing: 'community_board', type: 'salon' });
  await isAt(page, '/CommunitySalonPage');
});

/**
 * The received bytes run from 0 to 11 of 12, so the progress never reports a full download.
 */
const progress = Array.from({ length: 12 }, (_, n) => ({ totalBytes: 12, receivedBytes: n }));

/**
 * The update is offered only after signIn has seen the app ask for one, so the reload is what
 * finds it. Fields of the given update override the defaults, which is how a failure gets in. It
 * returns once the home is back.
 */
async function startWithUpdate(page: Page, control: Control, update: object) {
  await signIn(page, control, people.parent);
  await control.update({ found: true, progress, ...update });
  // The page is "loaded" only after the download: a slow machine would miss it.
  await page.reload({ waitUntil: 'commit' });
  await expect(page.getByText('업데이트 진행중')).toBeVisible();
  await expect(tab(page, '홈')).toBeVisible();
}

test('the question for business papers waits until the tutor is at home again', async ({
  page,
  control,
}) => {
  const papers = '/api/user/authentication/businessDoc/my';
  await control.reply({ path: papers, delayMs: 1500 });
  // The wait is set up before signing in, since the answer could otherwise arrive before anyone
  // listens.
  const isAnswered = page.waitForResponse(`**${papers}?*`);
  await signIn(page, control, people.otherTutor);
  await tab(page, '채팅').click();
  await isAnswered;
  // The answer is in by now, and this second gives the question time to appear over the chat if it
  // did not wait.
  await page.waitForTimeout(1000);
  const question = page.getByText('다음에', { exact: true });
  await expect(question).toHaveCount(0);
  await tab(page, '홈').click();
  await expect(question).toBeVisible();
});

test('newer scripts are installed at once', async ({ page, control, request }) => {
  await startWithUpdate(page, control, {});
  expect(await (await request.get('/control/update')).json()).toMatchObject({ found: false });
});

test('after a failed update the app goes on, and a message counts once', async ({
  page,
  control,
}) => {
  // Its answer takes back what a message adds meanwhile.
  const loads = new Set<unknown>();
  // Each request is kept as an object until it finishes or fails, so several loads of the same
  // address are counted apart.
  page.on('request', (load) => load.url().includes('/messageCount') && loads.add(load));
  page.on('requestfinished', (load) => loads.delete(load));
  page.on('requestfailed', (load) => loads.delete(load));
  await startWithUpdate(page, control, { failure: 'The signature does not hold.' });
  await expect(tab(page, '채팅')).toContainText('2');
  // Pushing before the set is empty could let a late answer overwrite the raised count.
  await expect.poll(() => loads.size).toBe(0);
  // The count goes from 2 to 3; a listener left over from before the failed update would make it
  // 4.
  await control.push(message('77'));
  await expect(tab(page, '채팅')).toContainText('3');
});

test('an outdated build can only go to the store', async ({ page, control, context }) => {
  await signIn(page, control, people.parent);
  await control.reply({
    path: '/api/admin/ForceUpdate',
    body: { forceUpdate: { androidVer: 999_999, iosVer: 999_999 } },
  });
  await page.reload();
  const alert = page.getByRole('alertdialog', { name: '업데이트가 필요합니다.' });
  await expect(alert).toBeVisible();
  // The key that closes other sheets must leave this dialog standing.
  await page.keyboard.press('Escape');
  await expect(alert).toBeVisible();
  // The new page can open during the click, so the wait for it has to begin earlier.
  const store = context.waitForEvent('page');
  await page.getByRole('button', { name: '업데이트 하러가기' }).click();
  await store;
  await expect(alert).toBeHidden();
});
