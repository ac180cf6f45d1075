/*
 * Signs a member in once in a throwaway browser and returns the storage that new contexts can
 * start from. The caller brings the steps on the login page, and `sms` gives them the code that
 * the server holds for a number.
 */
import { chromium, type Page } from '@playwright/test';

type EnterCode = (
  page: Page,
  phones: { sms: (phoneNumber: string) => Promise<string> },
  phoneNumber: string,
) => Promise<void>;

const PARENT = '01000000301';

/** What the browser keeps of a signed-in member, so that each run starts as a returning member. */
export async function signedInStorage(
  executablePath: string,
  address: string,
  enterCode: EnterCode,
  phoneNumber = PARENT,
) {
  const browser = await chromium.launch({ executablePath });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const sms = async (phoneNumber: string) => {
    const reply = await fetch(`${address}/control/sms?phoneNumber=${phoneNumber}`);
    return ((await reply.json()) as { code: string }).code;
  };
  await page.goto(address);
  await enterCode(page, { sms }, phoneNumber);
  // Storage is read only after the app has left the login page, since sooner the sign-in might not
  // be kept yet.
  await page.waitForURL(({ pathname }) => !pathname.startsWith('/LoginByPhonePage'));
  const state = await context.storageState({ indexedDB: true });
  await browser.close();
  return state;
}
