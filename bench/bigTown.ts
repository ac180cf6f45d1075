import { setTimeout as wait } from 'node:timers/promises';

import { type Browser, type BrowserContextOptions, chromium } from '@playwright/test';

import { enterCode } from '../e2e/login';
import { openServers } from '../server/testing';
import { newPhone } from './measure';
import { signedInStorage } from './signIn';

/** On its first day on a device the app stores its tables there, a while after the start. */
async function settledStorage(browser: Browser, options: BrowserContextOptions) {
  const context = await newPhone(browser, options);
  await (await context.newPage()).goto('/');
  await wait(12_000);
  const storageState = await context.storageState({ indexedDB: true });
  await context.close();
  return storageState;
}

/** The servers with thousands of members, and a phone on which one of them is at home. */
export async function openBigTown(phoneNumber: string) {
  const executablePath = process.env.CHROMIUM || chromium.executablePath();
  const webBuild = process.env.WEB_BUILD || 'dist/web';
  const servers = await openServers({ scenario: 'large', webBuild, sendSms: () => {} });
  const signedIn = await signedInStorage(executablePath, servers.origin, enterCode, phoneNumber);
  const browser = await chromium.launch({ executablePath });
  const baseURL = servers.origin;
  const storageState = await settledStorage(browser, { baseURL, storageState: signedIn });
  return {
    servers,
    openPhone: () => newPhone(browser, { baseURL, storageState, hasTouch: true, isMobile: true }),
    async close() {
      await browser.close();
      await servers.close();
    },
  };
}
