import { chromium } from '@playwright/test';

/** What the browser keeps of a signed-in parent, so that each run starts as a returning member. */
export async function signedInStorage(executablePath: string, address: string) {
  const browser = await chromium.launch({ executablePath });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(address);
  // TODO
  const state = await context.storageState({ indexedDB: true });
  await browser.close();
  return state;
}
