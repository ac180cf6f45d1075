/*
 * Measures what a long list costs, and whether it keeps its place, while another page lies over
 * it. Both tests load the large data, go deep into a list and hand `cover` the step that opens the
 * next page. `cover` compares the number of elements and the scroll position before, during and
 * after.
 */
import type { Page } from '@playwright/test';

import { flickTo, heading, placeOf, press, restingPlace } from './controls';
import { expect, people, signIn, test } from './fixtures';

test.beforeEach(({ control }) => control.reset('large'));

const countElements = (page: Page) => page.locator('*').count();

/** Opens a page over a list and closes it. Drawn whole, the list has tens of thousands of elements. */
async function cover(page: Page, open: () => Promise<void>) {
  // Both measures are taken before `open`, so the caller must have scrolled already. A place of
  // 5000 or less fails, as a list near its top could hardly lose its place.
  const elements = await countElements(page);
  const place = await restingPlace(page);
  expect(place).toBeGreaterThan(5000);
  await open();
  // With 1,000 elements at first, fewer than 2,000 may exist while covered and fewer than 1,500
  // after the return. The precision of -1 lets the place differ by less than 5.
  expect(await countElements(page)).toBeLessThan(elements * 2);
  await page.goBack();
  await expect.poll(() => placeOf(page)).toBeCloseTo(place, -1);
  expect(await countElements(page)).toBeLessThan(elements * 1.5);
}

test('a long list draws no more beneath another page, and stays where it was', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.parent);
  await page.getByRole('tab', { name: '과외찾기' }).click();
  const names = page.getByText(/^선생님\d+$/);
  await names.last().hover();
  await flickTo(page, 40_000);
  await cover(page, async () => {
    // One in view: a press that scrolls would move the place.
    const tops = await names.evaluateAll((all) => all.map((e) => e.getBoundingClientRect().top));
    await names.nth(tops.findIndex((top) => top > 200 && top < 600)).click({ scroll: 'none' });
    await heading(page, '선생님 소개서').waitFor();
  });
});

test('a talk of ten thousand messages stays at its end beneath another page', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.tutor);
  await page.getByRole('tab', { name: /채팅/ }).click();
  await page.getByText('서준맘', { exact: true }).click();
  // The talk has to have reached its end before `cover` notes the place; an earlier measure would
  // catch it on the way.
  await expect.poll(() => placeOf(page)).toBeGreaterThan(1_000_000);
  await cover(page, async () => {
    await press(page, '안심결제 가이드');
    await page.locator('iframe').waitFor();
  });
});
