/*
 * Walks through the app in a browser and checks that its own stack of pages agrees with the
 * browser's history. Most of the steps use visible labels, and the checks look at the address as
 * well as the screen, since one can be right while the other is wrong. The tests go from the back
 * arrow to reloads, then to drafts that must survive a reload but not a sending or a refusal to go
 * on, and end with pages opened by address and screens whose code fails to load.
 */
import { button, closeSheet, heading } from './controls';
import { asMember, enterCode, expect, people, signIn, test } from './fixtures';

test("the browser's arrow asks before a form is lost", async ({ page, control, errors }) => {
  await asMember(page, control, people.student);
  await page.goto('/MyLessonRequestListPage');
  await button(page, '새 과외 모집공고 등록').click();
  await page.getByLabel('공고 제목').fill('물리 같이 풀어요');
  // The form holds unsaved text, so the arrow brings up a question instead of the list, and the
  // choice to go on must leave the title as it was typed.
  await page.goBack();
  await button(page, '계속 작성하기').click();
  await expect(page.getByLabel('공고 제목')).toHaveValue('물리 같이 풀어요');

  await button(page, '요청사항 수정').click();
  await page.getByLabel('요청사항', { exact: true }).fill('실험을 좋아해요.');
  // The editor for the wishes lies above the form and asks for itself. Saving closes just that
  // editor, so the address is the form's and the new text shows in it.
  await page.goBack();
  await button(page, '저장').click();
  await expect(page).toHaveURL(/\/LessonRequestFormPage$/);
  await expect(page.getByText('실험을 좋아해요.')).toBeVisible();

  // Saving the inner text has not saved the form, so it asks once more. Leaving now has to uncover
  // the list, on the screen and in the address.
  await page.goBack();
  await button(page, '나가기').click();
  await expect(heading(page, '과외 모집공고 관리')).toBeVisible();
  await expect(page).toHaveURL(/\/MyLessonRequestListPage$/);
  // Comparing with an empty list, and not just its length, prints the collected errors when the
  // test fails.
  expect(errors).toEqual([]);
});

test("the browser's arrow leads a signup one question back", async ({ page, control }) => {
  await page.goto('/');
  await enterCode(page, control, '01055550011');
  await page.getByRole('checkbox', { name: '약관에 모두 동의' }).click();
  await button(page, '동의하기').click();
  // Both answers lead on without a button to confirm them. They take the signup from the type over
  // the grade to the region, and the two arrows below go the same way back.
  await page.getByText('학생', { exact: true }).click();
  await page.getByText('사회인', { exact: true }).click();
  await expect(heading(page, '거주하시는 지역은 어디인가요?')).toBeVisible();
  await page.goBack();
  await expect(heading(page, '수업받을 학생의 학년을 알려주세요')).toBeVisible();
  await page.goBack();
  await expect(heading(page, '어떤 유형으로 가입하시겠어요?')).toBeVisible();
  // The browser's history follows a moment after the page.
  await expect(page).toHaveURL(/\/SelectSignupAccountTypePage/);
  // A reload opens whatever address the browser holds at that moment, so the wait for the address
  // has to come first. Otherwise a later question could open again.
  await page.reload();
  await expect(heading(page, '어떤 유형으로 가입하시겠어요?')).toBeVisible();
  // The step beneath must outlive the reload too, so one more arrow still reaches the page that
  // greets a newcomer.
  await page.goBack();
  await expect(heading(page, '벨모과외가 처음이시네요!')).toBeVisible();
});

test("the browser's arrow closes a picture, then the page beneath", async ({ page, control }) => {
  await asMember(page, control, people.parent);
  await page.goto('/SearchLessonTutorPage');
  await page.getByText('도윤쌤', { exact: true }).click();
  await button(page, '프로필 사진 크게 보기').click();
  const picture = page.locator('[aria-modal=true]');
  await expect(picture).toBeVisible();
  // The first arrow may take away just the picture, with the profile still standing beneath it.
  // Only the second one leaves the profile.
  await page.goBack();
  await expect(picture).toBeHidden();
  await expect(heading(page, '도윤쌤')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/\/SearchLessonTutorPage$/);
  // The address could already be that of the search while the profile still covers it, so the
  // heading is checked as well.
  await expect(heading(page, '도윤쌤')).toBeHidden();
});

test("the browser's arrow leads no member back to the login", async ({ page, control }) => {
  await page.goto('/');
  await enterCode(page, control, people.parentAndTutor);
  // This member has more than one role, so the login asks for one of them before the main page
  // opens.
  await page.getByRole('radio', { name: '태오쌤 선생님' }).click();
  await button(page, '선택 완료').click();
  const home = page.getByRole('tab', { name: '홈' });
  await expect(home).toBeVisible();
  // Neither the login nor the choice of a role may stay behind in the history, so the arrow has to
  // end on the home tab again.
  await page.goBack();
  await expect(page).toHaveURL(/\/MainPage\/HomeTab$/);
  await expect(home).toBeVisible();
});

test('a reloaded page shows the same and leads back to the one beneath', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.student);
  await page.goto('/MyLessonRequestListPage');
  await button(page, '수정').first().click();
  const title = page.getByLabel('공고 제목');
  await expect(title).not.toHaveValue('');
  // inputValue waits for the field but not for its text. The retrying check before it gives the
  // saved title time to arrive, so that the comparison after the reload has something to compare.
  const written = await title.inputValue();
  await page.reload();
  await expect(heading(page, '과외 모집공고 수정')).toBeVisible();
  await expect(title).toHaveValue(written);
  await button(page, '뒤로가기').click();
  await expect(heading(page, '과외 모집공고 관리')).toBeVisible();
  // The browser's history follows a moment after the page.
  await expect(page).toHaveURL(/\/MyLessonRequestListPage$/);
  // The list was opened by its address after the sign-in, so the home tab is what lies beneath it.
  // Had the reload or the page's own back button left an extra entry, the arrow would stop there
  // instead.
  await page.goBack();
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible();
});

test("the browser's arrow leads from a reloaded page to the room beneath", async ({
  page,
  control,
}) => {
  // The state is set before the sign-in, so the app already reads its first data from it.
  await control.reset('safepayment');
  await signIn(page, control, people.tutor);
  await page.getByRole('tab', { name: '채팅' }).click();
  // Several rooms can fit this pattern, and Playwright refuses to click a locator with more than
  // one match, hence first().
  await page
    .getByRole('button', { name: /^서준맘 .* 정규 / })
    .first()
    .click();
  await button(page, '이 학생과의 수업').click();
  await expect(page).toHaveURL(/\/EscrowMyLessonDetailPage$/);
  await page.reload();
  await expect(page.getByRole('tab', { name: '수업일지' })).toBeVisible();
  // The way here was chat list, room, class. After the reload the room has to be built again from
  // the history alone. Going forward and back once more shows that both entries are still in
  // place, and the last arrow reaches the list.
  await page.goBack();
  await expect(page.getByRole('textbox', { name: '메시지' })).toBeVisible();
  await expect(page).toHaveURL(/\/ChatRoomPage$/);
  await page.goForward();
  await expect(page.getByRole('tab', { name: '수업일지' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('textbox', { name: '메시지' })).toBeVisible();
  await page.goBack();
  await expect(heading(page, '채팅')).toBeVisible();
});

test('a dialog that closes while the browser reloads leaves the page beneath', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  await page.goto('/LearningContentIAPDetailPage');
  const buy = page.getByRole('group', { name: '20,000원 할인쿠폰' }).getByRole('button');
  await page.waitForResponse('**/api/partnership/myCoupon*');
  await buy.click();
  const cancel = page.getByRole('dialog').getByRole('button', { name: '취소' });
  // The pagehide event fires while the old document is being left, so the dialog is cancelled at
  // the last possible moment. If its closing took a step back in the history just then, the reload
  // could end on the page beneath the coupons.
  await cancel.evaluate((element: HTMLElement) =>
    window.addEventListener('pagehide', () => element.click()),
  );
  await page.reload();
  await expect(buy).toBeVisible();
});

test('reloads that follow one another at once find the open page', async ({ page, control }) => {
  await signIn(page, control, people.student);
  await page.goto('/MyLessonRequestListPage');
  await button(page, '수정').first().click();
  const title = page.getByLabel('공고 제목');
  await expect(title).not.toHaveValue('');
  await title.fill('수학 선생님을 찾아요');
  // The pauses run from 40 to 220 milliseconds in steps of 20, which makes ten reloads. Each one
  // interrupts the start of the app at a different point.
  for (let start = 40; start < 240; start += 20) {
    // With 'commit' the call returns once the new document begins to arrive, without waiting for
    // it to load. The default would wait for the load event and so give the app more time to
    // start.
    await page.reload({ waitUntil: 'commit' });
    await page.waitForTimeout(start);
  }
  await expect(title).toHaveValue('수학 선생님을 찾아요');
});

test('a reload closes what lives by its opener, and finds the rest on its open tab', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.tutor);
  await page.goto('/MyLessonTutorDetailPage');
  const tab = page.getByRole('tab', { name: '수업 안내' });
  await tab.click();
  await button(page, '수업료 기준 수정').click();
  await expect(page.getByLabel('자세한 기준')).toBeVisible();
  await page.reload();
  await expect(tab).toHaveAttribute('aria-selected', 'true');
  // A count of zero is stricter than being hidden: the form may not be in the page at all.
  await expect(page.getByLabel('자세한 기준')).toHaveCount(0);
  // The form has left no place that the browser's arrow would have to pass.
  await page.goBack();
  await page.getByRole('tab', { name: '과외찾기' }).click();
  // The notice of a first visit would come over the sheet, or before it.
  await closeSheet(page);
  await button(page, '성별').click();
  await expect(page.getByRole('radio', { name: '여자' })).toBeVisible();
  await page.reload();
  // The filter button shows that the list has loaded. Before that the sheet would be missing
  // anyway, and the check after it would prove nothing.
  await expect(button(page, '필터')).toBeVisible();
  await expect(page.getByRole('radio', { name: '여자' })).toHaveCount(0);
});

/** Where members write, and what leads them there. */
for (const [what, who, from, steps, field] of [
  ['a message', 'student', '/MainPage/ChatTab', ['민지쌤'], '메시지'],
  ['a reply', 'student', '/CommunityGalleryTuteePage', ['독서실 자리 고를 때 꿀팁'], '댓글'],
  ['a post', 'student', '/CommunityGalleryTuteePage', ['글쓰기'], '제목'],
  ['a request', 'student', '/MyLessonRequestListPage', ['새 과외 모집공고 등록'], '공고 제목'],
] as const) {
  test(`a reload loses nothing of ${what} that is being written`, async ({ page, control }) => {
    await asMember(page, control, people[who]);
    await page.goto(from);
    // A step is found as plain text or as a button of that name. Both can match different elements
    // on one page, so first() keeps the click from failing on two matches.
    for (const step of steps)
      await page.getByText(step, { exact: true }).or(button(page, step)).first().click();
    // Names match by part unless they are exact, and 제목 would fit 공고 제목 as well.
    const written = page.getByRole('textbox', { name: field, exact: true });
    await written.fill('내일 7시에');
    // The second round starts from a text that was restored and not typed. A draft that is used up
    // when it is first read would pass one reload and fail the next.
    for (let reloads = 0; reloads < 2; reloads += 1) {
      // Nobody reloads in the very moment of the last letter.
      await page.waitForTimeout(300);
      await page.reload();
      await expect(written).toHaveValue('내일 7시에');
    }
  });
}

test('what was sent or given up is not found again', async ({ page, control }) => {
  await asMember(page, control, people.student);
  await page.goto('/MainPage/ChatTab');
  await page.getByRole('button', { name: /^민지쌤/ }).click();
  const message = page.getByRole('textbox', { name: '메시지' });
  await message.fill('내일 7시에 봬요.');
  await page.reload();
  // Each try gives the field half a second to clear, then presses again. Without the short limit,
  // one press that sent nothing would wait out the full default time.
  await expect(async () => {
    // Until the chat is connected again, a press only says so.
    await button(page, '전송').click();
    await expect(message).toHaveValue('', { timeout: 500 });
  }).toPass();
  // A draft that outlived the sending would come back here, either when the room is opened again
  // by the forward arrow or after the reload.
  await page.goBack();
  await expect(heading(page, '채팅')).toBeVisible();
  await page.goForward();
  await expect(message).toHaveValue('');
  await page.reload();
  await expect(message).toHaveValue('');

  await page.goto('/MyLessonRequestListPage');
  await button(page, '새 과외 모집공고 등록').click();
  const title = page.getByLabel('공고 제목');
  await title.fill('물리 같이 풀어요');
  // This first proves that the draft is kept at all. Otherwise its absence after leaving the form
  // would say nothing.
  await page.reload();
  await expect(title).toHaveValue('물리 같이 풀어요');
  await page.goBack();
  await button(page, '나가기').click();
  await expect(heading(page, '과외 모집공고 관리')).toBeVisible();
  await button(page, '새 과외 모집공고 등록').click();
  // A new form proposes a title of its own that begins with 공고, so the test looks for that
  // beginning and not for a blank field.
  await expect(title).toHaveValue(/^공고 /);
});

test('a page that a link opened leads home when it closes', async ({ page, control }) => {
  await asMember(page, control, people.student);
  const home = page.getByRole('tab', { name: '홈' });
  // No room opens for this id, and the app shows the home tab by itself, without a page that has
  // to be closed first.
  await page.goto('/ChatRoomPage?roomId=0');
  await expect(home).toBeVisible();
  // Each row holds an address, the heading to wait for and the name of the button that closes the
  // page. The pages are loaded directly, so the button can't count on an app page beneath and has
  // to find its way home.
  for (const [path, title, name] of [
    ['/ManageBlockedUserPage', '차단 계정 관리', '뒤로가기'],
    ['/EscrowTutorGuidePage', /안심결제/, '닫기'],
    // The class of somebody else, or of nobody.
    ['/EscrowMyLessonDetailPage?classId=0', '수업을 찾을 수 없어요.', '뒤로가기'],
  ] as const) {
    await page.goto(path);
    await expect(page.getByRole('heading', { name: title }).first()).toBeVisible();
    await button(page, name).click();
    await expect(home).toBeVisible();
  }
});

test('a screen that could not be loaded can be tried again', async ({ page, control }) => {
  await signIn(page, control, people.student);
  // The code of this tab is fetched when it is first opened. Going offline after the sign-in
  // therefore leaves the running app alone and makes just this screen fail.
  await page.context().setOffline(true);
  await page.getByRole('tab', { name: '전체 메뉴' }).click();
  await expect(heading(page, '화면을 열지 못했어요')).toBeVisible();
  await page.context().setOffline(false);
  await button(page, '다시 시도').click();
  await expect(button(page, '설정')).toBeVisible();

  // A release takes the files of the app before it away.
  await page.goto('/MainPage/HomeTab');
  await page.getByRole('tab', { name: '전체 메뉴' }).waitFor();
  // Lets the requests of the start settle, so that the routes below meet what the click asks for.
  await page.waitForLoadState('networkidle');
  const old = /_expo\/MyLessonListPage/;
  // The old file is gone and the start page has a different body, so asking for the same file
  // again can't succeed. The retry has to load the whole page.
  await page.route(old, (route) => route.fulfill({ status: 404 }));
  await page.route('/', (route) => route.fulfill({ body: 'Another app' }));
  await page.getByText('내 수업', { exact: true }).click();
  await expect(heading(page, '화면을 열지 못했어요')).toBeVisible();
  // A navigation request loads a document, so this tells a reload of the page from a second try
  // for the file. The wait is set up before the press, or the request could go by unseen.
  const anew = page.waitForRequest((request) => request.isNavigationRequest());
  await button(page, '다시 시도').click();
  await anew;
  await page.unroute(old);
  await expect(heading(page, '내 수업')).toBeVisible();
});
