/*
 * Follows a tutor who asks for money again, be it for the next month, for make-up lessons or to
 * correct a request that is still waiting. The tests fill the forms as a tutor would, then count
 * the requests in the state behind control, because a doubled or leftover request might not show
 * on the screen. Each test begins from the same reset state and either opens a class by its title
 * or starts at a waiting request. Several of them also cover the moment when the parent pays first
 * or an answer gets lost.
 */
import type { Page } from '@playwright/test';

import { press } from './controls';
import { deposit } from './deals';
import { asMember, type Control, expect, expectToast, people, test } from './fixtures';
import {
  confirm,
  FEE,
  field,
  fillAccount,
  openWaiting,
  passAccount,
  picker,
  requestsFor,
} from './payments';

test.beforeEach(({ control }) => control.reset('safepayment'));

/**
 * The id is looked up by title, so tests can name a class in words. A title that the state doesn't
 * hold fails at once, when id is read from undefined.
 */
async function openClass(page: Page, control: Control, title: string, tab = 0) {
  const classes = await control.state<{ id: number; title?: string }>('classes');
  const { id } = classes.find((one) => one.title === title)!;
  await page.goto(`/EscrowMyLessonDetailPage?classId=${id}&initialTabIndex=${tab}`);
}

/**
 * The index chooses among pickers that share a label, as when several lessons each have a day. The
 * 15th of the month on show is taken, and the wait for the sheet to go keeps it from covering the
 * next press.
 */
async function chooseDay(page: Page, label: string, index = 0) {
  await picker(page, label).nth(index).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByText('15', { exact: true }).click();
  await expect(sheet).toBeHidden();
}

/**
 * Matches each div that holds both the text and a button, so the wrappers around a card match as
 * well. Elements come in document order with the outer ones first, which is why pressOn takes the
 * last match to get the innermost.
 */
const card = (page: Page, text: string) =>
  page.locator('div').filter({ hasText: text, has: page.getByRole('button') });
const pressOn = (page: Page, text: string, name: string) =>
  card(page, text).last().getByRole('button', { name, exact: true }).click();

async function sendAgain(page: Page) {
  await press(page, '다시 결제 요청');
  await confirm(page);
}

test('a tutor asks for the next month, sees the request, and corrects it before it is paid', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  await openClass(page, control, '한 달을 마침');
  await page
    .getByRole('button', { name: /결제 요청/ })
    .first()
    .click();
  await fillAccount(page);
  await passAccount(page);
  await expect(page.getByRole('heading', { name: /2개월 차 수업료 결제를/ })).toBeVisible();
  // One month is finished, so the form is for the second and already holds four lessons. The first
  // day is left open, and the press below has to name it.
  await expect(field(page, '수업 횟수')).toHaveValue('4');
  await field(page, '수업 횟수').click();
  // The force option skips the checks that would hold back a click on a button that isn't ready.
  // The press has to get through, so that the form can say what is missing.
  await page.getByRole('button', { name: '결제 요청' }).click({ force: true });
  await expectToast(page, '첫 수업일을 선택해주세요.');
  await chooseDay(page, '첫 수업일');
  await press(page, '결제 요청');
  await confirm(page);

  await expect(page.getByText('이 안심결제 수업이 지속되면?')).toBeVisible();
  await press(page, '수업정보 수정하고 다시 결제 요청하기');
  await field(page, '수업료').fill(String(FEE));
  await sendAgain(page);
  // The class beneath knows of it, too.
  await expect(page.getByText('370,000원')).toHaveCount(2);
  await expect(page.getByText('이 안심결제 수업이 지속되면?')).toBeVisible();
  // The sheet is pressed twice when confirming, so a count of one also shows that the correction
  // was not sent twice.
  expect(await requestsFor(control, FEE)).toHaveLength(1);

  // A correction of what is paid by now would ask for one more month.
  await press(page, '수업정보 수정하고 다시 결제 요청하기');
  await field(page, '수업료').fill(String(FEE + 1000));
  // The newest payment is the one just corrected. It is paid while the form is already open with a
  // new fee, so the form learns of it only when it sends.
  const { id } = (await control.state<{ id: number }>('payments')).at(-1)!;
  await deposit(page, { transactionId: id });
  await sendAgain(page);
  await expect(page.getByText('결제정보를 수정할 수 없습니다')).toBeVisible();
  // The refused fee of 371,000 differs from the accepted 370,000, so a request left behind by the
  // refusal would be found here.
  expect(await requestsFor(control, FEE + 1000)).toHaveLength(0);
});

test('a tutor corrects what follows a trial, and turns it into a short course', async ({
  page,
  control,
}) => {
  await openWaiting(page, control);
  await press(page, '결제 요청하기');
  await fillAccount(page);
  await passAccount(page);
  await field(page, '수업 횟수').fill('8');
  await press(page, '결제 요청');
  await confirm(page);

  await expect(page.getByText(/받을 수 있는 혜택 7/)).toBeVisible();
  await press(page, '수업정보 수정하고 다시 결제 요청하기');
  // The correction starts from what was asked for. The 8 typed before has to come back, not the
  // number that a new form would propose.
  await expect(field(page, '수업 횟수')).toHaveValue('8');
  await picker(page, '과외 유형').click();
  await page.getByText('단기과외').click();
  await page.getByText('위 내용에 동의합니다.').click();
  await press(page, '확인');
  await field(page, '수업료').fill(String(FEE));
  await sendAgain(page);
  await expect(page.getByText('370,000원')).toBeVisible();
  await expect(page.getByText('단기과외')).toBeVisible();
  expect(await requestsFor(control, FEE)).toHaveLength(1);
});

test('a tutor asks for make-up lessons, and changes one of them', async ({ page, control }) => {
  await asMember(page, control, people.tutor);
  await openClass(page, control, '한 달을 마침', 1);
  await press(page, '보충수업 결제 요청하기');
  await fillAccount(page);
  await passAccount(page);
  await press(page, '보충수업 추가');
  await press(page, '보충수업 추가');
  // The one lesson at hand and the two added make three. The index fills row 0 with 51000, row 1
  // with 52000 and row 2 with 53000.
  for (const [index, fee] of ['51000', '52000', '53000'].entries()) {
    await chooseDay(page, '수업 날짜', index);
    await field(page, '수업료').nth(index).fill(fee);
  }
  await press(page, '수업 2 삭제');
  await press(page, '삭제하기');
  // With the middle lesson gone, the third moves up, so row 1 must read 53000. A form that dropped
  // the wrong row would show 52000 here.
  await expect(field(page, '수업료').nth(1)).toHaveValue('53000');
  await press(page, '결제 요청');
  await confirm(page);
  await expect(page.getByText('2개의 보충수업료 결제를 요청했어요!')).toBeVisible();
  await press(page, '확인');

  // The last card is the lesson for 53000. It becomes 54000, while the one for 51000 has to stay
  // as it was.
  await page.getByRole('button', { name: '수정하고 재요청' }).last().click();
  await field(page, '수업료').fill('54000');
  await sendAgain(page);
  await expect(page.getByText('54,000원')).toBeVisible();
  await expect(page.getByText('51,000원')).toBeVisible();
});

test('a tutor asks for other classes than at first, and the parent reads of them', async ({
  page,
  control,
  signInBeside,
}) => {
  await openWaiting(page, control);
  await pressOn(page, '수업 2', '수정하고 재요청');
  await press(page, '수업 추가');
  await page.getByRole('button', { name: '다시 결제 요청' }).click({ force: true });
  await expectToast(page, '수업 3의 첫 수업일을 선택해주세요.');
  // The lessons are removed from the end, so that 수업 2 still has its number when its turn comes.
  for (const name of ['수업 3 삭제', '수업 2 삭제']) {
    await press(page, name);
    await press(page, '삭제하기');
  }
  await field(page, '수업료').fill(String(FEE));
  await sendAgain(page);
  await expect(page.getByText('370,000원')).toBeVisible();
  expect(await requestsFor(control, FEE)).toHaveLength(1);

  const parent = await signInBeside(people.parent);
  await parent.goto('/MyLessonListPage');
  await expect(parent.getByText('370,000원')).toBeVisible();
});

const CORRECTION = { method: 'PATCH', path: '/api/lesson/class/:id/plan/:planId/payment' };

test('a refused request is corrected once, though the answer got lost, and can be changed again', async ({
  page,
  control,
}) => {
  await openWaiting(page, control);
  const cards = page.getByRole('button', { name: '결제 요청 취소' });
  // The cancel button names no card, so the path climbs two elements to the part that also holds
  // the button for asking again.
  await cards.first().locator('xpath=../..').getByText('수정하고 재요청').click();
  await field(page, '수업료').fill(String(FEE));
  // The correction is carried out, but its answer is a 504, so the tutor sees a failure where
  // there was none. The form must keep its fee, and sending it again must not leave two requests.
  await control.reply({ ...CORRECTION, status: 504, done: true });
  const lost = page.waitForResponse((response) => response.status() === 504);
  await sendAgain(page);
  await lost;
  await expect(field(page, '수업료')).toHaveValue(String(FEE));
  await sendAgain(page);
  await expect(page.getByText('370,000원')).toBeVisible();
  expect(await requestsFor(control, FEE)).toHaveLength(1);

  await pressOn(page, '370,000원', '수정하고 재요청');
  await field(page, '수업료').fill(String(FEE + 1000));
  await sendAgain(page);
  await expect(page.getByText('371,000원')).toBeVisible();
  // Both counts are needed: the old fee falls to zero because its request was replaced, and the
  // new fee stands exactly once.
  expect(await requestsFor(control, FEE)).toHaveLength(0);
  expect(await requestsFor(control, FEE + 1000)).toHaveLength(1);
});

test('nothing changes once the parent pays', async ({ page, control }) => {
  await openWaiting(page, control);
  await pressOn(page, '수업 2', '수정하고 재요청');
  const alertMessage = '이미 결제를 진행하고 있어요.';
  // The server refuses the change with a message, as it would when the parent is already paying.
  // The tutor then gets a notice instead of an endless retry, and the request goes on waiting as
  // before.
  await control.reply({
    method: 'POST',
    path: '/api/lesson/offer/:id/class',
    body: { isSuccess: false, alertMessage },
  });
  await sendAgain(page);
  await expect(page.getByText('결제정보를 수정할 수 없습니다')).toBeVisible();
  await press(page, '확인');
  await expect(page.getByText('결제 요청중', { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: '다시 결제 요청' })).toBeHidden();
});
