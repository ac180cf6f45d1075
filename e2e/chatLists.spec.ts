/*
 * Checks that the chat list keeps up with what happens elsewhere: messages of other members, a
 * second device, late or failed answers, blocking and leaving. A second page from `signInBeside`
 * usually causes the change while the tutor's list is watched. Where a test is about timing, it
 * holds an answer back by hand or counts the requests that the server has seen, so that a correct
 * screen cannot come from a lucky reload.
 */
import { choose, press } from './controls';
import { expect, expectToast, people, signIn, test } from './fixtures';

test('the chat list follows what another member writes, and keeps pinned rooms on top', async ({
  page,
  control,
  signInBeside,
}) => {
  await signIn(page, control, people.tutor);
  await page.getByRole('tab', { name: /채팅/ }).click();
  // Rows are used again for other rooms, so their order on the screen is not that of the page.
  const topOf = async (name: string) =>
    (await page.getByText(name, { exact: true }).last().boundingBox())?.y ?? 0;
  // Compares the heights on the screen, where a smaller y is higher up: 120 against 200 means that
  // the first is above. It polls because rows move some time after the cause.
  const isAbove = (first: string, second: string) =>
    expect.poll(async () => (await topOf(first)) < (await topOf(second))).toBe(true);
  // The order at the start is checked too; without it the swap below would prove nothing.
  await isAbove('서준맘', '고래밥');

  const student = await signInBeside(people.student);
  await student.getByRole('tab', { name: /채팅/ }).click();
  await student.getByRole('button').filter({ hasText: '민지쌤' }).click();
  await student.getByPlaceholder('내용을 입력하세요').fill('내일 수업 괜찮으세요?');
  await student.getByRole('button', { name: '전송' }).click();
  await isAbove('고래밥', '서준맘');
  // Leaves the chat, so the student's page takes no further part while the pins are tested.
  await student.goto('about:blank');

  await page.getByRole('button', { name: '더보기' }).click();
  await page.getByText('목록 편집').click();
  await page.getByRole('button', { name: '서준맘 즐겨찾기' }).click();
  // 고래밥 has the newer message, so 서준맘 can be on top just because of the pin. The same is checked
  // again after leaving the edit page.
  await isAbove('서준맘', '고래밥');
  await page.getByRole('button', { name: '뒤로가기' }).click();
  await isAbove('서준맘', '고래밥');
});

test('a student filters the chats by a request, and only then by its subjects', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.student);
  await page.getByRole('tab', { name: /채팅/ }).click();
  const subjects = page.getByRole('button', { name: '과목 전체' });
  // The button is labelled with the current choice, so the caller has to name that as well as the
  // new one.
  const chooseRequest = async (from: string, to: string) => {
    await page.getByRole('button', { name: from }).click();
    await page.getByRole('radio', { name: to }).click();
  };
  await chooseRequest('모집공고 선택', '영어 내신 단기 과외');
  await expect(page.getByText('민지쌤')).toBeHidden();
  await subjects.click();
  await page.getByRole('button', { name: '뒤로가기' }).click();
  await chooseRequest('영어 내신 단기 과외', '전체');
  await expect(page.getByText('민지쌤')).toBeVisible();
  // Without a chosen request the words stay, but they are no longer a button, since there are no
  // subjects to choose from.
  await expect(page.getByText('과목 전체')).toBeVisible();
  await expect(subjects).toHaveCount(0);

  await page.getByRole('tab', { name: '찜한 선생님만' }).click();
  await page.reload();
  await expect(page.getByText('민지쌤')).toBeVisible();
});

test('the chats are there without the live hub, and after a load that failed', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.tutor);
  // The hub stays cut off for the whole test, so the list has to come by plain requests. The first
  // of those fails once, and 다시 시도 gets the second.
  await page.route('**/liveChat/**', (route) => route.abort());
  await control.reply({ role: 'chat', path: '/api/chat', status: 500 });
  await page.getByRole('tab', { name: /채팅/ }).click();
  await page.getByRole('button', { name: '다시 시도' }).click();
  await expect(page.getByText('고래밥')).toBeVisible();
});

// An old list is fetched, held back while a newer message comes in live, and then let go. The page
// must not replace the new message with the older state.
test('a chat list that comes late takes nothing back', async ({ page, control, signInBeside }) => {
  await signIn(page, control, people.tutor);
  const parent = await signInBeside(people.parent);
  await parent.getByRole('tab', { name: /채팅/ }).click();
  await parent.getByRole('button').filter({ hasText: '민지쌤' }).click();

  await page.getByRole('tab', { name: /채팅/ }).click();
  await expect(page.getByText('서준맘', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: '더보기' }).click();
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  const isAsked = new Promise<void>((resolve) => {
    // The answer is fetched before the page is told that it was asked for, so it is certain to be
    // older than the message written next. The route is requested before the press that opens the
    // edit page.
    void page.route('**/api/chat?*', async (route) => {
      const response = await route.fetch();
      resolve();
      await isReleased;
      await route.fulfill({ response });
    });
  });
  await page.getByText('목록 편집').click();
  await isAsked;
  await parent.getByPlaceholder('내용을 입력하세요').fill('아직 계세요?');
  await parent.getByRole('button', { name: '전송' }).click();
  await expect(page.getByText('아직 계세요?').last()).toBeVisible();
  // Waiting starts before the release; the answer could otherwise be over before anyone listens
  // for it.
  const answer = page.waitForResponse('**/api/chat?*');
  release();
  await (await answer).finished();
  // A wrong list would need a moment to be drawn. Without this pause the last check could pass
  // before the harm is visible.
  await page.waitForTimeout(300);
  await expect(page.getByText('아직 계세요?').last()).toBeVisible();
});

test('who comes back to the chats finds what was said meanwhile, without another load', async ({
  page,
  control,
  signInBeside,
}) => {
  await signIn(page, control, people.tutor);
  const chats = page.getByRole('tab', { name: /채팅/ });
  await chats.click();
  await choose(page, '직접결제');
  await expect(page.getByText('서준맘', { exact: true })).toBeHidden();
  await page.getByRole('tab', { name: '홈' }).click();

  const student = await signInBeside(people.student);
  await student.getByRole('tab', { name: /채팅/ }).click();
  await student.getByRole('button').filter({ hasText: '민지쌤' }).click();
  await student.getByPlaceholder('내용을 입력하세요').fill('숙제 다 했어요!');
  // Counts the tutor's loads of the list. A room is loaded from the same path with a `roomId`, so
  // those requests are left out.
  const lists = async () =>
    (await control.requests({ path: '/api/chat' })).filter(
      ({ query }) => query.userId === '101' && !query.roomId,
    ).length;
  const before = await lists();
  // Takes the number out of the tab's text: 채팅 3 gives 3, and a tab without digits gives 0,
  // because an empty string turns into 0.
  const unread = Number((await chats.textContent())!.replace(/\D/g, ''));
  await student.getByRole('button', { name: '전송' }).click();
  // The mark on the student's page shows that the message went out and is unread, which the number
  // on the tutor's tab relies on.
  await expect(student.getByText('읽지않음').last()).toBeVisible();

  await chats.click();
  // The latest word stands behind the question that the row shows.
  await expect(chats).toContainText(String(unread + 1));
  // The chosen filter has to outlast the visit to another tab, so 서준맘 stays hidden as before.
  await expect(page.getByRole('radio', { checked: true })).toHaveAccessibleName('직접결제');
  await expect(page.getByText('서준맘', { exact: true })).toBeHidden();
  // Gives a needless load a second to turn up before the requests are counted again.
  await page.waitForTimeout(1000);
  expect(await lists()).toBe(before);

  // The same tutor reads the message on a second device, and the first one has to learn of it.
  const tablet = await signInBeside(people.tutor);
  await tablet.getByRole('tab', { name: /채팅/ }).click();
  await tablet.getByRole('button').filter({ hasText: '고래밥' }).click();
  await expect(tablet.getByText('숙제 다 했어요!').last()).toBeVisible();
  // The news may take a while, so the tutor goes to 홈 and back until the number has changed, with
  // one second for each look.
  await expect(async () => {
    await page.getByRole('tab', { name: '홈' }).click();
    await chats.click();
    await expect(chats).not.toContainText(String(unread + 1), { timeout: 1000 });
  }).toPass();
});

test('leaving a chat that the server keeps says so', async ({ page, control }) => {
  await signIn(page, control, people.tutor);
  await page.getByRole('tab', { name: /채팅/ }).click();
  await page.getByRole('button', { name: '더보기' }).click();
  await page.getByText('목록 편집').click();
  const systemMessage = '진행 중인 수업이 있어요.';
  // The status is not set here; the refusal is in the body. Its text has to reach the member word
  // for word, and the room must stay in the list.
  const refusal = { role: 'chat', method: 'DELETE', body: { isSuccess: false, systemMessage } };
  await control.reply(refusal);
  await press(page, '서준맘 채팅방 나가기');
  await page.getByRole('dialog').getByRole('button', { name: '나가기' }).click();
  await expectToast(page, systemMessage);
  await expect(page.getByText('서준맘', { exact: true }).last()).toBeVisible();
});

test('an unblocked member is back in the chat list', async ({ page, control }) => {
  await signIn(page, control, people.tutor);
  // The block is made on the server before the list is opened, so the test begins with 고래밥 already
  // hidden. `URLSearchParams` takes strings, hence 'true' in quotes.
  const query = { userId: '101', targetUserId: '201', state: 'true', type: 'lesson' };
  await page.request.post(`/servers/user/api/user/block?${new URLSearchParams(query)}`);
  await page.getByRole('tab', { name: /채팅/ }).click();
  await expect(page.getByText('서준맘', { exact: true })).toBeVisible();
  await expect(page.getByText('고래밥')).toBeHidden();

  await page.getByRole('button', { name: '더보기' }).click();
  await page.getByText('차단 계정 목록').click();
  await page.getByRole('button', { name: '차단해제' }).click();
  // This button appears when the unblocking is through. Going back before that could show a list
  // that is still without the room.
  await expect(page.getByRole('button', { name: '차단하기' })).toBeVisible();
  await page.getByRole('button', { name: '뒤로가기' }).click();
  await expect(page.getByText('고래밥')).toBeVisible();
});

test('an unblocked academy is back in the chat list', async ({ page, control }) => {
  const academy = page.getByText('생각자람 수학학원');
  await signIn(page, control, people.tutor);
  await page.getByRole('tab', { name: /채팅/ }).click();
  await page.getByText('채용공고지원').click();
  // The reload shows that the page comes back to the applications, where the academy is, and not
  // to the lessons.
  await page.reload();
  await academy.click();
  await page.getByRole('button', { name: '더보기' }).last().click();
  await page.getByText('차단하기').click();
  // Exact, because 차단 is also the beginning of 차단하기 and 차단해제.
  await page.getByRole('button', { name: '차단', exact: true }).click();
  await expect(page.getByText('채팅 내역이 없어요!')).toBeVisible();

  await page.getByRole('button', { name: '더보기' }).click();
  await page.getByText('차단 계정 목록').click();
  await page.getByRole('button', { name: '차단해제' }).click();
  await expect(page.getByRole('button', { name: '차단하기' })).toBeVisible();
  await page.getByRole('button', { name: '뒤로가기' }).click();
  await expect(academy).toBeVisible();
});
