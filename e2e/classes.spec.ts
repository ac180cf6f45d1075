/*
 * Plays the tutor's and the parent's side of classes under safe payment: asking for money,
 * deciding after a trial, journals, ending and paybacks. One side is usually a page, and the other
 * is a second page or a direct call through `askAs`, so that a change comes in while the first
 * page shows an older state. `classCalled` and `control.state` then tell what the server really
 * holds. The tests change shared records, which is why these are put back before each of them.
 */
import type { Page } from '@playwright/test';

import { showAllRows } from './controls';
import { asMember, expect, expectToast, people, test } from './fixtures';
import { confirm, FEE, field, fillAccount, passAccount, picker } from './payments';
import { askAs, button, classCalled, openClass, shows, type StoredClass } from './safePayment';

/** The list of lessons under safe payment, with one of its three parts. */
async function openList(page: Page, chip: string) {
  await page.goto('/MyLessonListPage');
  await page.getByRole('tab', { name: '안심결제', exact: true }).click();
  await page.getByRole('radio', { name: chip }).click();
}

/** What a parent tells of the lessons after a trial, up to the last press. */
async function fillDecision(parent: Page) {
  // The first press opens a question, and the button that confirms it has the same name, so the
  // second one is looked for inside the dialog. One month on, the 10th lies ahead whatever day the
  // test runs on.
  await button(parent, '정규수업 진행').click();
  await parent.getByRole('dialog').getByRole('button', { name: '정규수업 진행' }).click();
  await button(parent, '날짜 선택').click();
  await button(parent, '다음 달').click();
  await button(parent, /월 10일$/).click();
  await parent.getByRole('textbox', { name: '첫 달 수업료' }).fill('410000');
}

// Tests here finish classes and drop requests, and several begin with the same class. Without the
// reset their result would depend on the order they run in.
test.beforeEach(({ control }) => control.reset('safepayment'));

test('a tutor sees what to do next for each class, and opens one with one press', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  await openList(page, '수업 진행중');
  await expect(page.getByRole('radio', { name: '수업 진행중' })).toBeChecked();
  // Exact, so that a class whose title merely contains these words is not taken for this one.
  const card = page.getByRole('group', { name: '한 달을 마침', exact: true });
  await expect(card).toContainText('4/4 회차');
  await expect(card).toContainText('다음 수업을 위해 수업료 결제를 요청해주세요');

  await card.click();
  await shows(page, /2개월 차 수업료 결제를 요청해주세요/);
  await expect(button(page, '수업료 결제 요청하기')).toBeVisible();
  await page.goBack();
  await expect(card).toBeVisible();
});

test('a tutor drops a request that the parent has refused, and it is gone for good', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  await showAllRows(page);
  await openList(page, '결제 요청중');
  // A locator is looked up anew at each use. Once the first request is gone, the same constant
  // means the next one, and further down the button on the page of a class.
  const cancel = button(page, '결제 요청 취소').first();
  // A dropped request stays in the records and is marked `isReplaced`, so the marked ones are
  // counted and not the rows that remain.
  const before = (await control.state('payments')).filter(({ isReplaced }) => isReplaced).length;

  await cancel.click();
  // Closing the question must change nothing; the same button is there for the next press.
  await button(page, '닫기').click();
  await cancel.click();
  const refusal = { isSuccess: false, alertMessage: '지금은 취소할 수 없어요.' };
  // A refusal can come with status 200. The page has to look at `isSuccess` and show the message,
  // not take the answer for a success.
  await control.reply({ role: 'escrow', method: 'DELETE', status: 200, body: refusal });
  await button(page, '요청 취소').click();
  await expectToast(page, '지금은 취소할 수 없어요.');

  await cancel.click();
  await button(page, '요청 취소').click();
  await expectToast(page, /수업료 결제 요청이 삭제되었습니다/);
  // Exactly one more than before: neither the closed question nor the refused try may have dropped
  // anything.
  await expect
    .poll(
      async () => (await control.state('payments')).filter(({ isReplaced }) => isReplaced).length,
    )
    .toBe(before + 1);

  const others = button(page, '결제 요청 취소');
  await expect(others).toHaveCount(2);
  await others.last().click();
  // The server drops the request and still answers 500. The list has to go from two to one instead
  // of keeping a request that no longer exists.
  await control.reply({ role: 'escrow', method: 'DELETE', status: 500, done: true });
  await button(page, '요청 취소').click();
  await expect(others).toHaveCount(1);

  // The page of a class offers the same.
  await openClass(page, control, '다음 달 거절됨');
  await cancel.click();
  await button(page, '요청 취소').click();
  // With the refused request gone, the class is back at the step where the tutor can ask for the
  // second month.
  await shows(page, /2개월 차 수업료 결제를 요청해주세요/);
});

test('a request that another phone drops during the question takes no other along', async ({
  page,
  control,
  signInBeside,
}) => {
  await asMember(page, control, people.tutor);
  await openList(page, '결제 요청중');
  // Counts the refused requests that are still standing, read from the server because the two
  // pages may show different states.
  const left = async () =>
    (await control.state('payments')).filter(
      ({ state, isReplaced }) => state === 'rejected' && !isReplaced,
    ).length;
  const before = await left();
  await button(page, '결제 요청 취소').first().click();

  const other = await signInBeside(people.tutor);
  await openList(other, '결제 요청중');
  const first = page.getByText('학부모님이 수업료 결제 요청을 거절했어요').first();
  // The text of the first entry is kept to notice when the list beneath the open question moves
  // up. That is the dangerous moment, since another request then stands in the first place.
  const shown = await first.locator('xpath=../..').innerText();
  await button(other, '결제 요청 취소').first().click();
  await button(other, '요청 취소').click();
  await expect(other.getByText(/수업료 결제 요청이 삭제되었습니다/)).toBeVisible();
  // `shown` was read as inner text, so it has to be compared as inner text too; otherwise
  // differences in white space alone would count as a change.
  await expect(first.locator('xpath=../..')).not.toHaveText(shown, { useInnerText: true });
  // The question belongs to a request that is already gone. The press may confirm that, but must
  // not drop the one that has moved up.
  await button(page, '요청 취소').click();
  await expectToast(page, /수업료 결제 요청이 삭제되었습니다/);
  // One request is gone although both phones pressed: 3 go down to 2, not to 1.
  expect(await left()).toBe(before - 1);
});

test('a trial ends when the server agrees, and not before', async ({ page, control }) => {
  await asMember(page, control, people.parent);
  await openClass(page, control, '시범을 마침');
  // Used twice: the first time the server refuses, the second time it agrees.
  const end = async () => {
    await button(page, '시범과외로 종료').click();
    await button(page, '확인').click();
  };
  const refusal = { isSuccess: false, alertMessage: '이미 다음 수업을 요청했어요.' };
  await control.reply({ path: '/api/lesson/class/:id/finish', status: 200, body: refusal });
  await end();
  await expectToast(page, '이미 다음 수업을 요청했어요.');
  // After the refusal the class still offers to end the trial, so the page did not run ahead of
  // the server.
  await expect(button(page, '시범과외로 종료')).toBeVisible();

  await end();
  // The button stays after the end with another label, and a press on it explains the state
  // instead of doing anything.
  await button(page, '시범과외로 종료됨').click();
  await expectToast(page, '시범과외로 종료된 수업입니다.');
  expect((await classCalled(control, '시범을 마침')).state).toBe('finished');
});

test('a trial that has ended goes on, and the other side hears of it when it answers', async ({
  page,
  control,
  signInBeside,
}) => {
  const title = '시범을 마침';
  await asMember(page, control, people.tutor);
  await openClass(page, control, title);
  // The tutor's question is left open here and answered at the very end, when the class has moved
  // on twice.
  await button(page, '시범과외로 종료').click();

  const parent = await signInBeside(people.parent);
  await openClass(parent, control, title);
  await button(parent, '시범과외로 종료').click();
  await button(parent, '확인').click();
  await expect(button(parent, '시범과외로 종료됨')).toBeVisible();
  await fillDecision(parent);
  await button(parent, '입력 완료').click();
  await shows(parent, '선생님의 정규수업 결제 요청을 기다리고 있어요');
  // The parent has ended the trial and then decided to go on, so the class is in progress again,
  // which the tutor's page does not know yet.
  expect((await classCalled(control, title)).state).toBe('in_progress');
  await parent.goto('about:blank');

  // The answer to the old question must not end a class that goes on. The tutor is told of the
  // parent's decision, and the state on the server stays as it was.
  await page.getByRole('dialog').getByRole('button', { name: '시범과외로 종료' }).click();
  await expectToast(page, '학부모님이 정규수업을 진행하기로 결정했어요.');
  await expect(button(page, '결제 요청하기')).toBeVisible();
  expect((await classCalled(control, title)).state).toBe('in_progress');
});

test('a parent who decides after the tutor has asked for money is led to the payment', async ({
  page: parent,
  control,
  signInBeside,
}) => {
  const title = '시범을 마침';
  await asMember(parent, control, people.parent);
  await openClass(parent, control, title);
  // The parent's form is filled in but not sent. The tutor asks for money in between, so the form
  // is out of date when it is sent below.
  await fillDecision(parent);

  const tutor = await signInBeside(people.tutor);
  await openClass(tutor, control, title);
  await button(tutor, '정규수업으로 전환').click();
  await fillAccount(tutor);
  await passAccount(tutor);
  await picker(tutor, '첫 수업일').click();
  // The space before the 2 and the end of the text keep the 12th and the 22nd out.
  await button(tutor, /월 2일$/).click();
  await field(tutor, '수업 횟수').fill('8');
  await field(tutor, '수업료').fill(String(FEE));
  await button(tutor, '결제 요청').click();
  await confirm(tutor);
  await expect(tutor).toHaveURL(/EscrowPaymentRequestInfoPage/);
  await tutor.goto('about:blank');

  await button(parent, '입력 완료').click();
  await expectToast(parent, /선생님이 이미 정규수업 결제를 요청했어요/);
  // The tutor's request counts now, and not the 410,000 that the parent has typed.
  await shows(parent, '370,000원');
  await button(parent, '수업료 결제').click();
  await expect(parent).toHaveURL(/EscrowRequestPaymentPage/);
  // The lessons that are paid, not the trial before them.
  await shows(parent, '수업 시작일');
  await shows(parent, '8회');
});

test('a list that stands open shows what the tutor asks for', async ({ page, control }) => {
  const offers = await control.state<{ id: number; tutorId: string }>('offers');
  // A class does not name its tutor. It leads to an offer by `offerId`, and the offer holds the
  // `tutorId`.
  const isTaught = ({ offerId }: StoredClass) =>
    offers.some(({ id, tutorId }) => id === offerId && tutorId === '102');
  const { id } = (await control.state<StoredClass>('classes')).find(isTaught)!;
  await asMember(page, control, people.parent);
  await openList(page, '결제 필요');
  await button(page, '전체').click();
  // Narrowed to one tutor, the list is empty at first, so what shows up later can come just from
  // the new request. The pattern fixes the beginning of the label and leaves its end open.
  await page.getByRole('radio', { name: /^도윤쌤/ }).click();
  await shows(page, '결제가 필요한 수업이 없어요');
  const session = { makeUpSessionLessonDate: '2027-02-01', makeUpSessionLessonFee: 30_000 };
  // Asks the server directly as the tutor while the parent's list stands open. The fee of 30,000
  // has to appear there without a reload.
  await askAs(page, '102', `POST /api/lesson/class/${id}/session/make-up`, { sessions: [session] });
  await shows(page, '30,000원');
});

test('a tutor who comes back to a class sees that its journal was confirmed', async ({
  page,
  control,
}) => {
  const title = '일지 확인 전';
  await asMember(page, control, people.tutor);
  await openClass(page, control, title, '수업일지');
  // Hidden copies of the text are left out, so the count is that of the marks a tutor can see.
  const unread = page.getByText('학부모 미확인').filter({ visible: true });
  await expect(unread).toHaveCount(1);
  // The question about the name lies over the class while the parent confirms the journal. Closing
  // it brings the tutor back to the class, where the mark has to be gone.
  await page.getByRole('button', { name: '수업 이름 변경' }).click();
  const { id } = await classCalled(control, title);
  const sessions = await control.state<{ id: number; classId: number; report?: { state: string } }>(
    'sessions',
  );
  const K = `/api/lesson/class/${id}/session`;
  // Takes the latest journal of this class that is still in the state `created`; an earlier one
  // that was confirmed before would change nothing.
  const last = sessions.findLast((one) => one.classId === id && one.report?.state === 'created')!;
  await askAs(page, '301', `PATCH ${K}/${last.id}/report/confirm`, {});
  await button(page, '취소').click();
  await expect(unread).toHaveCount(0);
});

test('what a parent has decided after a trial stays until the request for it comes', async ({
  page: parent,
  control,
}) => {
  const title = '시범 후 계속하기로 함';
  const { id, offerId } = await classCalled(control, title);
  // Thirty days ahead, so that the first lesson lies in the future on any day of the run. The
  // first ten characters of the ISO text are the date: 2027-03-05T08:00:00.000Z gives 2027-03-05.
  const inWeeks = new Date(Date.now() + 30 * 24 * 3_600_000).toISOString().slice(0, 10);
  const plan = { firstLessonDate: inWeeks, totalSessionCount: 8, lessonFee: FEE };
  const class_ = { lessonType: 'normal', plan };
  await askAs(parent, '101', `PATCH /api/lesson/class/${id}/continue`, { class_ });
  await asMember(parent, control, people.parent);
  await openClass(parent, control, title);
  await shows(parent, '선생님의 정규수업 결제 요청을 기다리고 있어요');
  await shows(parent, '360,000원');

  // The chat room is known to the offer and not to the class, so the way there goes through
  // `offerId`.
  const offer = (await control.state('offers')).find((one) => one.id === offerId)!;
  await parent.goto(`/ChatRoomPage?roomId=${offer.chatRoomId}`);
  await expect(button(parent, '정규수업 결정 완료')).toBeVisible();

  await openList(parent, '결제 필요');
  const show = button(parent, '내가 입력한 수업정보 보기');
  // Another class in the list has such a decision as well. Cancelling the last one must leave the
  // other, hence 1 and not 0 below.
  await expect(show).toHaveCount(2);
  await show.last().scrollIntoViewIfNeeded();
  await show.last().click();
  await shows(parent, '360,000원');
  await button(parent, '결정 취소').click();
  await parent.getByRole('dialog').getByRole('button', { name: '결정 취소' }).click();
  await expect(show).toHaveCount(1);
  await openClass(parent, control, title);
  // With the decision cancelled, the class asks the parent again how to go on.
  await expect(button(parent, '정규수업 진행')).toBeVisible();
});

test('a parent asks for the end of safe payment once, and speaks to the staff', async ({
  page,
  control,
  context,
}) => {
  await asMember(page, control, people.parent);
  await openClass(page, control, '첫 달 진행 중');
  const menu = async (name: string) => {
    await page.getByRole('button', { name: '더보기' }).click();
    await page.getByText(name, { exact: true }).click();
  };
  await menu('안심결제 해지');
  // Listening starts before the press that opens the new tab and is awaited after it. Started
  // later, it could miss the tab.
  const staff = context.waitForEvent('page');
  // Who takes it for failed never speaks to the staff, and gets no money back.
  const path = '/api/lesson/class/:id/cancel-escrow';
  await control.reply({ method: 'PATCH', path, status: 504, done: true });
  await button(page, '서비스 해지 요청').click();
  await (await staff).close();
  // The entry has changed its name, which shows that the page counts the request as made despite
  // the 504. Another press just tells that it is being looked at.
  await menu('해지 신청 완료');
  await expectToast(page, '해지 요청을 확인중이에요.');
  // Looks at the first PATCH that the server received: an empty object is sent as its body.
  const [sent] = await control.requests({ role: 'escrow', method: 'PATCH' });
  expect(sent.body).toEqual({});
  expect((await classCalled(control, '첫 달 진행 중')).escrowCanceledAt).toBeTruthy();

  // Once the answer has taken some seconds, a browser opens no new tab for the press.
  await openClass(page, control, '한 달을 마침');
  await page.evaluate(() =>
    Object.defineProperty(navigator, 'userActivation', { value: { isActive: false } }),
  );
  await menu('안심결제 해지');
  await button(page, '서비스 해지 요청').click();
  // No new tab can be opened now, so the same page has to go to the customer centre, and one step
  // back has to lead to the class again.
  await page.waitForURL('**/customer-centre');
  await page.goBack();
  await menu('해지 신청 완료');
});

test('who is new to safe payment learns what it is; what fails to load can be asked for again', async ({
  page,
  control,
}) => {
  await asMember(page, control, '01000000323');
  await page.goto('/MyLessonListPage');
  await shows(page, '새로운 결제방식인 안심결제를 알아보세요');

  // One list of three is enough to know too little.
  const path = '/api/user/:id/lesson/class/by-transaction';
  // Failing 99 times outlasts any tries that the page makes on its own, so the button for another
  // try has to come up.
  await control.reply({ path, status: 500, times: 99 });
  await page.reload();
  await expect(button(page, '다시 시도')).toBeVisible();
  // Also lifts the planned failure, which is what lets the next press succeed.
  await control.reset('safepayment');
  await button(page, '다시 시도').click();
  await shows(page, '새로운 결제방식인 안심결제를 알아보세요');
});

test('a parent tells where the payback goes to, and reviews the tutor for more of it', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.parent);
  await openClass(page, control, '한 달을 마침');
  await page.getByRole('tab', { name: '받은 혜택' }).click();
  // The checks keep to this panel, so the same words elsewhere on the page cannot satisfy them.
  const benefits = page.getByRole('tabpanel', { name: '받은 혜택' });
  await expect(benefits).toContainText('후기 미작성');

  await benefits.getByRole('button', { name: '혜택 계좌 정보 입력하기' }).click();
  await page.getByText('은행 선택').click();
  // The last match is taken, because the name of the bank may stand on the page more than once.
  await page.getByText('국민은행').last().click();
  await page.getByLabel('예금주').fill('서준맘');
  await page.getByLabel('계좌번호').fill('12345678901234');
  await button(page, '위 계좌로 페이백 혜택 받기').click();
  await expect(benefits).toContainText('국민은행 12345678901234');

  await benefits.getByRole('button', { name: '후기 남기기' }).click();
  await button(page, '위 내용을 확인했어요').click();
  await page.getByRole('textbox', { name: '후기' }).fill('숙제까지 꼼꼼히 봐주세요.');
  await page.getByText('완료', { exact: true }).click();
  await button(page, '확인').click();
  // The button now offers to change the review, which shows that the panel has taken notice of it
  // without a reload.
  await expect(benefits.getByRole('button', { name: '후기 수정' })).toBeVisible();
  await expect(benefits).not.toContainText('후기 미작성');
});
