import { chromium } from '@playwright/test';

import { Control, enterCode, people } from '../e2e/fixtures';

/** What the browser keeps of a signed-in tutor, so that each run starts as a returning member. */
export async function signedInStorage(executablePath: string, address: string) {
  const browser = await chromium.launch({ executablePath });
  const context = await browser.newContext({
    baseURL: address,
    viewport: { width: 390, height: 844 },
  });
  const page = await context.newPage();
  await page.goto('/');
  await enterCode(page, new Control(context.request), people.tutor);
  await page.getByTestId('home-usable').waitFor();
  const state = await context.storageState({ indexedDB: true });
  await browser.close();
  return state;
}
