/*
 * Follows a parent who pays lesson fees through a provider's form in an iframe, by virtual account
 * or by card. Many tests start with choose, which goes from the lesson list to the provider, and
 * then break, delay or refuse one step. A payment has two of them: the escrow server is told which
 * classes are accepted, then the finance server is asked for the account or the card payment.
 * Pages are compared with the stored payment, and finance requests are counted to show that
 * nothing is paid twice. The last tests deal with terms that a parent has entered before the tutor
 * asks for money.
 */
import type { Page } from '@playwright/test';

import { comeBack } from './controls';
import { asMember, type Control, expect, expectToast, people, test } from './fixtures';
import { askAs, openClass } from './safePayment';

/**
 * One stored request for payment. It covers the classes in planIds, which shrink to the chosen
 * ones when the parent pays for fewer, and it has no accountNumber until an account is issued.
 */
interface Payment {
  id: number;
  offerId: number;
  state: string;
  isFirst?: boolean;
  planIds: number[];
  accountNumber?: string;
}

test.beforeEach(async ({ page, control }) => {
  await control.reset('safepayment');
  await asMember(page, control, people.parent);
});

/**
 * Takes the last button of that name, so a dialog's button wins over the one that opened it.
 * Pressing '결정 취소' twice relies on this: the second press confirms.
 */
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();
const items = (page: Page) => page.getByRole('checkbox', { name: /이 수업을 결제할게요/ });
const provider = (page: Page) => page.frameLocator('iframe');
const payAtProvider = (page: Page) =>
  provider(page).getByRole('button', { name: '결제하기' }).click();

/** Of the requests for first lessons, the one for two classes. */
const asked = async (control: Control): Promise<Payment> => {
  // Reads the store anew at each call. A result kept from an earlier call does not change, and
  // tests use this to compare an old account number with the new one.
  const all = await control.state<Payment>('payments');
  return all.find(({ isFirst }) => isFirst)!;
};

/** Chooses the first of two classes, and comes to the provider's page. */
async function choose(page: Page, hasForms = true) {
  await page.goto('/MyLessonListPage');
  // The second payment button belongs to the request for two classes. Since one of them stays
  // unpaid, a further question has to be confirmed before the provider's form comes up.
  await page.getByRole('button', { name: '수업료 결제' }).nth(1).click();
  await items(page).first().click();
  await press(page, '선택한 수업 결제');
  await press(page, '선택한 수업만 결제');
  // 480,000원 is the fee of the one chosen class, and its sight means that the form is ready. Tests
  // in which the form fails to load or pays by itself pass false, as the wait could fail there.
  if (hasForms) await expect(provider(page).getByText('480,000원')).toBeVisible();
}

test('a parent pays for one of two classes, and follows the money until it arrives', async ({
  page,
  control,
  errors,
}) => {
  await choose(page);
  await payAtProvider(page);
  await expect(page.getByText('아래 가상계좌로 수업료를 입금해주세요')).toBeVisible();
  const { id, accountNumber, planIds } = await asked(control);
  expect(planIds).toHaveLength(1);
  await expect(page.getByText(accountNumber!)).toBeVisible();

  await press(page, '가상계좌 재발급');
  await payAtProvider(page);
  const current = async () => (await asked(control)).accountNumber!;
  // The press returns before the new account exists, so the store is polled until the number
  // differs, and then the page is compared with it.
  await expect.poll(current).not.toBe(accountNumber);
  await expect(page.getByText(await current())).toBeVisible();
  await expect(page.getByText(accountNumber!)).toBeHidden();

  await press(page, '입금 완료');
  await press(page, '새로고침');
  await expectToast(page, '입금 확인 중입니다.');
  await page.reload();
  await expect(page.getByText('입금내역을 확인 중이에요')).toBeVisible();
  await page.request.post('/control/deposit', { data: { transactionId: id } });
  await expect(page.getByText('수업료 입금을 완료했어요!')).toBeVisible();
  expect((await asked(control)).state).toBe('completed');
  expect(errors).toEqual([]);
});

test('an account follows another phone of the parent, and asks for no money once that has paid', async ({
  page,
  control,
  signInBeside,
}) => {
  await page.request.post('/control/deposit', { data: { delayMs: 3_600_000 } });
  await choose(page);
  await payAtProvider(page);
  const account = page.getByText('아래 가상계좌로 수업료를 입금해주세요');
  await expect(account).toBeVisible();

  const other = await signInBeside(people.parent);
  const { offerId, accountNumber } = await asked(control);
  await other.goto(`/EscrowRequestPaymentPage?offerId=${offerId}`);
  await press(other, '가상계좌 재발급');
  await payAtProvider(other);
  const current = async () => (await asked(control)).accountNumber!;
  await expect.poll(current).not.toBe(accountNumber);
  await comeBack(page);
  await expect(page.getByText(await current())).toBeVisible();
  await expect(page.getByText(accountNumber!)).toBeHidden();

  // Some days later nobody is to pay into it.
  await page.clock.setSystemTime(Date.now() + 5 * 86_400_000);
  await comeBack(page);
  await expect(page.getByText('가상계좌가 만료되었습니다.')).toBeVisible();

  await press(other, '가상계좌 재발급');
  await provider(other).getByText('카드').click();
  await payAtProvider(other);
  await expect(other.getByText('수업료 입금을 완료했어요!')).toBeVisible();

  await expect(page.getByText('수업료 입금을 완료했어요!')).toBeVisible();
  await expect(account).toBeHidden();
});

test('forms that have not come are told of, and fetched by the next press', async ({
  page,
  errors,
}) => {
  // With times: 1 the first load of the script breaks and no later one, so the press on 다시 시도 gets
  // it. The failed load must not show up in errors either.
  await page.route('**/toss/sdk.js', (route) => route.abort(), { times: 1 });
  await choose(page, false);
  await expectToast(page, /결제 화면을 불러오지 못했습니다/);
  await provider(page).getByText('다시 시도', { exact: true }).click();
  await expect(provider(page).getByText('480,000원')).toBeVisible();
  await expect(provider(page).getByText('불러오지 못했어요')).toBeHidden();
  expect(errors).toEqual([]);
});

test('a card pays at once', async ({ page, control }) => {
  await choose(page);
  await provider(page).getByText('카드').click();
  await payAtProvider(page);
  await expect(page.getByText('수업료 입금을 완료했어요!')).toBeVisible();
  expect((await asked(control)).state).toBe('completed');
  // Nobody comes back to a payment that is made.
  await expect(page).toHaveURL(/\/CommonDialogModal$/);
  await page.goBack();
  await expect(page).toHaveURL(/\/MyLessonListPage/);
  await expect(page.getByRole('heading', { name: '내 수업' })).toBeVisible();
  // Nor is the list there twice.
  await page.getByRole('button', { name: '뒤로' }).click();
  await expect(page).toHaveURL(/\/MainPage/);
});

test('the page of a class leads to the payment of its next month, and tells that it is on its way', async ({
  page,
  control,
}) => {
  await openClass(page, control, '다음 달 요청함');
  await press(page, '수업료 결제');
  await press(page, '선택한 수업 결제');
  await press(page, '가상계좌 발급하기');
  // Without a path the reply fits whatever the escrow server is posted next. The payment is taken
  // but its answer lost, and the repeat has to be accepted all the same.
  await control.reply({ role: 'escrow', method: 'POST', status: 500, done: true });
  await payAtProvider(page);
  await press(page, '다시 시도');
  await expect(page.getByText('아래 가상계좌로 수업료를 입금해주세요')).toBeVisible();
  await press(page, '닫기');
  await expect(page.getByText('2개월 차 수업료 입금 내역을 확인하고 있어요')).toBeVisible();
  await press(page, '결제정보');
  await expect(page.getByText('아래 가상계좌로 수업료를 입금해주세요')).toBeVisible();
});

test('who pays on the page of a class finds the list of lessons once on the way back', async ({
  page,
}) => {
  await page.goto('/MyLessonListPage');
  await page.getByRole('radio', { name: '수업 진행중' }).click();
  // The way in is list, class, payment. One step back after paying has to lead to the list, and
  // the next one past it to the main page, so the list stands in the history once.
  await page.getByRole('group', { name: '다음 달 요청함', exact: true }).click();
  await press(page, '수업료 결제');
  await press(page, '선택한 수업 결제');
  await press(page, '가상계좌 발급하기');
  await provider(page).getByText('카드').click();
  await payAtProvider(page);
  await expect(page.getByText('수업료 입금을 완료했어요!')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/\/MyLessonListPage/);
  await press(page, '뒤로가기');
  await expect(page).toHaveURL(/\/MainPage/);
});

test('who pays the moment the provider is there has paid', async ({ page }) => {
  // The script is added before choose opens a page and runs in each frame, so it first leaves
  // those that are not the provider's srcdoc frame. It then looks again at each animation frame
  // until the agreement is filled and the button enabled, and clicks at the first chance.
  await page.addInitScript(() => {
    if (location.href !== 'about:srcdoc') return;
    const pay = () => {
      const button = document.querySelector<HTMLButtonElement>('#pay');
      const isReady = !!document.querySelector('#agreement')?.hasChildNodes();
      if (!isReady || !button || button.disabled) return requestAnimationFrame(pay);
      button.click();
    };
    pay();
  });
  await choose(page, false);
  await expect(page.getByText('아래 가상계좌로 수업료를 입금해주세요')).toBeVisible();
});

/**
 * These are spread into a reply, and what is spread later wins: { ...account, ...refusal } is a
 * finance answer with the refusal's status and body. The refusal has status 200, so it has to be
 * recognised by isSuccess.
 */
const answer = { role: 'escrow', method: 'POST', path: '/api/lesson/offer/:id/class/payment' };
const account = { role: 'finance', method: 'GET' };
const refusal = { status: 200, body: { isSuccess: false, systemMessage: '지금은 안 돼요.' } };

/** Pays the first of two classes at once, while the servers answer the payment so. */
async function payByCard(page: Page, control: Control, reply: object) {
  await choose(page);
  await provider(page).getByText('카드').click();
  await control.reply({ ...account, ...reply });
  await payAtProvider(page);
  // When this returns, the payment has reached the finance server, so a test can leave the page
  // and know that it is under way. The single request counted here is also what later counts are
  // held against.
  await expect.poll(() => control.requests({ role: 'finance' })).toHaveLength(1);
}

// Each of the two steps fails in two ways, once with nothing achieved and once with the work done
// but the answer lost. An account answer with an empty transaction counts as a failure, though it
// says isSuccess.
for (const [name, reply] of [
  ['the answer is lost', { ...answer, status: 500 }],
  ['the answer is heard, and nobody says so', { ...answer, status: 500, done: true }],
  ['the account is empty', { ...account, status: 200, body: { isSuccess: true, transaction: {} } }],
  ['the account is issued, and nobody says so', { ...account, status: 500, done: true }],
] as const) {
  test(`a payment goes through at the second try when ${name}`, async ({ page, control }) => {
    await choose(page);
    await control.reply(reply);
    await payAtProvider(page);
    await expect(page.getByText('결제를 마치지 못했어요')).toBeVisible();
    await press(page, '다시 시도');
    await expect(page.getByText('아래 가상계좌로 수업료를 입금해주세요')).toBeVisible();

    const { state, planIds, accountNumber } = await asked(control);
    expect([state, planIds.length]).toEqual(['in_progress', 1]);
    await expect(page.getByText(accountNumber!)).toBeVisible();
    const sent = await control.requests({ role: 'escrow', method: 'POST' });
    // The path is compared with itself so that a failure names it. Both tries have to send one
    // class id, so that the second does not accept the whole request.
    for (const { path, body } of sent.filter(({ path: to }) => to.endsWith('/class/payment'))) {
      expect([path, body.acceptedClassIds]).toEqual([path, [expect.any(Number)]]);
    }
  });
}

test('a refused payment says why, and another way to pay may be chosen', async ({
  page,
  control,
}) => {
  await payByCard(page, control, refusal);
  await expect(page.getByText(refusal.body.systemMessage)).toBeVisible();
  await expect(page.getByText(/인터넷/)).toBeHidden();
  await press(page, '결제 방법 다시 선택');
  await expect(provider(page).getByText('480,000원')).toBeVisible();
  await payAtProvider(page);
  await expect(page.getByText('아래 가상계좌로 수업료를 입금해주세요')).toBeVisible();
});

test('an account that was issued is found when the repeated payment is refused', async ({
  page,
  control,
}) => {
  await choose(page);
  await control.reply({ ...account, status: 500, done: true });
  await payAtProvider(page);
  // The first try has issued an account although its answer was lost. When the repeat is refused,
  // the page must show that account rather than the refusal.
  await control.reply({ ...account, ...refusal });
  await press(page, '다시 시도');
  await expect(page.getByText((await asked(control)).accountNumber!)).toBeVisible();
});

test('a payment refused for a request that is gone leads back to the lessons', async ({
  page,
  control,
}) => {
  await choose(page);
  await control.reply({ ...account, ...refusal, delayMs: 1500 });
  await payAtProvider(page);
  // The refusal takes 1.5 seconds. Within them, once the finance request is in, the request for
  // payment is made to look withdrawn, so the page finds it gone when it looks after the refusal.
  await expect.poll(() => control.requests({ role: 'finance' })).toHaveLength(1);
  const { role, path } = answer;
  const body = { isSuccess: false, alertMessage: '취소된 결제 요청이에요.' };
  await control.reply({ role, path, method: 'GET', body });
  await expectToast(page, refusal.body.systemMessage);
  await expect(page.getByRole('heading', { name: '내 수업' })).toBeVisible();
});

for (const next of ['다시 시도', '나가기']) {
  test(`a payment by card whose answer got lost is made once, and told after "${next}"`, async ({
    page,
    control,
  }) => {
    await payByCard(page, control, { status: 500, done: true });
    await press(page, next);
    await expect(page.getByText('수업료 입금을 완료했어요!')).toBeVisible();
    // Both choices have to find out that the payment was made without asking the finance server
    // again, or the card would be charged twice.
    expect(await control.requests({ role: 'finance' })).toHaveLength(1);
  });
}

test('who goes back during a slow payment, and presses again, is told once that it is made', async ({
  page,
  control,
}) => {
  await payByCard(page, control, { delayMs: 3000 });
  await page.goBack();
  await page.getByRole('button', { name: '수업료 결제' }).nth(1).click();
  // Accepting one class has cut the request down to it, so the single item is the class being
  // paid.
  await expect(items(page)).toHaveCount(1);
  const news = page.getByText('수업료 입금을 완료했어요!');
  await expect(news.first()).toBeVisible();
  await expect(news).toHaveCount(1);
});

test('who follows a notice during a slow payment hears in passing that it is made', async ({
  page,
  control,
}) => {
  await payByCard(page, control, { delayMs: 2000 });
  await control.push({ data: { landing: 'user_auth' }, opened: true });
  await expectToast(page, '수업료 입금을 완료했어요!');
  await expect(page.getByRole('heading', { name: '인증 관리' })).toBeVisible();
  expect((await asked(control)).state).toBe('completed');
});

test('who goes back during a slow payment, and pays again, pays once', async ({
  page,
  control,
}) => {
  // Eight seconds leave time for a whole second round of choosing and paying. That round is
  // stopped before it reaches the finance server, which has counted one request.
  await payByCard(page, control, { delayMs: 8000 });
  await page.goBack();
  await page.getByRole('button', { name: '수업료 결제' }).nth(1).click();
  await expect(items(page)).toHaveCount(1);
  await items(page).click();
  await press(page, '선택한 수업 결제');
  await press(page, '가상계좌 발급하기');
  await provider(page).getByText('카드').click();
  await payAtProvider(page);
  await expectToast(page, '이미 결제를 진행하고 있는 수업이에요.');
  await expect(page.getByText('수업료 입금을 완료했어요!')).toBeVisible();
  expect(await control.requests({ role: 'finance' })).toHaveLength(1);
});

test('who leaves before the account has come finds it again, and pays no second time', async ({
  page,
  control,
}) => {
  await choose(page);
  await control.reply({ ...account, status: 500, done: true });
  await payAtProvider(page);
  await press(page, '나가기');
  await expect(page.getByRole('heading', { name: '내 수업' })).toBeVisible();
  const { offerId, accountNumber } = await asked(control);
  await page.goto(`/EscrowRequestPaymentPage?offerId=${offerId}`);
  await expect(page.getByText(accountNumber!)).toBeVisible();
});

test('an account issued anew takes the place of the old one, though its answer is lost', async ({
  page,
  control,
}) => {
  await choose(page);
  await payAtProvider(page);
  await expect(page.getByText('아래 가상계좌로 수업료를 입금해주세요')).toBeVisible();
  const { accountNumber: old } = await asked(control);
  await press(page, '가상계좌 재발급');
  await control.reply({ ...account, status: 500, done: true });
  await payAtProvider(page);
  await expect(page.getByText('결제를 마치지 못했어요')).toBeVisible();
  // Going back must not bring up the old account: the new one has been issued, though the page was
  // not told.
  await page.goBack();
  await expect(page.getByText((await asked(control)).accountNumber!)).toBeVisible();
  await expect(page.getByText(old!)).toBeHidden();
});

test('a request that the tutor has taken back is not paid', async ({ page, control }) => {
  await choose(page);
  const alertMessage = '취소된 결제 요청이에요.';
  await control.reply({ ...answer, status: 200, body: { isSuccess: false, alertMessage } });
  await payAtProvider(page);
  await expectToast(page, alertMessage);
  await expect(page.getByRole('heading', { name: '내 수업' })).toBeVisible();
  // The first step is refused, so the finance server is not asked and the stored request stays as
  // it was.
  expect(await control.requests({ role: 'finance' })).toEqual([]);
  expect((await asked(control)).state).toBe('requested');

  const { role, path } = answer;
  await control.reply({ role, path, method: 'GET', body: { isSuccess: false, alertMessage } });
  await page.getByRole('button', { name: '수업료 결제' }).nth(1).click();
  await expect(page.getByRole('heading', { name: alertMessage })).toBeVisible();
  await press(page, '내 수업 보기');
  await expect(page.getByRole('heading', { name: '내 수업' })).toBeVisible();
});

test('who pays for nothing refuses the whole request', async ({ page, control }) => {
  await page.goto('/MyLessonListPage');
  const open = page.getByRole('button', { name: '수업료 결제' });
  await open.nth(1).click();
  await expect(items(page)).toHaveCount(2);
  await control.reply({ ...answer, status: 500, done: true });
  // No class is ticked, so this press leads to the refusal of the whole request. Its answer is
  // lost, yet the page has to report it as done.
  await press(page, '선택한 수업 결제');
  await press(page, '결제 요청 거절');
  await expectToast(page, '결제 요청을 거절했어요.');
  await expect(items(page)).toHaveCount(0);
  expect((await asked(control)).state).toBe('rejected');
});

// place names the locator method that is called below, first() or last(), and as const keeps it
// narrow enough for TypeScript to allow told[place](). method and path pick out the request that
// saves the change.
for (const [name, place, method, path] of [
  ['first lessons', 'first', 'POST', '/matching/escrow'],
  ['the lessons after a trial', 'last', 'PATCH', '/continue'],
] as const) {
  test(`a parent changes what was agreed of ${name}, and takes it back`, async ({
    page,
    control,
  }) => {
    await page.goto('/MyLessonListPage');
    const told = page.getByRole('button', { name: '내가 입력한 수업정보 보기' });
    await expect(told).toHaveCount(2);
    await told[place]().click();
    await press(page, '수정');
    const fee = page.getByLabel('첫 달 수업료');
    // The leading zero is dropped, which leaves 999, and that is not accepted as a fee.
    await fee.fill('0999');
    await expect(fee).toHaveValue('999');
    await page.getByRole('button', { name: '입력 완료' }).click({ force: true });
    await expectToast(page, '정확한 수업료를 입력해주세요.');
    await fee.fill('450000');
    await press(page, '닫기');
    await press(page, '계속 진행하기');
    await page.getByRole('button', { name: '입력 완료' }).dblclick();
    await expect(page.getByText('450,000원').last()).toBeVisible();
    const sent = await control.requests({ role: 'escrow', method });
    expect(sent.filter(({ path: to }) => to.endsWith(path))).toHaveLength(1);

    await press(page, '결정 취소');
    await press(page, '결정 취소');
    await expect(told).toHaveCount(1);
  });
}

for (const [name, place, isHeard] of [
  ['first lessons', 'first', true],
  ['first lessons, and hears nothing of it', 'first', false],
  ['the lessons after a trial', 'last', true],
] as const) {
  test(`a parent who still reads the own decision is led on once the tutor asks for ${name}`, async ({
    page,
    control,
  }) => {
    // Live news is cut off before the page loads, so the parent learns of the tutor's request on
    // trying to take the decision back.
    if (!isHeard) await page.route('**/liveChat/**', (route) => route.abort());
    await page.goto('/MyLessonListPage');
    const told = page.getByRole('button', { name: '내가 입력한 수업정보 보기' });
    await expect(told).toHaveCount(2);
    await told[place]().click();
    await expect(page.getByText(/선생님이 수업료 결제를 요청하면/)).toBeVisible();

    const plan = { firstLessonDate: '2030-01-01', totalSessionCount: 4, lessonFee: 410_000 };
    if (place === 'first') {
      const offers = await control.state<{ id: number; parentEntry?: object }>('offers');
      const { id } = offers.find(({ parentEntry }) => parentEntry)!;
      await askAs(page, '101', `POST /api/lesson/offer/${id}/class`, { classes: [{ plan }] });
    } else {
      const classes = await control.state<{ id: number; continued?: object }>('classes');
      const { id } = classes.find(({ continued }) => continued)!;
      plan.firstLessonDate = new Date().toISOString().slice(0, 10);
      await askAs(page, '101', `PATCH /api/lesson/class/${id}/continue`, { class_: { plan } });
    }

    if (!isHeard) {
      await press(page, '결정 취소');
      await press(page, '결정 취소');
      await expectToast(page, /선생님이 이미 수업료 결제를 요청했어요/);
    }
    // Whether told live or by the refused withdrawal, the parent ends at the classes to pay for.
    await expect(items(page)).toBeVisible();
  });
}
