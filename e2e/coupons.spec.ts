/*
 * Drives the sale of discount coupons in a browser: buying one, charging cash for it, marking it
 * as used, and turning pages when there are many; two shorter tests open the samples and the web
 * site. A purchase takes two presses, `offer` on the page and then `pay` in the dialog that it
 * opens. What was bought is checked on the screen and, where a purchase could happen twice, in the
 * server's own state through `held`. Replies set with `control.reply` have to be in place before
 * the press that sends the request.
 */
import type { Page } from '@playwright/test';

import { button, press, untilAnswered } from './controls';
import { asMember, type Control, expect, expectToast, people, test } from './fixtures';

const minji = '101';
const doyun = '102';

/**
 * The price is part of the group's accessible name and needs its comma. Playwright matches a name
 * given as a string by substring, so '5,000' would find the group of '25,000원 할인쿠폰' as well.
 */
const offer = (page: Page, price: string) =>
  page.getByRole('group', { name: `${price}원 할인쿠폰` }).getByRole('button');
/**
 * Looks inside the dialog, so that a button of the same name on the page beneath can't be hit.
 */
const pay = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name });

interface Coupon {
  userId: string;
  couponType?: string;
  productId?: number;
}
/**
 * Counts the stored coupons that agree with all the fields given. The comparison is strict: user
 * ids are strings and product ids numbers, so a value of the wrong type would count nothing.
 */
const held = async (control: Control, wanted: Coupon) =>
  (await control.state<Coupon>('coupons')).filter((coupon) =>
    Object.entries(wanted).every(([name, value]) => coupon[name as keyof Coupon] === value),
  ).length;

test('a coupon for the question bank is bought once, by hasty fingers and by two phones', async ({
  page,
  control,
  errors,
  signInBeside,
}) => {
  await asMember(page, control, people.tutor);
  await page.goto('/LearningContentIAPDetailPage');
  await offer(page, '25,000').click();
  const purchase = { role: 'learningcontent', method: 'POST', path: '/api/partnership/buyCoupon' };
  // The 300 ms keep the first purchase unanswered while the second click of the double click
  // arrives. The count further down shows that the two clicks stored one coupon.
  await control.reply({ ...purchase, status: 0, done: true, delayMs: 300 });
  await pay(page, '쿠폰 발급하기').dblclick();
  await expect(page.getByText('쿠폰을 구매했어요!')).toBeVisible();
  await press(page, '확인');
  expect(await held(control, { userId: minji, couponType: 'k25' })).toBe(1);

  const other = await signInBeside(people.tutor);
  await other.goto('/LearningContentIAPDetailPage');
  await expect(other.getByText('25,000원 할인쿠폰')).toBeVisible();
  // Both phones open the question before either pays, so the lookup of the second is made before
  // the first has bought.
  await offer(page, '10,000').click();
  // With the question the app looks up what there is already.
  await untilAnswered(other, /myCoupon/, () => offer(other, '10,000').click());
  await pay(page, '쿠폰 발급하기').click();
  await expect(page.getByText('쿠폰을 구매했어요!')).toBeVisible();
  // The second phone now pays on what it looked up earlier. It is told of a success too, yet the
  // server still holds one coupon of this type.
  await pay(other, '쿠폰 발급하기').click();
  await expect(other.getByText('쿠폰을 구매했어요!')).toBeVisible();
  expect(await held(control, { userId: minji, couponType: 'k10' })).toBe(1);

  await press(page, '확인');
  await expect(page.getByText('10,000원 할인쿠폰')).toBeVisible();
  await button(page, '사용완료').first().click();
  await expectToast(page, '쿠폰을 사용 상태로 변경했어요.');
  await expect(page.getByText('사용한 쿠폰')).toHaveCount(2);
  // The cash page is loaded afresh after all purchases; a coupon charged twice would leave another
  // sum.
  await other.goto('/LearningContentMyCashPage');
  await expect(other.getByText('57,100')).toBeVisible();
  expect(errors).toEqual([]);
});

test('a coupon that is on its way during a reload shows once it has come, and is not bought again', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  await page.goto('/LearningContentIAPDetailPage');
  await offer(page, '20,000').click();
  const purchase = { role: 'learningcontent', method: 'POST', path: '/api/partnership/buyCoupon' };
  // Six seconds keep the first purchase under way during the reload and the second try.
  await control.reply({ ...purchase, delayMs: 6000 });
  await pay(page, '쿠폰 발급하기').click();
  // The request has to have reached the server before the reload, which could otherwise cancel it
  // and leave nothing on its way.
  await expect.poll(() => control.requests(purchase)).toHaveLength(1);
  await page.reload();
  await offer(page, '20,000').click();
  await pay(page, '쿠폰 발급하기').click();
  await expect(page.getByText('쿠폰을 구매했어요!')).toBeVisible();
  await press(page, '확인');
  await expect(page.getByText('20,000원 할인쿠폰')).toBeVisible();
  expect(await held(control, { userId: minji, couponType: 'k20' })).toBe(1);
});

test('a tutor short of cash charges some, and then buys help with applications', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.otherTutor);
  // The wait starts before the page is opened, since the answer may come while it loads. It is
  // awaited before the offer is pressed, so that the balance has arrived when the app has to
  // choose between charging and buying.
  const balance = page.waitForResponse('**/api/learningcontent/cash*');
  await page.goto('/LearningContentResumeHelpDetailPage');
  await expect(page.getByText('구매한 쿠폰이 없어요.')).toBeVisible();
  await balance;
  await offer(page, '10,000').click();
  await press(page, '충전하기');
  await page.waitForURL('**/LearningContentChargeCashPage');
  // The money is credited from outside while the charging page is open. The same offer then leads
  // to the purchase instead of the charge.
  await control.charge(doyun, 5000);
  await press(page, '확인');
  await offer(page, '10,000').click();
  await pay(page, '쿠폰 구매하기').click();
  await expect(page.getByText('쿠폰을 구매했어요!')).toBeVisible();
  await press(page, '확인');
  await press(page, '내 쿠폰현황 보기');
  await expect(button(page, '사용완료')).toBeInViewport();
  expect(await held(control, { userId: doyun, productId: 21 })).toBe(1);
});

test('the documents that the question bank shows as samples can be read', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  await page.goto('/LearningContentIAPDetailPage');
  await page.getByText('문법 연습문제 샘플').click();
  const sheet = page.frameLocator('iframe').locator('img').last();
  // `naturalWidth` is 0 while a picture is loading and also when it is broken, so a greater value
  // shows that it has really arrived.
  await expect
    .poll(() => sheet.evaluate((picture) => (picture as HTMLImageElement).naturalWidth))
    .toBeGreaterThan(0);
});

test('the pass for the maths bank is sold on the web site, which knows the tutor', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  await page.goto('/LearningContentVuduDetailPage');
  // The popup is awaited from before the press, because its event could be over by the time a
  // later wait begins.
  const site = page.waitForEvent('popup');
  await press(page, '벨모과외 웹사이트에서 상품 구매');
  expect((await site).url()).toMatch(
    /\/webview\/content\/partner\/2\?category=zavur&userId=101&userRole=tutor&device=android$/,
  );
});

test('many coupons are turned by their pages', async ({ page, control }) => {
  await control.reset('large');
  await asMember(page, control, people.tutor);
  await page.goto('/LearningContentIAPDetailPage');
  // From page 5 one step forward must mark 6 as current, and the row of numbers must have moved
  // along far enough to show 7.
  await press(page, '5페이지');
  const current = page.locator('[aria-current=page]');
  await press(page, '다음 페이지');
  await expect(current).toHaveText('6');
  await expect(button(page, '7페이지')).toBeInViewport();
  await expect(page.getByText('10,000원 할인쿠폰')).toHaveCount(5);
});
