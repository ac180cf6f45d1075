/*
 * Plays the life of a lesson journal between tutor and parent: written, sent, confirmed or denied,
 * deleted and written anew, up to trial and make-up lessons and the payments tied to them. Each
 * test picks a class by its title, and several open a second page for the other side or another
 * phone. Filling and sending are separate helpers, so that a test can disturb the sending in
 * between. Stored sessions are read back to prove that a journal exists once and in the right
 * state.
 */
import type { Page } from '@playwright/test';

import { API_CALL_NOT_SUCCESS_MESSAGE } from '../src/utils/messages';
import { deposit } from './deals';
import { asMember, type Control, expect, expectToast, people, signIn, test } from './fixtures';
import { button, classCalled, openClass, shows } from './safePayment';

const JOURNALS = '수업일지';
const MAKE_UPS = '보충수업';
const MAKE_UP = '/api/lesson/class/:id/session/make-up';
const REPORT = '/api/lesson/class/:id/session/:session/report';

// Several tests change the same class, such as '일지 확인 전', so each begins with the data set anew.
// The returned promise makes Playwright wait for that.
test.beforeEach(({ control }) => control.reset('safepayment'));

/**
 * Leaves the journal unsent. Tests look for this note again after failures and on the parent's
 * page, and 안함 is what the parent reads as homework not done, so a change here needs one there.
 */
async function fillJournal(page: Page) {
  await page.getByRole('checkbox', { name: '문제풀이' }).click();
  await page.getByRole('radio', { name: '안함' }).click();
  await page.getByLabel('전달사항').fill('다음 주에는 모의고사를 봐요.');
}

/**
 * The double click checks that one journal comes of two presses. Use this where the sending
 * succeeds, since it waits for the news of success.
 */
async function sendJournal(page: Page) {
  await button(page, '일지 전송').dblclick();
  await shows(page, /수업일지를 전송했어요/);
  await button(page, '확인').click();
}

interface StoredSession {
  classId: number;
  report?: { state: string; comment?: string };
}
async function journalsOf(control: Control, title: string) {
  const { id } = await classCalled(control, title);
  const sessions = await control.state<StoredSession>('sessions');
  // flatMap drops other classes and unwritten sessions, as an empty array adds nothing: three
  // written sessions out of four give three reports.
  return sessions.flatMap(({ classId, report }) => (classId === id && report ? report : []));
}

test('a journal whose answer is lost arrives once, and the last of a month leads to the next', async ({
  page,
  control,
  signInBeside,
}) => {
  const title = '일지 확인 전';
  await asMember(page, control, people.tutor);
  await openClass(page, control, title, JOURNALS);
  await button(page, '수업일지 작성하기').click();
  await shows(page, '4/4회차');
  await fillJournal(page);
  await page.goBack();
  await button(page, '계속 작성하기').click();

  // The browser itself repeats what broke off.
  await control.reply({ method: 'POST', path: REPORT, status: 0, done: true });
  await sendJournal(page);
  // The class had three journals before this one. A repeated request that counted as new would
  // make five.
  expect(await journalsOf(control, title)).toHaveLength(4);
  await shows(page, /2개월 차 수업료 결제를 요청해주세요/);
  await button(page, '결제 요청하기').click();
  await expect(page.getByRole('textbox', { name: '계좌번호' })).toBeVisible();

  const parent = await signInBeside(people.parent);
  await openClass(parent, control, title, JOURNALS);
  await button(parent, '수업일지 확인하기').first().click();
  await shows(parent, '다음 주에는 모의고사를 봐요.');
  await shows(parent, '학생이 숙제를 해오지 않았어요');
  await control.reply({ method: 'PATCH', path: `${REPORT}/confirm`, status: 500, done: true });
  await button(parent, '확인 완료(수업료 정산)').dblclick();
  await button(parent, '확인').click();
  // Three journals were waiting and one is confirmed, which leaves two. The newest stands first in
  // the parent's list but last in the stored sessions, hence at(-1).
  await expect(button(parent, '수업일지 확인하기')).toHaveCount(2);
  expect((await journalsOf(control, title)).at(-1)).toMatchObject({ state: 'confirmed' });
  // A blank page ends the app there, so it sends nothing more while the test closes or goes on
  // with the other side.
  await parent.goto('about:blank');
});

test('earlier journals are not taken for one that never arrived', async ({ page, control }) => {
  const title = '시범에서 이어진 첫 달';
  const path = '/api/lesson/class/:id/report';
  await signIn(page, control, people.tutor);
  // The page cannot learn which journals exist, since their list fails to load.
  await control.reply({ role: 'escrow', method: 'GET', path, status: 500 });
  await openClass(page, control, title);
  await button(page, '수업일지 작성하고 수업료 정산받기').click();
  await fillJournal(page);
  // Without done the server does not store the journal. The page must report the failure and keep
  // the text, and not count the two earlier journals as this one; the sending after it brings them
  // to three.
  await control.reply({ method: 'POST', path: REPORT, status: 500 });
  await button(page, '일지 전송').click();
  await expectToast(page, API_CALL_NOT_SUCCESS_MESSAGE);
  await expect(page.getByLabel('전달사항')).toHaveValue('다음 주에는 모의고사를 봐요.');
  await sendJournal(page);
  expect(await journalsOf(control, title)).toHaveLength(3);
});

test('a journal written past midnight tells of the evening', async ({ page, control }) => {
  await asMember(page, control, people.tutor);
  await openClass(page, control, '첫 달 진행 중', JOURNALS);
  // The offset pins the moment, 23:55 in Korea. Adding 600,000 ms makes it 00:05 on 6 March, and
  // the open form still has to show the fifth.
  const evening = new Date('2027-03-05T23:55:00+09:00');
  await page.clock.setSystemTime(evening);
  await button(page, '수업일지 작성하기').click();
  await shows(page, '2027.03.05');
  await page.clock.setSystemTime(evening.getTime() + 600_000);
  await fillJournal(page);
  await shows(page, '2027.03.05');
});

test('a journal stays with its lesson, also when that has one from another phone by then', async ({
  page,
  control,
  signInBeside,
}) => {
  const title = '다음 달 결제됨';
  await asMember(page, control, people.tutor);
  const other = await signInBeside(people.tutor);
  for (const phone of [page, other]) {
    await openClass(phone, control, title, JOURNALS);
    await button(phone, '수업일지 작성하기').click();
    await shows(phone, '3/4회차');
    await fillJournal(phone);
  }
  await sendJournal(other);
  const written = await journalsOf(control, title);

  // sendJournal would wait here for a success that does not come. The refused form has to stay at
  // 3/4, rather than pass its text on to the fourth lesson.
  await button(page, '일지 전송').click();
  await expectToast(page, '이미 작성한 수업일지예요.');
  await shows(page, '3/4회차');
  await expect(page.getByLabel('전달사항')).toHaveValue('다음 주에는 모의고사를 봐요.');
  expect(await journalsOf(control, title)).toEqual(written);
});

test('with the last journal of a month the next one begins, if it is paid', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  await openClass(page, control, '다음 달 결제됨', JOURNALS);
  // Two journals complete the month, and the next form then starts at 1/4 of the one that is
  // already paid.
  for (const lesson of ['3/4회차', '4/4회차']) {
    await button(page, '수업일지 작성하기').click();
    await shows(page, lesson);
    await fillJournal(page);
    await sendJournal(page);
  }
  await button(page, '수업일지 작성하기').click();
  await shows(page, '1/4회차');
});

test('a parent denies a lesson in words of their own, and the tutor writes its journal anew', async ({
  page,
  control,
  signInBeside,
}) => {
  const title = '일지 확인 전';
  const parent = await signInBeside(people.parent);
  await openClass(parent, control, title, JOURNALS);
  await button(parent, '수업일지 확인하기').first().click();
  await button(parent, '이 수업은 진행되지 않았어요').click();
  // The typed reason stands although a ready-made one is chosen after it. Both requests below
  // carry the typed words, the first failed and the second repeated.
  await parent.getByLabel('기타 이유').fill('선생님이 아프셨어요');
  await parent.getByRole('radio', { name: '수업 일정이 변경되었어요' }).click();
  await control.reply({ method: 'PATCH', path: `${REPORT}/cancel`, status: 500 });
  await button(parent, '확인').click();
  await shows(parent, API_CALL_NOT_SUCCESS_MESSAGE);
  await button(parent, '확인').click();
  await shows(parent, /고객센터에서 선생님께 확인 후/);
  expect(await control.requests({ role: 'escrow', method: 'PATCH' })).toEqual([
    expect.objectContaining({ body: { reason: '선생님이 아프셨어요' } }),
    expect.objectContaining({ body: { reason: '선생님이 아프셨어요' } }),
  ]);
  await button(parent, '확인').click();
  await expect(button(parent, '수업일지 확인하기')).toHaveCount(1);
  await parent.goto('about:blank');

  await asMember(page, control, people.tutor);
  await openClass(page, control, title, JOURNALS);
  await page.getByText('해당 회차의 수업 진행 여부를 확인해주세요.').click();
  await control.reply({ method: 'DELETE', path: REPORT, status: 500, done: true });
  await button(page, '일지 삭제').click();
  await page.getByRole('dialog').getByRole('button', { name: '일지 삭제' }).click();
  await expectToast(page, '일지가 삭제되었습니다.');
  // Two journals waited and the newest was denied; once it is deleted, its place 3/4 is free to be
  // written again.
  await button(page, '수업일지 작성하기').click();
  await shows(page, '3/4회차');
  await fillJournal(page);
  await sendJournal(page);
  await button(page, '다음에').click();
  await button(page, '다음 수업에 대해 아직 협의중이에요').click();
  // A press that has to scroll would turn to another tab.
  await expect(page).toHaveURL(/EscrowMyLessonDetailPage/);
  await expect(page.getByText('학부모 미확인')).toBeInViewport();
  await page.getByText('학부모 미확인').click();
  await shows(page, '다음 주에는 모의고사를 봐요.');
  await expect(button(page, '일지 삭제')).toHaveCount(0);
});

test('who denies a lesson that another phone has confirmed meanwhile learns so, and finds it confirmed', async ({
  page,
  control,
  signInBeside,
}) => {
  await asMember(page, control, people.parent);
  const other = await signInBeside(people.parent);
  for (const phone of [page, other]) {
    await openClass(phone, control, '일지 확인 전', JOURNALS);
    await button(phone, '수업일지 확인하기').first().click();
  }
  // The form for the denial is already open when the other phone confirms, so the server has to
  // turn the late answer down, and the page then shows the journal as answered.
  await button(page, '이 수업은 진행되지 않았어요').click();
  await page.getByRole('radio', { name: '선생님이 수업을 오지 않았어요' }).click();
  await button(other, '확인 완료(수업료 정산)').click();
  await shows(other, '수업일지 확인 완료!');
  await button(page, '확인').click();
  await expectToast(page, '이미 답변한 수업일지예요.');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, '이 수업은 진행되지 않았어요')).toHaveCount(0);
});

for (const [answer, news] of [
  ['confirm', '수업일지 확인 완료!'],
  ['cancel', '고객센터에서 확인 후 연락드릴게요.'],
]) {
  test(`who follows a notice hears in passing that a journal took the answer: ${answer}`, async ({
    page,
    control,
  }) => {
    await asMember(page, control, people.parent);
    await openClass(page, control, '일지 확인 전', JOURNALS);
    await button(page, '수업일지 확인하기').first().click();
    // The pause of 1.5 seconds leaves the answer open until the notice has led to another page.
    // The news then has to come as a toast, and the check for dialogs follows it, since one could
    // open with the answer at the earliest.
    await control.reply({ method: 'PATCH', path: `${REPORT}/${answer}`, delayMs: 1500 });
    if (answer === 'confirm') await button(page, '확인 완료(수업료 정산)').click();
    else {
      await button(page, '이 수업은 진행되지 않았어요').click();
      await page.getByRole('radio', { name: '수업 일정이 변경되었어요' }).click();
      await button(page, '확인').click();
    }
    await control.push({ data: { landing: 'user_auth' }, opened: true });
    await expect(page.getByRole('heading', { name: '인증 관리' })).toBeVisible();
    await expectToast(page, news);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
}

for (const [answer, news] of [
  ['정식으로 수업하기로 했어요', '입력 완료'],
  ['시범수업까지만 진행하기로 했어요', '시범과외로 수업을 종료했어요.'],
] as const) {
  test(`after a trial each side says how it goes on: ${answer}`, async ({
    page,
    control,
    signInBeside,
  }) => {
    const title = '시범 전';
    await asMember(page, control, people.tutor);
    await openClass(page, control, title, JOURNALS);
    await button(page, '수업일지 작성하기').click();
    await fillJournal(page);
    await sendJournal(page);
    await shows(page, /정규수업으로 성사되었나요/);
    // The tutor leaves the question unanswered, and the parent decides below.
    await page.goBack();
    await shows(page, '학부모 미확인');

    const parent = await signInBeside(people.parent);
    await openClass(parent, control, title, JOURNALS);
    await button(parent, '수업일지 확인하기').click();
    await button(parent, '확인 완료(수업료 정산)').click();
    await button(parent, '확인').click();
    await button(parent, answer).click();
    await shows(parent, news);
    await parent.goto('about:blank');
  });
}

test('a make-up lesson is asked for, paid and written down', async ({
  page,
  control,
  signInBeside,
}) => {
  const title = '첫 달 진행 중';
  await asMember(page, control, people.tutor);
  await openClass(page, control, title, MAKE_UPS);
  await button(page, '보충수업 결제 요청하기').click();
  await page.getByRole('textbox', { name: '이메일 주소' }).fill('minji@example.com');
  await button(page, '다음').click();
  await button(page, '계좌정보가 정확해요').click();
  await page.getByRole('group', { name: '수업 날짜' }).getByRole('button').click();
  await button(page, '다음 달').click();
  // The tenth exists in each month, and that of next month lies ahead on whatever day the test
  // runs.
  await button(page, /월 10일$/).click();
  await page.getByRole('textbox', { name: '수업료' }).fill('70000');
  await button(page, '결제 요청').click();
  // The browser itself repeats what broke off: the parent is to pay once.
  await control.reply({ method: 'POST', path: MAKE_UP, status: 0, done: true });
  await page.getByRole('dialog').getByRole('button', { name: '결제 요청' }).click();
  await shows(page, '1개의 보충수업료 결제를 요청했어요!');
  await button(page, '확인').click();
  await page.getByRole('tab', { name: '수업정보' }).click();
  await button(page, '더보기').click();
  await page.getByText('채팅 내역').click();
  await button(page, '결제 요청 확인하기').click();
  // The same button is pressed twice in this test: before the payment it brings a toast, after it
  // the form of the journal.
  await button(page, '수업일지 작성').click();
  await expectToast(page, '학부모님이 결제를 완료하면 일지를 작성할 수 있어요.');
  await shows(page, '결제 대기');

  const parent = await signInBeside(people.parent);
  await openClass(parent, control, title, MAKE_UPS);
  await button(parent, '보충수업료 결제하기').click();
  await parent.getByRole('checkbox').click();
  await button(parent, '선택한 수업 결제').click();
  await button(parent, '가상계좌 발급하기').click();
  await parent.frameLocator('iframe').getByRole('button', { name: '결제하기' }).click();
  await shows(parent, /입금/);
  const payments = await control.state<{ id: number; state: string }>('payments');
  await deposit(parent, { transactionId: payments.at(-1)!.id });
  await openClass(parent, control, title, MAKE_UPS);
  await parent.getByRole('radio', { name: '수업예정' }).click();
  await shows(parent, '70,000원');
  await parent.goto('about:blank');

  // The open page has heard of it.
  await expect(page.getByText('결제 대기')).toBeHidden();
  await button(page, '수업일지 작성').click();
  await fillJournal(page);
  await sendJournal(page);
  await shows(page, '결제 요청한 보충수업이 없어요');
});
