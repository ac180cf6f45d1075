/*
 * Drives the cash, membership and review pages in a browser and compares what they show with what
 * the server holds. The `control` fixture is the other end: it charges cash behind the page's
 * back, plans failing replies and reads the stored cash moves. A planned reply has to be set
 * before the press that is to meet it, and a sum or row count is taken before or after the step
 * that changes it. Signing in through `asMember` comes before the first page is opened.
 */
import type { Page } from '@playwright/test';

import { button, heading, press } from './controls';
import { payAt } from './deals';
import { asMember, expect, expectToast, people, test } from './fixtures';

/**
 * Charges go to this user id, so it has to be the account behind `people.student`; otherwise the
 * open pages would have no new cash to show.
 */
const gorae = '201';
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

test('cash charged on the web site is there on every page', async ({ page, control }) => {
  await asMember(page, control, people.student);
  await page.goto('/LearningContentMainPage');
  await press(page, '장바구니');
  await expect(page.getByText('캐시 부족')).toBeVisible();
  await press(page, '캐시 충전');
  await expect(heading(page, '과외 성사 등록')).toBeVisible();
  // The cash comes in on the server while the charging page stands open. The press on 확인 that
  // follows has to make the page load the new sum.
  await control.charge(gorae, 5000);
  await press(page, '확인');
  await expect(page.getByText('구매 가능')).toBeVisible();
  await press(page, '뒤로가기');
  // With 5,000 just charged, 8,000 means that 3,000 were there before, and that the main page does
  // not go on showing the old sum.
  await press(page, '내 캐시 8,000');
  await expect(page.getByText('+ 5,000')).toBeVisible();
  await press(page, '캐시 충전');
  await control.charge(gorae, 700);
  await press(page, '확인');
  await expect(page.getByText('+ 700')).toBeVisible();
  await tab(page, '사용 내역');
  // Two charges have come in by now, and neither may be listed as cash that was spent.
  await expect(page.getByText('캐시 사용 내역이 없어요!')).toBeVisible();
});

test('a history goes on where a page of it has failed', async ({ page, control }) => {
  await asMember(page, control, people.tutor);
  await page.goto('/LearningContentMyCashPage');
  const earned = page.getByText('과외 성사등록 적립');
  // The counts follow the pages of the history: 9 such rows at first, 19 after the second page, 23
  // at the end. A page that is skipped or added twice would give another number.
  await expect(earned).toHaveCount(9);
  // Planned after the first page has come, so the failure hits the second one. 다시 시도 then has to
  // load that same page and not the one after it.
  await control.reply({ role: 'learningcontent', path: '/api/learningcontent/cash', status: 500 });
  await press(page, '더보기');
  await press(page, '다시 시도');
  await expect(earned).toHaveCount(19);
  // What comes in meanwhile pushes the rest on.
  for (const cash of [390, 400, 410]) await control.charge('101', cash);
  await press(page, '더보기');
  // The newest of the three charges is on the screen exactly once, although the list had been
  // loaded before it came in.
  await expect(page.getByText('+ 410')).toHaveCount(1);
  await expect(earned).toHaveCount(23);
  // With nothing left to load, the button has to go away.
  await expect(button(page, '더보기')).toHaveCount(0);

  await tab(page, '캐시 충전 내역');
  await expect(page.getByText('입금 가상계좌')).toHaveCount(1);
});

test('who has no level can earn one, or pay a pass by card once its price is known', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.student);
  await page.goto('/MemberContentGuidePage');
  await press(page, '과외 성사등록 바로가기');
  await expect(page.getByRole('tab', { name: '채팅', selected: true })).toBeVisible();

  const price = '/api/learningcontent/membership/price';
  // Without a price the card button stays disabled, so nobody can pay a sum that the page does not
  // know. The planned failure is used up by the first load, and 다시 불러오기 gets the price.
  await control.reply({ role: 'learningcontent', path: price, status: 500 });
  await page.goto('/MemberPassPurchasePage');
  await expect(button(page, '신용/체크카드')).toBeDisabled();
  await press(page, '다시 불러오기');
  await expect(page.getByText('198,000원')).toBeVisible();

  await press(page, '신용/체크카드');
  // Cancelled first and paid afterwards: a payment that was broken off must leave the button ready
  // for another try.
  await payAt(page).getByRole('button', { name: '취소' }).click();
  await expectToast(page, '결제가 취소되었습니다.');
  await press(page, '신용/체크카드');
  await payAt(page).getByRole('button', { name: '결제하기' }).click();
  await expect(page.getByText('이용권을 결제했어요')).toBeVisible();
  // Who already holds a pass is told so before paying again. The reload further down shows that
  // this is known from the server and not just remembered by the open page.
  await press(page, '신용/체크카드');
  await expect(page.getByText('지금도 멤버십전용 자료를 모두 볼 수 있어요.')).toBeVisible();
  await press(page, '취소');
  await page.reload();
  await expect(page.getByText('이용권을 새로 결제하지 않으셔도 돼요.')).toBeVisible();

  await page.goto('/LearningContentMainPage');
  await expect(button(page, '내 캐시 103,000')).toBeVisible();
  await press(page, '멤버십전용');
  await page.getByRole('tab', { name: '수학' }).click();
  await page.getByRole('button', { name: '중등 수학 교과서 변형 문제' }).last().click();
  await press(page, '멤버십전용 자료 보기');
  await expect(page.getByTitle('중등 수학 교과서 변형 문제')).toBeVisible();
});

test('a review earns cash once, changes where it shows, and costs the cash again', async ({
  page,
  control,
}) => {
  // Adds up the stored moves of user 101, with 0 for none. The test compares two such sums, so it
  // does not depend on how much cash the tutor starts with.
  const cash = async () => {
    const moves = await control.state<{ userId: string; cash: number }>('cash');
    return moves.filter(({ userId }) => userId === '101').reduce((sum, move) => sum + move.cash, 0);
  };
  const before = await cash();
  const name = '현대시 화자와 상황';
  await asMember(page, control, people.tutor);
  await page.goto('/LearningContentMainPage');
  await press(page, '내 자료실');
  await tab(page, '구매 자료');
  await page.getByRole('button', { name }).last().click();
  await tab(page, '후기');
  await press(page, '후기 남기기');
  await press(page, '별 5개');
  await expect(page.getByRole('group', { name: '도움' })).toContainText('4.5');
  const text = page.getByRole('textbox', { name: '후기' });
  await text.fill('화자의 마음을 표로 정리해 줘요.');
  // Going back from a review that is begun asks first. Who goes on writing must find the text
  // untouched, which is checked after the failed save below.
  await press(page, '뒤로가기');
  await press(page, '계속 작성하기');
  const save = { role: 'learningcontent', method: 'POST', path: '/api/learningcontent/review' };
  // Here the server fails without saving, so the text has to stay in the box for the next try.
  await control.reply({ ...save, status: 500 });
  await press(page, '완료');
  await expectToast(page, '잠시 후 다시 시도');
  await expect(text).toHaveValue('화자의 마음을 표로 정리해 줘요.');
  // With `done` the server saves the review and still answers 500. The page has to find out that
  // it is saved and report success, not an error.
  await control.reply({ ...save, status: 500, done: true });
  await press(page, '완료');
  await expectToast(page, '후기가 등록되었습니다.');
  await expect(page.getByText('화자의 마음을 표로 정리해 줘요.')).toBeVisible();
  // Three things were tried, a refused save, a saved one with a bad answer and the page's own
  // recovery, yet the sum grows by 100 and not by 200.
  expect(await cash()).toBe(before + 100);

  await press(page, '후기 수정');
  await expect(text).toHaveValue('화자의 마음을 표로 정리해 줘요.');
  await text.fill('수업 첫날에 쓰기 좋아요.');
  await press(page, '완료');
  await expect(text).toBeHidden();
  await expect(page.getByText('수업 첫날에 쓰기 좋아요.')).toBeVisible();

  await press(page, '뒤로가기');
  await press(page, '내 자료실');
  await press(page, '후기');
  await expect(page.getByText('수업 첫날에 쓰기 좋아요.')).toBeVisible();
  await button(page, '더보기').first().click();
  await page.getByRole('menuitem', { name: '삭제' }).click();
  // `method` stands after the spread, so it replaces the POST of `save`. The review is deleted
  // although the answer says 500, and the page must still report it as deleted.
  await control.reply({ ...save, method: 'DELETE', status: 500, done: true });
  await press(page, '삭제');
  await expectToast(page, '후기가 삭제되었습니다.');
  await expect(page.getByText('수업 첫날에 쓰기 좋아요.')).toHaveCount(0);
  // Deleting takes the 100 back once, so the sum is where it began.
  expect(await cash()).toBe(before);
});
