import { type Browser, type BrowserContextOptions, chromium, type Page } from '@playwright/test';

import { enterCode } from '../../e2e/login';
import type { openServers } from '../../server/testing';

export type Servers = Awaited<ReturnType<typeof openServers>>;

const PARENT = '01000000301';

export const openBrowser = (args?: string[]) =>
  chromium.launch({ executablePath: process.env.CHROMIUM, args });

/** A window of a phone's size. */
export async function newPhone(browser: Browser, options?: BrowserContextOptions) {
  const viewport = { width: 390, height: 844 };
  const context = await browser.newContext({ viewport, ...options });
  // The compiler names functions through a helper that the page does not have.
  await context.addInitScript('globalThis.__name = (value) => value');
  return context;
}

/** How many times slower a phone's processor is. */
export const SLOWED = 4;

/** Gives a page the processor of a phone. */
export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  return session;
}

/** What the browser keeps of a signed-in member, so that each run starts as a returning member. */
export async function signedInStorage(browser: Browser, servers: Servers, phoneNumber = PARENT) {
  const context = await newPhone(browser, { baseURL: servers.origin });
  const page = await context.newPage();
  const sms = async () =>
    (await servers.control('GET', 'sms', { query: { phoneNumber } })).code as string;
  await page.goto('/');
  await enterCode(page, { sms }, phoneNumber);
  await page.waitForURL(({ pathname }) => !pathname.startsWith('/LoginByPhonePage'));
  const state = await context.storageState({ indexedDB: true });
  await context.close();
  return state;
}
