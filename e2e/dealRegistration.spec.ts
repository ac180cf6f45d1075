/*
 * Walks a tutor through registering agreed lessons: start date, subjects, fee, proof of transfer,
 * virtual account and payment. `atStep` tells by the heading which step is open, while `control`
 * delays, loses or refuses the answers to saving. The server's state then shows whether repeated
 * presses left one deal and one account. Money arrives through `deposit`, which needs the offer's
 * id from `offerOf`.
 */
import type { Page } from '@playwright/test';

import { untilAnswered } from './controls';
import { addProof, deposit, issueAccount, payAt, press } from './deals';
import { asMember, type Control, expect, people, test } from './fixtures';

/**
 * The wait begins before the press, so a quick failure isn't missed. It ends with the first answer
 * of 500 or above, whatever its address, so nothing else should be failing at that moment.
 */
const pressAndFail = async (page: Page, name: string) => {
  const answer = page.waitForResponse((response) => response.status() >= 500);
  await press(page, name);
  await answer;
};
/**
 * The name matches by substring, so the beginning of a heading is enough to recognise a step.
 */
const atStep = (page: Page, title: string) =>
  expect(page.getByRole('heading', { name: title })).toBeVisible();

/**
 * One offer can hold several deals: a trial that goes on has a `demo_class` entry followed by a
 * `normal` one.
 */
interface StoredOffer {
  id: number;
  requestId: string;
  matchings: { key: number; lessonType: string; lessonFee?: number; completedAt?: string }[];
}
/**
 * The `!` merely quiets the compiler. Without an offer for the request the result is undefined,
 * and the caller fails when it reads a field.
 */
const offerOf = async (control: Control, requestId: string) =>
  (await control.state<StoredOffer>('offers')).find((offer) => offer.requestId === requestId)!;
/**
 * Counts payments in the whole log, not those of one offer, so an account issued twice shows even
 * if the offer keeps a single deal.
 */
const accountsIssued = async (control: Control) =>
  (await control.state('logs')).filter(({ kind }) => kind === 'payment').length;

/**
 * Spread together with an outcome into `control.reply`. Naming the method keeps the reads of the
 * same address out of it.
 */
const SAVE = { role: 'lesson', method: 'POST', path: '/api/lesson/matching' };

/** The server does its part, and its answer is lost. */
const LOST = { status: 504, done: true };

/** Requests of those who deal with the tutor: the first told of the lessons, the other had a trial. */
const TOLD = '3141';
const TRIAL = '2131';

/**
 * Leaves the page at the first step, the start date. Seeing the parent's name and the fee first
 * makes sure that the told terms have loaded before the registration starts.
 */
async function openToldDeal(page: Page, control: Control) {
  await asMember(page, control, people.dealTutor);
  await page.goto('/MyLessonListPage');
  await page.getByText('성사등록을 마무리해주세요').click();
  await expect(page.getByText('이든아빠 학부모 회원님이')).toBeVisible();
  await expect(page.getByText('첫 달 수업료')).toBeVisible();
  await press(page, '성사등록');
}

test('a tutor registers what the parent has told, and pays the fee that the server names', async ({
  page,
  control,
}) => {
  await openToldDeal(page, control);
  await atStep(page, '수업 시작일을 알려주세요');
  await press(page, '다음');
  await page.getByRole('checkbox', { name: '미적분' }).click();
  await press(page, '다음');
  // Nobody has typed this fee: it comes from what the parent told.
  await expect(page.getByLabel('수업료')).toHaveValue('400000');
  await press(page, '다음');
  await addProof(page);
  await press(page, '다음');

  // A payment that is called off leads nowhere.
  await press(page, '가상계좌 발급');
  await payAt(page).getByRole('button', { name: '취소' }).click();
  await expect(page.getByText('결제가 취소되었습니다.')).toBeVisible();
  await press(page, '다음');

  // One whose end can't be read says so.
  await control.reply({ role: 'pay', path: '/inipay/complete', status: 502, body: 'Bad Gateway' });
  await issueAccount(page);
  await expect(page.getByText('결제 결과를 확인하지 못했어요')).toBeVisible();
  await page.getByLabel('닫기').last().click();
  await press(page, '다음');
  // The step asks by itself when it opens.
  await untilAnswered(page, /lesson\/matching\?/, () => issueAccount(page));
  await atStep(page, '납부하실 금액을');
  // A quarter of the 400,000 won is 100,000, the sum that the account asks for.
  await expect(page.getByText('100,000원')).toBeVisible();
  await expect(page.getByText('첫 달 수업료의 25%')).toBeVisible();

  // The page asks from time to time by itself, too.
  const reads = /lesson\/matching\?/;
  // Answered in the browser, the refusal holds for as many reads as come, the page's own ones
  // included, until the route is removed. None of them can move the step on meanwhile.
  await page.route(reads, (route) => route.fulfill({ json: { isSuccess: false } }));
  await untilAnswered(page, reads, () => press(page, '입금완료'));
  await atStep(page, '납부하실 금액을');
  // While the route stands, the next press would be refused like the last one.
  await page.unroute(reads);
  await press(page, '입금완료');
  await atStep(page, '입금내역을 확인하고 있어요');

  // Whoever has paid is done, and finds the last step again.
  await page.getByLabel('닫기').last().click();
  await page.getByText('성사등록을 마무리해주세요').click();
  await atStep(page, '납부하실 금액을');
  // Has no question mark, unlike `reads`, and so also matches requests without a query.
  const matching = /lesson\/matching/;
  await untilAnswered(page, matching, () => press(page, '입금완료'));
  await untilAnswered(page, matching, () => press(page, '새로고침'));
  await atStep(page, '입금내역을 확인하고 있어요');
  // Nothing is pressed after this: the waiting page has to notice the money by itself.
  await deposit(page, { offerId: (await offerOf(control, TOLD)).id });
  await atStep(page, '정규과외 수업정보');

  // The browser's history follows a moment after the page.
  await expect(page).toHaveURL(/\/CompleteLessonMatchingByTutorPage$/);
  await page.goBack();
  await expect(page.getByText('성사등록을 마무리해주세요')).toBeHidden();
  await expect(page.getByText('수업 정보')).toHaveCount(3);
});

test('what is sent again after a lost or refused answer registers, issues and costs nothing twice', async ({
  page,
  control,
}) => {
  await openToldDeal(page, control);
  // The server stores the first step but the tutor sees a failure and stays. The next press sends
  // again what is stored already.
  await control.reply({ ...SAVE, ...LOST });
  await pressAndFail(page, '다음');
  await atStep(page, '수업 시작일을 알려주세요');
  await press(page, '다음');
  await page.getByRole('checkbox', { name: '미적분' }).click();
  // This refusal sets no failing status, so `pressAndFail`, which waits for 500 or above, would be
  // the wrong helper here.
  await control.reply({ ...SAVE, body: { isSuccess: false } });
  await press(page, '다음');
  await atStep(page, '수업과목을 알려주세요');
  await press(page, '다음');
  await press(page, '다음');
  await addProof(page);
  await press(page, '다음');

  // The account exists, whether or not the server has heard of it.
  await expect(page.getByText('가상계좌 발급을 진행합니다')).toBeVisible();
  await control.reply({ ...SAVE, status: 500 });
  await issueAccount(page);
  // The tutor is back at the proof, with the one picture still attached, and can go on from there
  // without paying anew.
  await expect(page.getByText('1/3')).toBeVisible();
  await press(page, '다음');
  await atStep(page, '납부하실 금액을');
  // After a lost, a refused and a failed save there is still one account and one deal.
  expect(await accountsIssued(control)).toBe(1);
  expect((await offerOf(control, TOLD)).matchings).toHaveLength(1);

  // Another fee needs another account.
  const number = await page.getByText(/^국민은행 \d+$/).textContent();
  await press(page, '뒤로가기');
  await atStep(page, '이미지 자료를 첨부해');
  await press(page, '뒤로가기');
  await page.getByLabel('수업료').fill('300000');
  await press(page, '다음');
  await press(page, '다음');
  await issueAccount(page);
  // The new fee of 300,000 gives 75,000 at 25 percent, and the number of the former account must
  // be gone.
  await expect(page.getByText('75,000원')).toBeVisible();
  await expect(page.getByText(number!)).toBeHidden();

  // The money has come meanwhile: whatever is pressed, nothing more is asked for.
  await page.getByText('가상계좌 재발급').click();
  const pay = payAt(page).getByRole('button', { name: '결제하기' });
  // The gateway has to be open before the money arrives. That way the tutor presses pay on a deal
  // that has been paid in the meantime, and must land on the finished page.
  await expect(pay).toBeVisible();
  await deposit(page, { offerId: (await offerOf(control, TOLD)).id });
  await pay.click();
  await atStep(page, '정규과외 수업정보');

  // One arrow leaves what is done: the pages of the gateway are none of the app's.
  await expect(page).toHaveURL(/\/CompleteLessonMatchingByTutorPage$/);
  await page.goBack();
  await atStep(page, '내 수업');
});

test('a trial goes on as regular lessons, registered once and for the difference', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.dealTutor);
  await page.goto('/MyLessonListPage');
  await page.getByText('시범', { exact: true }).click();
  await page.getByText('수업 정보').click();
  await page.getByText('정규 수업으로 이어졌어요').click();

  await page.getByText('정규과외', { exact: true }).last().click();
  await expect(page.getByRole('radio')).toHaveCount(2);
  await page.getByRole('radio', { name: '정규과외' }).click();
  // Says what is missing.
  await page.getByRole('button', { name: '다음' }).click({ force: true });
  // The press before this is forced, since Playwright would otherwise wait for the button to be
  // enabled.
  await expect(page.getByText('년을 선택해주세요.')).toBeVisible();
  // The year is taken from the clock, so the test doesn't depend on the year it runs in. `.last()`
  // picks the entry of the opened list when the same words stand elsewhere on the page.
  for (const [field, value] of [
    ['월', '1월'],
    ['년', `${new Date().getFullYear()}년`],
    ['일', '2일'],
  ]) {
    await press(page, field);
    await page.getByText(value, { exact: true }).last().click();
  }
  // The regular deal is stored although its answer is lost; the second press must find it instead
  // of adding another.
  await control.reply({ ...SAVE, ...LOST });
  await pressAndFail(page, '다음');
  await press(page, '다음');
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await press(page, '다음');
  await expect(page.getByLabel('수업료')).toBeVisible();
  // After a reload in the middle, the registration has to resume at the fee, without the date and
  // subjects being entered again.
  await page.reload();
  await page.getByLabel('수업료').fill('400000');
  await press(page, '다음');
  await addProof(page);
  await press(page, '다음');
  await issueAccount(page);
  // A quarter of 400,000 is 100,000; less the 7,500 taken off, 92,500 remain to be paid.
  await expect(page.getByText('-7,500원')).toBeVisible();
  await expect(page.getByText('92,500원')).toBeVisible();

  const { matchings } = await offerOf(control, TRIAL);
  // `toMatchObject` wants arrays of equal length, so a second regular deal from the repeated save
  // would fail here.
  expect(matchings).toMatchObject([
    { lessonType: 'demo_class', lessonFee: 50_000, completedAt: expect.any(String) },
    { lessonType: 'normal', lessonFee: 400_000 },
  ]);

  // The offer has two deals now: the page goes on showing its own.
  await page.goto('/MyLessonListPage');
  await page.getByText('시범', { exact: true }).click();
  await page.getByText('수업 정보').click();
  await expect(page.getByText('시범과외 성사를 축하드려요!')).toBeVisible();
  await page.reload();
  await expect(page.getByText('시범과외 성사를 축하드려요!')).toBeVisible();
});

test('a step that is stored after the tutor has left stays out of the next deal', async ({
  page,
  control,
}) => {
  await openToldDeal(page, control);
  // The second of delay leaves time to go back before the step is answered.
  await control.reply({ ...SAVE, delayMs: 1000 });
  const stored = page.waitForResponse((response) => response.request().method() === 'POST');
  await press(page, '다음');
  await page.goBack();
  // The other deal is opened after the late answer has come, when it could spill over.
  await stored;
  await page.getByText('시범', { exact: true }).click();
  await page.getByText('수업 정보').click();
  await page.getByText('정규 수업으로 이어졌어요').click();
  // An empty field bears its placeholder as its name. A start date carried over from the first
  // deal would replace it, and the exact match would find nothing.
  await expect(page.getByRole('button', { name: '년', exact: true })).toBeVisible();
});

test('a tutor denies a deal that is not theirs', async ({ page, control }) => {
  await asMember(page, control, people.dealTutor);
  await page.goto('/MyLessonListPage');
  await page.getByText('성사등록을 마무리해주세요').click();
  await page.getByText('나와 성사된 과외가 아니에요').click();
  await press(page, '확인했어요');
  await expect(page.getByRole('heading', { name: '내 수업' })).toBeVisible();
  // Takes the first answer that the server received; what the tutor chose travels in the query.
  const [answer] = await control.requests({ path: '/api/lesson/offer/progress' });
  expect(answer.query).toMatchObject({ answerCode: 'progress_willnot' });
  const told = page.getByText('이든아빠', { exact: true });
  await expect(told).toBeHidden();
  await page.reload();
  // Another row has to be visible first. On a list that is still empty after the reload, the
  // absence of the denied deal would prove nothing.
  await expect(page.getByText('라온맘', { exact: true })).toBeVisible();
  await expect(told).toBeHidden();
});
