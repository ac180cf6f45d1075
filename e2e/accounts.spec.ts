/*
 * Follows members into the app by phone number and code, and out of it again by logout or
 * withdrawal, with the refusals and delays that can come between. Replies are changed through
 * `control.reply` before the press that sends the request, and `control.requests` is read
 * afterwards to see what was sent, or that nothing was. The tab '홈' is the sign of a running
 * session and the login heading the sign that there is none. `enterCode` serves where the login
 * screen is already open, while `signIn` is called to begin a test as a member.
 */
import type { Page } from '@playwright/test';

import { press, untilAnswered } from './controls';
import { askForCode, enterCode, expect, expectToast, people, signIn, test } from './fixtures';

/**
 * `exact` keeps out longer labels that merely contain the word.
 */
const codeField = (page: Page) => page.getByLabel('인증번호', { exact: true });
const home = (page: Page) => page.getByRole('tab', { name: '홈' });
const login = (page: Page) => page.getByRole('heading', { name: '휴대폰 번호를 인증해주세요' });
const openMenu = (page: Page) => page.getByRole('tab', { name: '전체 메뉴' }).click();
/**
 * Needs a screen that shows the tabs, since the way to the settings leads through the menu tab.
 */
async function openSettings(page: Page) {
  await openMenu(page);
  await press(page, '설정');
}

test('a tutor signs in by SMS code, out, and in again', async ({ page, control, errors }) => {
  await page.goto('/');
  await expect(page.getByLabel('휴대폰 번호')).toBeFocused();
  // Typed without a click, so the digits arrive only because the field already has the focus.
  await page.keyboard.type('01009000101');
  await expect(page.getByLabel('휴대폰 번호')).toHaveValue('010-0900-0101');
  // The wrong digit is corrected where it stands.
  for (let steps = 0; steps < '00-0101'.length; steps += 1) await page.keyboard.press('ArrowLeft');
  // Seven steps from the end, the hyphen counted, put the caret right behind the 9 of
  // 010-0900-0101. Backspace and 0 then give 010-0000-0101, but only if the formatting leaves the
  // caret where it was.
  await page.keyboard.press('Backspace');
  await page.keyboard.type('0');
  await expect(page.getByLabel('휴대폰 번호')).toHaveValue('010-0000-0101');
  const code = await askForCode(page, control, people.tutor);
  await expect(codeField(page)).toBeFocused();
  // Picks a code that is certainly wrong: 0000, unless that happens to be the real one.
  await page.keyboard.type(code === '0000' ? '0001' : '0000');
  await press(page, '인증 완료');
  await expect(page.getByText('인증번호가 일치하지 않아요.')).toBeVisible();
  await expect(codeField(page)).toHaveAttribute('aria-invalid', 'true');
  await codeField(page).fill(code);
  await press(page, '인증 완료');
  await expect(home(page)).toBeVisible();

  // The token is sent in the background after the sign-in, so the test polls for it instead of
  // looking once.
  await expect.poll(() => control.requests({ path: '/api/user/fcmToken' })).toHaveLength(1);
  const [token] = await control.requests({ path: '/api/user/fcmToken' });
  expect(token).toMatchObject({ method: 'PATCH', query: { userId: '101' } });
  expect(token.body).toEqual({ newToken: expect.stringContaining('browser-') });
  expect(await control.requests({ path: '/api/main/check' })).toEqual([]);

  await openSettings(page);
  const version = page.getByRole('button', { name: /버전정보/ });
  const notice = page.getByText('10번 연속으로 터치하여 로그아웃 합니다.');
  // Ten taps must not yet show the notice; the one after the loop, the eleventh, does.
  for (let taps = 0; taps < 10; taps += 1) await version.click();
  await expect(notice).toHaveCount(0);
  await version.click();
  await expect(notice).toBeVisible();
  await expect(login(page)).toBeVisible();
  // The logout has to hold across a reload, so nothing that was stored may bring the session back.
  await page.reload();
  await expect(login(page)).toBeVisible();
  await enterCode(page, control, people.tutor);
  await expect(home(page)).toBeVisible();
  expect(errors).toEqual([]);
});

test('a slow start takes nobody from the code back to the phone number', async ({
  page,
  control,
}) => {
  // The executor of a promise runs at once, so `goOn` is the real `resolve` before anyone calls
  // it; the empty function only satisfies the compiler until then.
  let goOn = () => {};
  const isAsked = new Promise<void>((resolve) => (goOn = resolve));
  // Set before the page is opened, or the request would slip past. It is held back until `goOn` is
  // called, by which time the member already stands in the code field.
  await page.route('**/control/update', (route) => isAsked.then(() => route.continue()));
  await page.goto('/');
  await page.getByLabel('휴대폰 번호').fill(people.tutor);
  const code = await askForCode(page, control, people.tutor);
  await expect(codeField(page)).toBeFocused();
  goOn();
  // The first field takes the focus a moment after the start has ended.
  await page.waitForTimeout(600);
  // The keys go to whichever field has the focus. Had the end of the start moved it, the code
  // would land in the phone number and the sign-in would fail.
  await page.keyboard.type(code);
  await press(page, '인증 완료');
  await expect(home(page)).toBeVisible();
});

test('a reload forgets neither the number nor the code on its way', async ({ page, control }) => {
  await page.goto('/');
  await page.getByLabel('휴대폰 번호').fill(people.tutor);
  const code = await askForCode(page, control, people.tutor);
  // Matches 2:57 down to 2:50, so at least three seconds must have gone by before the reload. A
  // timer that began anew at 3:00 would not match at once.
  await expect(page.getByRole('timer')).toHaveText(/^2:5[0-7]$/);
  await page.reload();
  await expect(page.getByLabel('휴대폰 번호')).toHaveValue('010-0000-0101');
  await expect(page.getByRole('timer')).toHaveText(/^2:5[0-7]$/);
  await expect(page.getByText('인증 유효시간이 초과되었습니다.')).toHaveCount(0);
  await codeField(page).fill(code);
  await press(page, '인증 완료');
  await expect(home(page)).toBeVisible();
});

test('a number with two accounts gives the choice', async ({ page, control }) => {
  await page.goto('/');
  await enterCode(page, control, people.parentAndTutor);
  const confirm = page.getByRole('button', { name: '선택 완료' });
  await expect(confirm).toBeDisabled();
  // The code is still there, and still good.
  await press(page, '뒤로가기');
  await press(page, '인증 완료');
  await expect(confirm).toBeDisabled();
  // No account is chosen in advance: the button stays disabled until one is picked, also after the
  // way back and a second confirmation of the same code.
  await page.getByRole('radio', { name: '태오쌤 선생님' }).click();
  await confirm.click();
  await expect(home(page)).toBeVisible();
  await openMenu(page);
  await expect(page.getByText('태오쌤')).toBeVisible();
});

test('a code is worth nothing after 180 seconds', async ({ page, control }) => {
  const expired = page.getByText('인증 유효시간이 초과되었습니다.');
  // The clock has to be replaced before the page loads, so that the page's own timers run on it.
  await page.clock.install();
  await page.goto('/');
  await page.getByLabel('휴대폰 번호').fill(people.tutor);
  await codeField(page).fill(await askForCode(page, control, people.tutor));
  // Each second is drawn before the next one begins.
  await expect(async () => {
    // Every try moves the page's clock on by one second and reads the timer once, so about 180
    // tries lead to 0:00. The 40 seconds are real time.
    await page.clock.runFor(1000);
    expect(await page.getByRole('timer').textContent()).toBe('0:00');
  }).toPass({ intervals: [0], timeout: 40_000 });
  await press(page, '인증 완료');
  await expect(expired).toBeVisible();
  // The page itself turns the expired code down; it is not sent to the server at all.
  expect(await control.requests({ method: 'PATCH', path: '/api/user/certification' })).toEqual([]);

  await press(page, '인증번호 재전송');
  await expect(codeField(page)).toHaveValue('');
  // A new code empties the field and starts the three minutes again. The pattern allows for the
  // seconds that pass before the timer is read.
  await expect(page.getByRole('timer')).toHaveText(/^(3:00|2:5\d)$/);
});

test('a code that could not be sent is not called sent', async ({ page, control }) => {
  await control.reply({
    role: 'user',
    method: 'POST',
    path: '/api/user/certification',
    body: { isSuccess: false },
  });
  await page.goto('/');
  await page.getByLabel('휴대폰 번호').fill(people.tutor);
  await press(page, '인증번호 전송');
  await expectToast(page, '잠시 후 다시 시도 부탁드립니다.');
  // Checked after the other message has come, so the answer is already dealt with and an absent
  // success message means something.
  await expect(page.getByText('인증번호를 발송했어요.')).toHaveCount(0);
});

test('a suspended member is told why', async ({ page, control }) => {
  await page.goto('/');
  await enterCode(page, control, '01000000901');
  await expect(page.getByText('반복된 연락처 공유로 벨모과외 서비스 이용정지 처리')).toBeVisible();
  // The way back ends at the login, as the right code of a suspended member has opened no session.
  await press(page, '뒤로가기');
  await expect(login(page)).toBeVisible();
});

test('a student opens a second account as a tutor', async ({ page, control }) => {
  await signIn(page, control, people.student);
  await openMenu(page);
  await press(page, '고래밥');
  await press(page, '선생님 계정 만들기');
  await press(page, '계정 만들기');
  await expectToast(page, '유의사항을 읽고 동의항목에 체크해주세요.');
  // A press without the tick must leave no consent behind on the server. The record is looked for
  // again below, once the box is ticked.
  expect(await control.requests({ path: '/api/user/log' })).toEqual([]);

  await page.getByRole('checkbox', { name: /과외 학생 모집/ }).click();
  await press(page, '계정 만들기');
  await expect(page.getByText('새로운 계정을 만들어 볼까요?')).toBeVisible();
  const [consent] = await control.requests({ path: '/api/user/log' });
  // The consent travels in the query, where values are text, hence 'true' and '201' as strings.
  expect(consent.query).toEqual({
    userId: '201',
    type: 'signup_another_account',
    isAgree: 'true',
  });

  await press(page, '동의하기');
  await expectToast(page, '필수항목을 모두 체크해주세요.');
  await page.getByRole('checkbox', { name: '약관에 모두 동의' }).click();
  await press(page, '동의하기');
  await expect(page).toHaveURL(/SignupTutorPage/);
});

// Each pair holds the words for the title and the function that leaves the last page. `as const`
// keeps them as pairs, so that `way` is typed as a string and `leave` as a function.
for (const [way, leave] of [
  ['its button', (page: Page) => press(page, '확인')],
  ['the way back', (page: Page) => page.goBack()],
  ['the end of the app', (page: Page) => page.reload()],
] as const) {
  test(`a withdrawal that is closed by ${way} ends the session`, async ({ page, control }) => {
    await signIn(page, control, people.student);
    await openSettings(page);
    await press(page, '회원탈퇴');
    await expect(page.getByRole('button', { name: '회원탈퇴하기' })).toBeDisabled();
    await page.getByRole('radio', { name: '기타' }).click();
    await press(page, '회원탈퇴하기');
    await press(page, '유의사항을 모두 확인했고 동의했어요');
    await expect(page.getByText('회원탈퇴 처리가 완료되었어요')).toBeVisible();
    const [exit] = await control.requests({ path: '/api/setting/exitmember' });
    // `ment` is empty because the test picks a reason and types nothing.
    expect(exit.body).toEqual({ exit: { userId: '201', type: '기타', ment: '' } });

    // The server has already carried out the withdrawal here, so the session must end however the
    // page is left.
    await leave(page);
    await expect(login(page)).toBeVisible();
    // Signing in with the same number shows that the withdrawal was recorded and not just
    // displayed.
    await enterCode(page, control, people.student);
    await expect(page.getByText(/탈퇴한 이력이 있어 신규 회원가입이 불가능합니다/)).toBeVisible();
  });
}

test('a withdrawal ends the session of a member who has left its page', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.student);
  await openSettings(page);
  await press(page, '회원탈퇴');
  await page.getByRole('radio', { name: '기타' }).click();
  await press(page, '회원탈퇴하기');
  // The two seconds leave room for going back twice while the request is on its way. The answer
  // then meets the member on another screen, and has to be shown there.
  await control.reply({ role: 'user', path: '/api/setting/exitmember', delayMs: 2000, times: 1 });
  await press(page, '유의사항을 모두 확인했고 동의했어요');
  await page.goBack();
  await page.goBack();
  await expect(page.getByText('회원탈퇴 처리가 완료되었어요')).toBeVisible();
  await press(page, '확인');
  await expect(login(page)).toBeVisible();
});

test('nobody withdraws before the servers agree', async ({ page, control }) => {
  const check = { role: 'escrow', path: '/api/user/:id/check/exit' };
  const withdraw = page.getByRole('button', { name: '회원탈퇴하기' });
  const waiting = page.getByRole('img', { name: '불러오는 중' });
  await signIn(page, control, people.student);
  // Holds the check back long enough to see the waiting sign, during which the button must not be
  // offered.
  await control.reply({ ...check, delayMs: 4000 });
  await openSettings(page);
  await press(page, '회원탈퇴');
  await expect(waiting).toBeVisible();
  await expect(withdraw).toBeHidden();
  await expect(withdraw).toBeVisible();
  await page.goBack();

  // Two failures are needed: the page's own question after the reload uses up one and the press
  // the other. The press after the message then gets a proper answer.
  await control.reply({ ...check, status: 500, times: 2 });
  // The page asks by itself, too.
  await untilAnswered(page, /check\/exit/, () => page.reload());
  await untilAnswered(page, /check\/exit/, () => press(page, '회원탈퇴'));
  await expectToast(page, '잠시 후 다시 시도 부탁드립니다.');
  await expect(waiting).toBeHidden();
  await press(page, '회원탈퇴');
  await expect(withdraw).toBeVisible();
  // A failed check must not be read as running lessons, which would give the member a false
  // reason.
  await expect(page.getByText('진행중인 안심결제 수업이 있어')).toHaveCount(0);
});

test('a member with lessons paid safely cannot withdraw', async ({ page, control }) => {
  await signIn(page, control, people.parent);
  await openSettings(page);
  await press(page, '회원탈퇴');
  await expect(page.getByText('진행중인 안심결제 수업이 있어')).toBeVisible();
  // The lessons that stand in the way.
  await press(page, '안심결제 수업 목록 보기');
  // The list opens with the filter already on running lessons, so it shows the ones that block the
  // withdrawal.
  await expect(page.getByRole('radio', { name: '수업 진행중' })).toBeChecked();
  await expect(page.getByText('회차').first()).toBeVisible();
});

// The same presses lead to different screens: the student comes to the withdrawal, while the
// parent is stopped by the lessons. Both first meet a failing check.
for (const { who, number, shows } of [
  { who: 'a student', number: people.student, shows: '회원 탈퇴를 하기 전에' },
  { who: 'a parent with running lessons', number: people.parent, shows: '진행중인 안심결제 수업' },
]) {
  test(`${who} who refuses the standard rules reads: ${shows}`, async ({ page, control }) => {
    await signIn(page, control, number);
    await page.goto('/StdRuleAgreePage');
    await press(page, '벨모과외 표준규정에 동의하고 싶지 않아요');
    const reason = page.getByRole('textbox');
    await reason.fill('너무 길어요');
    await control.reply({ role: 'escrow', path: '/api/user/:id/check/exit', status: 500 });
    await press(page, '회원 탈퇴');
    await expectToast(page, '잠시 후 다시 시도 부탁드립니다.');

    await press(page, '벨모과외 표준규정에 동의하고 싶지 않아요');
    // The typed reason outlives the failure, so the second try needs no new typing.
    await expect(reason).toHaveValue('너무 길어요');
    await press(page, '회원 탈퇴');
    await expect(page.getByText(shows)).toBeVisible();
  });
}

test('who leaves the standard rules while agreeing to them has agreed', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.student);
  // The first press counts, also before the member's record has come.
  await control.reply({ role: 'user', path: '/api/user/init', delayMs: 1500 });
  await page.goto('/StdRuleAgreePage');
  // Keeps the agreement under way while the member presses the close button.
  await control.reply({ role: 'user', path: '/api/user/log', delayMs: 1500, times: 1 });
  await press(page, '벨모과외 표준규정에 동의합니다');
  await press(page, '닫기');
  const question = page.getByText('정말 화면을 나가시겠어요?');
  // The question appears first, as the agreement is not yet confirmed. When the confirmation
  // comes, the question has to vanish unanswered and the home screen follow.
  await expect(question).toBeVisible();
  await expectToast(page, '표준 규정에 동의하셨습니다.');
  await expect(question).toHaveCount(0);
  await expect(home(page)).toBeVisible();
});

test('a link begins neither a signup nor a withdrawal', async ({ page, control }) => {
  await page.goto('/ConsentForSignupPage?phoneNumber=01000000000');
  await expect(login(page)).toBeVisible();
  await signIn(page, control, people.tutor);
  // These screens are meant to be reached from within the app. Opened by address, even by a
  // signed-in member, each leads to the home screen instead.
  for (const name of [
    'ExitUserNoticePage?type=a',
    'ChangeAccountPage',
    'ConfirmActiveTutorModal',
  ]) {
    await page.goto(`/${name}`);
    await expect(home(page)).toBeVisible();
  }
});
