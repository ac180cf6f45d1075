import { expect, type FileChooser, type Locator, type Page } from '@playwright/test';

/** What people see and press, by exactly what it says. */
export const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true });
export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const press = (page: Page, name: string) => button(page, name).click();
/** A press right after the one before counts as the same, and the page may go on before the next. */
export const pressUntil = (one: Locator, isDone: () => Promise<void>) =>
  expect(async () => {
    await one.click({ timeout: 1000 }).catch(() => {});
    await isDone();
  }).toPass();
/** Closes the sheet, not a tip that stands on the page beneath it. */
export const closeSheet = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: '닫기', exact: true }).click();
export const choose = (page: Page, name: string) =>
  page.getByRole('radio', { name, exact: true }).click();
export const tick = (page: Page, name: string) =>
  page.getByRole('checkbox', { name, exact: true }).click();

/** Goes on once the servers have answered what `act` makes the page ask. */
export async function untilAnswered(page: Page, path: RegExp, act: () => Promise<unknown>) {
  const answer = page.waitForResponse(path);
  await act();
  await (await answer).finished();
}

/** A list draws its rows as they come near: all of them are near in a window as high as this. */
export const showAllRows = (page: Page) => page.setViewportSize({ width: 390, height: 8000 });

type FilePayload = Extract<Parameters<FileChooser['setFiles']>[0], { buffer: unknown }>;

/** Takes a picture from the album that the open sheet offers. */
export async function pickPicture(
  page: Page,
  file: FilePayload | string = 'server/files/note.png',
) {
  const album = page.getByText('사진첩', { exact: true });
  await album.waitFor();
  const chooser = page.waitForEvent('filechooser');
  // A sheet that still rises takes no press.
  await expect(async () => {
    if (await album.isVisible()) await album.click({ timeout: 1000 });
    await expect(album).toBeHidden({ timeout: 1000 });
  }).toPass();
  await (await chooser).setFiles(file);
}

/** How far the list that was scrolled most stands from its top. */
export const placeOf = (page: Page) =>
  page.evaluate(() =>
    Math.max(...[...document.querySelectorAll('*')].map(({ scrollTop }) => scrollTop)),
  );

/** The same once a flick has run out. */
export async function restingPlace(page: Page): Promise<number> {
  const place = await placeOf(page);
  await page.waitForTimeout(200);
  return (await placeOf(page)) === place ? place : restingPlace(page);
}

/** Flicks through a list, at least as far, and gives the place where it comes to rest. */
export async function flickTo(page: Page, distance: number): Promise<number> {
  while ((await placeOf(page)) < distance) {
    await page.mouse.wheel(0, 4000);
    await page.waitForTimeout(60);
  }
  return restingPlace(page);
}

/** From another tab of the browser, or another app. */
export async function comeBack(page: Page) {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((shown) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: shown });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
}
