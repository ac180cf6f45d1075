/*
 * Follows a tutor's first request for a fee after a trial, from the bank account over the form to
 * the page that confirms it. Along the way the tests change their mind, remove a class again,
 * decline to go on, or get a refused or lost answer. In the end the state may hold just one
 * request of the typed fee. One test keeps the parent's page open beside the tutor's to see the
 * request arrive there.
 */
import type { Page } from '@playwright/test';

import { press } from './controls';
import { expect, people, test } from './fixtures';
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

async function send(page: Page) {
  await press(page, '결제 요청');
  await confirm(page);
}

/**
 * Looks up calls that were made, so the path carries the tutor's real id, unlike the patterns with
 * :id that choose which calls get a prepared answer.
 */
const REGISTERED = { method: 'POST', path: '/api/lesson/tutor/101/escrow/account' };

test('a tutor asks for the first fee that the parent has named, and the parent is to pay it', async ({
  page,
  control,
  signInBeside,
}) => {
  await openWaiting(page, control);
  await page.getByText('채팅내역 보기').click();
  await page.getByText('수업료 결제를 요청해주세요').click();
  await fillAccount(page);
  await passAccount(page);

  // The parent waits in the room, which can't be loaded again.
  const parent = await signInBeside(people.parent);
  // The test knows no room id, so it takes it from the newest JoinRoom call, which the tutor's
  // page made by opening the chat. It relies on the id being the first value in the body.
  const [{ body }] = (await control.requests({ path: 'JoinRoom' })).slice(-1);
  await parent.goto(`/ChatRoomPage?roomId=${Object.values(body)[0]}`);
  await expect(field(parent, '메시지')).toBeEditable();
  // Blocks later loads of the room's messages. The route comes after the field has become
  // editable, so the first load isn't hit, and what the parent sees from then on has to arrive
  // another way.
  await parent.route('**/api/chat?*roomId=*', (route) => route.abort());

  await expect(picker(page, '첫 수업일')).toHaveText(/월/);
  // The parent has already named a day and a fee, so both stand in the form before the tutor types
  // anything.
  await expect(field(page, '수업료')).toHaveValue('400000');
  await picker(page, '과외 유형').click();
  await page.getByText('시범과외').click();
  // Closing the page about trials without agreeing must leave the type as it was.
  await press(page, '닫기');
  await expect(picker(page, '과외 유형')).toHaveText('정규과외');
  await picker(page, '수업 과목').click();
  await page.getByRole('checkbox', { name: '수학', exact: true }).click();
  await press(page, '선택 완료');
  await field(page, '수업 횟수').fill('8');
  await field(page, '수업료').fill(String(FEE));

  await press(page, '수업 추가');
  await picker(page, '수업 과목').last().click();
  // A subject that the first class has taken can't be chosen for the second, while a related one
  // is still free.
  await expect(page.getByRole('checkbox', { name: '수학', exact: true })).toBeDisabled();
  await page.getByRole('checkbox', { name: '수학내신' }).click();
  await press(page, '선택 완료');
  await press(page, '수업 2 삭제');
  await press(page, '삭제하기');

  await send(page);
  await expect(page).toHaveURL(/EscrowPaymentRequestInfoPage/);
  expect(await requestsFor(control, FEE)).toHaveLength(1);

  await press(parent, '결제 요청 확인하기');
  await expect(parent.getByText('370,000원')).toBeVisible();
});

test('a tutor who will not go on after the trial hears no more of it', async ({
  page,
  control,
}) => {
  await openWaiting(page, control);
  await press(page, '결제 요청하기');
  await press(page, '이 학부모님과 과외를 진행하지 않아요');
  await press(page, '확인했어요');
  await expect(page.getByText('채팅내역 보기')).toBeVisible();
  await expect(page.getByRole('button', { name: '결제 요청하기' })).toBeHidden();
});

test('a tutor changes where the fees go', async ({ page, control }) => {
  await openWaiting(page, control);
  await press(page, '변경');
  await fillAccount(page);
  await picker(page, '은행').click();
  await page.getByText('토스뱅크').click();
  await field(page, '계좌번호').fill('1000-1234-5678');
  // Two quick presses must register the account once, which the count of calls at the end
  // confirms.
  await page.getByRole('button', { name: '변경', exact: true }).last().dblclick();
  await press(page, '확인');
  await expect(page.getByText('토스뱅크 100012')).toBeVisible();
  expect(await control.requests(REGISTERED)).toHaveLength(1);
});

const ACCOUNT = { method: 'POST', path: '/api/lesson/tutor/:id/escrow/account' };
const REQUEST = { method: 'PATCH', path: '/api/lesson/class/:id/continue' };

// A refused answer comes with status and body but no change behind it, while a lost one hides a
// change that was made. The tutor sends again in both cases, and both have to end with a single
// request.
for (const [mishap, answer] of Object.entries({
  refused: { body: { isSuccess: false } },
  lost: { status: 504, done: true },
})) {
  test(`a request for money whose answers are ${mishap} is sent again, and waits once`, async ({
    page,
    control,
  }) => {
    await openWaiting(page, control);
    await press(page, '결제 요청하기');
    await fillAccount(page);
    await control.reply({ ...ACCOUNT, ...answer });
    // The wait is set up before the press, because an answer that has already come can't be
    // awaited any more.
    const refused = page.waitForResponse(
      (response) => response.request().method() === 'POST' && response.url().includes('/account'),
    );
    await passAccount(page);
    await refused;
    await press(page, '취소');
    // The failed try must not cost the tutor what was typed, so the address is still there after
    // the sheet is cancelled.
    await expect(field(page, '이메일 주소')).toHaveValue('minji@example.com');
    await passAccount(page);

    await field(page, '수업 횟수').fill('8');
    await field(page, '수업료').fill(String(FEE));
    await control.reply({ ...REQUEST, ...answer });
    const failed = page.waitForResponse((response) => response.url().includes('/continue'));
    await send(page);
    await failed;
    await expect(field(page, '수업료')).toHaveValue(String(FEE));
    await send(page);
    await expect(page).toHaveURL(/EscrowPaymentRequestInfoPage/);
    // The lessons begin in more than a week.
    await expect(page.getByText(/시작되기 7일 전에 결제 요청 메시지를 전송할게요/)).toBeVisible();
    expect(await requestsFor(control, FEE)).toHaveLength(1);
  });
}
