/*
 * Drives the search for tutoring places through its map, list, filters, reviews and reports. Every
 * test but the last begins with openMap, which signs a member in and waits until two places are
 * found and the map has settled. From there moveMap drags the map, while control.reply delays,
 * fails or loses answers. The results are read from the button that counts the places, from the
 * rows, and from the queries that reached the server.
 */
import type { Page } from '@playwright/test';

import { button, choose, heading, press, tick } from './controls';
import { asMember, type Control, expect, expectToast, people, test } from './fixtures';

/**
 * Names the search request. Tests spread it into control.reply to shape its answer, and use its
 * path to find the queries sent.
 */
const search = { role: 'lesson', method: 'GET', path: '/api/lesson/place' };

async function openMap(page: Page, control: Control, who = people.student) {
  await asMember(page, control, who);
  await page.goto('/SafeTutoringPlaceSearchPage');
  await expect(button(page, '장소 2곳')).toBeVisible();
  // The map goes to what it has found.
  await page.waitForTimeout(300);
}

/**
 * Drags by x and y pixels from a fixed point: -260 and 40 end at 90, 340. A negative x pulls the
 * land to the left, so that places further to the right come into view. From 350 even -300 ends at
 * 50, still inside the window.
 */
async function moveMap(page: Page, x: number, y = 0) {
  const [fromX, fromY] = [350, 300];
  await page.mouse.move(fromX, fromY);
  await page.mouse.down();
  for (let step = 1; step <= 10; step++) {
    await page.mouse.move(fromX + (x * step) / 10, fromY + (y * step) / 10);
  }
  // Without a flick the map stays where it is let go.
  await page.waitForTimeout(100);
  await page.mouse.up();
}

/** It is off, and says why. */
const pressInVain = (page: Page, name: string) => button(page, name).click({ force: true });
/**
 * The name is matched as a part of the button's name, and the last match counts, since a marker
 * may be called the same. A count of a row is therefore 1 or 0, however many buttons match.
 */
const row = (page: Page, name: string) => page.getByRole('button', { name }).last();

test('from the map to a written review, which counts once although its answer got lost', async ({
  page,
  control,
  errors,
}) => {
  await openMap(page, control);
  await press(page, '장소 2곳');
  await expect(row(page, '대치 햇살스터디')).toHaveCount(1);
  await expect(row(page, '한티 스터디라운지')).toContainText('3.64');
  await row(page, '한티 스터디라운지').click();
  await expect(heading(page, '한티 스터디라운지')).toBeVisible();
  await page.getByRole('tab', { name: '리뷰 (4)' }).click();
  await expect(page.getByText('내가 차단한 회원이 작성한 리뷰예요.')).toBeVisible();

  await press(page, '리뷰 작성');
  // Playwright would wait for a disabled button to become enabled. The forced click passes over
  // that wait, so that the toast can say what is missing.
  await pressInVain(page, '완료');
  await expectToast(page, '필수 항목을 모두 입력해주세요.');
  await press(page, '별 5개');
  await tick(page, '조용해요');
  await page.getByLabel('리뷰', { exact: true }).fill('창가 자리가 밝아요.');
  const review = { role: 'lesson', method: 'POST', path: '/api/lesson/place/review' };
  // The review is stored but its answer is lost, for as many as five posts. The member must still
  // read that it was saved, and the store must hold a single review by 201 for place 4.
  await control.reply({ ...review, status: 0, done: true, times: 5 });
  await press(page, '완료');
  await expectToast(page, '리뷰가 등록되었습니다.');
  await expect(page.getByRole('tab', { name: '리뷰 (5)' })).toBeVisible();
  const stored = await control.state<{ userId: string; placeId: number }>('placeReviews');
  expect(stored.filter(({ userId, placeId }) => userId === '201' && placeId === 4)).toHaveLength(1);

  await press(page, '리뷰 수정');
  await expect(page.getByLabel('리뷰', { exact: true })).toHaveValue('창가 자리가 밝아요.');
  await press(page, '별 3개');
  await press(page, '완료');
  await expectToast(page, '리뷰가 수정되었습니다.');
  await press(page, '뒤로가기');
  // (7.25 * 4 + 6) / 5, in stars.
  await expect(row(page, '한티 스터디라운지')).toContainText('3.55');
  expect(errors).toEqual([]);
});

test('a slow answer for an area left behind changes nothing', async ({ page, control }) => {
  await openMap(page, control);
  const offer = button(page, '현 지도에서 검색');
  await expect(offer).toBeHidden();
  await moveMap(page, -260, 40);
  // This search is answered 2.5 seconds late, when the map has moved on and a second search has
  // been asked for.
  await control.reply({ ...search, delayMs: 2500 });
  await offer.click();
  await moveMap(page, -300);
  await expect(offer).toBeVisible();
  await offer.click();
  await expect(row(page, '송파 카페 모눈종이')).toBeVisible();
  // The texts of all buttons cover markers and rows alike. After a wait as long as the delay the
  // late answer has had its time to arrive, and none of them may have changed.
  const before = await page.getByRole('button').allTextContents();
  await page.waitForTimeout(2500);
  expect(await page.getByRole('button').allTextContents()).toEqual(before);
  await expect(offer).toBeHidden();

  // A filter holds wherever the map has gone meanwhile.
  await press(page, '업종');
  await tick(page, '스터디카페');
  // The filtered answer is still on its way while the map is dragged twice. It must be applied all
  // the same, which removes the place that is no 스터디카페.
  await control.reply({ ...search, delayMs: 1500 });
  await press(page, '선택 완료');
  await moveMap(page, -300);
  await moveMap(page, -300);
  await expect(row(page, '송파 카페 모눈종이')).toHaveCount(0);
});

test('the open list scrolls, and goes down with a finger that pulls its first row', async ({
  page,
  control,
}) => {
  await openMap(page, control);
  // Touches go in through the DevTools protocol, which Playwright offers for Chromium alone. The
  // browser then decides itself whether a finger scrolls the list or is left to the sheet.
  const screen = await page.context().newCDPSession(page);
  // Each height becomes one touch point; touchEnd is sent without heights, as no finger is left on
  // the glass.
  const finger = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) =>
    screen.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: heights.map((y) => ({ x: 200, y })),
    });
  // A positive distance pulls down: 300 goes from 450 to 750. The pause before the finger lifts
  // keeps the pull from ending as a flick, and the last one lets list and sheet come to rest.
  async function pull(distance: number) {
    await finger('touchStart', 450);
    for (let step = 1; step <= 10; step++) await finger('touchMove', 450 + (distance * step) / 10);
    await page.waitForTimeout(100);
    await finger('touchEnd');
    await page.waitForTimeout(400);
  }
  const toMap = button(page, '지도보기');
  // Only then does the browser leave the finger to the sheet.
  const atTop = page.locator('[style*="touch-action: pan-down"]');
  await row(page, '배움터 본점').focus();
  await expect(toMap).toBeVisible();
  await page.waitForTimeout(300);
  // The list is first scrolled off its top. The next pull brings it back there and must leave the
  // sheet open; the third begins at the top and takes the sheet down.
  await pull(-200);
  await expect(atTop).toHaveCount(0);
  await pull(300);
  await expect(atTop).toHaveCount(1);
  await expect(toMap).toBeVisible();
  await pull(300);
  await expect(toMap).toBeHidden();
  await expect(heading(page, '안전한 과외장소 찾기')).toBeVisible();
});

test('a marker beyond the edge comes into view with the focus', async ({ page, control }) => {
  await openMap(page, control);
  const marker = button(page, '수서 배움마루');
  await expect(marker).not.toBeInViewport();
  const land = page.locator('canvas');
  // Focus makes a browser scroll an element into view, which would shift the canvas. Its box is
  // kept to prove that the map itself moved instead.
  const place = await land.boundingBox();
  await marker.focus();
  await expect(marker).toBeInViewport();
  // The browser would tear it aside.
  expect(await land.boundingBox()).toEqual(place);
});

test('a failed search can be tried again, and the map stays with a chosen region', async ({
  page,
  control,
}) => {
  await openMap(page, control);
  await control.reply({ ...search, status: 500 });
  // The new order starts a search, and that is the one that fails.
  await press(page, '이름순');
  await choose(page, '가격순');
  await press(page, '다시 시도');
  await expect(button(page, '장소 2곳')).toBeVisible();

  await press(page, '지역');
  await choose(page, '부산');
  await tick(page, '부산 전체');
  await control.reply({ ...search, delayMs: 1500 });
  await press(page, '선택 완료');
  // The map is dragged while the search for the region is still unanswered. The marker must come
  // into view nevertheless: the chosen region wins over the drag.
  await moveMap(page, -60);
  const marker = button(page, '해운대 바다스터디');
  await expect(marker).toBeInViewport();

  await moveMap(page, -60);
  await press(page, '현 지도에서 검색');
  // A search of the shown area carries its edges, xLeft among them. It is polled for because the
  // press may return before the request is recorded.
  await expect
    .poll(() => control.requests({ path: search.path }).then((all) => all.at(-1)?.query))
    .toHaveProperty('xLeft');
  await expect(page.getByText('현 지도에서 검색')).toBeHidden();
  await page.reload();
  await expect(marker).toBeInViewport();
});

test('filters narrow the map, and a cleared keyword is gone from the next search', async ({
  page,
  control,
}) => {
  // Where the kinds of places have not come, the press that asks for them lists them, too.
  await control.reply({ ...search, path: '/api/lesson/place/common', status: 500 });
  await openMap(page, control);
  await press(page, '업종');
  await tick(page, '카페');
  await press(page, '선택 완료');
  await expect(row(page, '개포 도서관옆 공부방')).toHaveCount(0);
  await expect(row(page, '카페 책갈피')).toHaveCount(1);

  await press(page, '검색어 입력');
  const field = page.getByPlaceholder('예 : 강남 스터디 카페');
  await field.fill('없는 곳');
  await field.press('Enter');
  await expect(page.getByText('일치하는 검색 결과가 없어요.')).toBeVisible();
  // Clearing the keyword and then resetting the filters must bring back the place that the 카페
  // filter had removed.
  await press(page, '검색어 지우기');
  await press(page, '필터');
  await expect(page.getByText('서울 강남구 전체')).toBeVisible();
  await press(page, '초기화');
  await press(page, '필터 설정 완료');
  await expect(row(page, '개포 도서관옆 공부방')).toHaveCount(1);

  await press(page, '이름순');
  await choose(page, '가격순');
  await expect(button(page, '가격순')).toBeVisible();
  // The last search is the one sent for the new order. A keyword that is absent and one that is
  // empty both count as cleared.
  const [last] = (await control.requests({ path: search.path })).slice(-1);
  expect(last.query).toMatchObject({ searchOrder: 'order_cost' });
  expect(last.query.keyword ?? '').toBe('');
});

test('the introduction is put away for good, and a place can be reported', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.parent);
  await page.goto('/SafeTutoringPlaceDescriptionPage');
  // The tick has to be set before the page is left: the end of the test relies on it, when the
  // entry on the start page leads straight to the map.
  await tick(page, '다시 보지 않기');
  await press(page, '안전한 과외장소 바로 찾기');
  await press(page, '대치 햇살스터디');
  await row(page, '대치 햇살스터디').click();
  // Each review has such a button, too.
  await button(page, '더보기').first().click();
  await page.getByRole('menuitem', { name: '제보하기' }).click();
  await pressInVain(page, '제출');
  await expectToast(page, '제보하실 내용을 입력해주세요.');
  await page.getByLabel('제보 내용').fill('입구가 옆 골목으로 바뀌었어요.');
  await press(page, '제출');
  await expectToast(page, '제보해주셔서 감사합니다.');
  await expect(heading(page, '대치 햇살스터디')).toBeVisible();

  await page.goto('/');
  await page.getByRole('button', { name: /안전한 과외장소 찾기/ }).click();
  await expect(button(page, '장소 2곳')).toBeVisible();
});
