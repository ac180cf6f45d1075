import type { Page } from '@playwright/test';

import { heading, press } from './controls';
import { expect, people, signIn, test } from './fixtures';

test.beforeEach(({ control }) => control.reset('large'));

/** How much there is in the page, and how far its list stands from its top. */
const measure = (page: Page) =>
  page.evaluate(() => {
    const all = [...document.querySelectorAll('*')];
    return { elements: all.length, place: Math.max(...all.map(({ scrollTop }) => scrollTop)) };
  });

/** Opens a page over a list and closes it. A list that draws all its rows has tens of thousands of elements. */
async function cover(page: Page, open: () => Promise<void>) {
  let before = await measure(page);
  // A flick runs on for a while.
  await expect(async () => {
    const { place } = before;
    await page.waitForTimeout(200);
    before = await measure(page);
    expect(before.place).toBe(place);
  }).toPass();
  expect(before.place).toBeGreaterThan(5000);
  await open();
  expect((await measure(page)).elements).toBeLessThan(before.elements * 2);
  await page.goBack();
  await expect.poll(async () => (await measure(page)).place).toBeCloseTo(before.place, -1);
  expect((await measure(page)).elements).toBeLessThan(before.elements * 1.5);
}

test('a long list draws no more beneath another page, and stays where it was', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.parent);
  await page.getByRole('tab', { name: '과외찾기' }).click();
  const names = page.getByText(/^선생님\d+$/);
  await names.last().hover();
  const flick = async () => {
    await page.mouse.wheel(0, 4000);
    return (await measure(page)).place;
  };
  await expect.poll(flick, { intervals: [100] }).toBeGreaterThan(40_000);
  await cover(page, async () => {
    // One in view: a press that scrolls would move the place.
    const tops = await names.evaluateAll((all) => all.map((e) => e.getBoundingClientRect().top));
    await names.nth(tops.findIndex((top) => top > 200 && top < 600)).click();
    await heading(page, '선생님 소개서').waitFor();
  });
});

test('a talk of ten thousand messages stays at its end beneath another page', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.tutor);
  await page.getByRole('tab', { name: /채팅/ }).click();
  await page
    .getByText(/^(오전|오후) /)
    .first()
    .click();
  await expect.poll(async () => (await measure(page)).place).toBeGreaterThan(1_000_000);
  await cover(page, async () => {
    await press(page, '안심결제 가이드');
    await page.locator('iframe').waitFor();
  });
});
