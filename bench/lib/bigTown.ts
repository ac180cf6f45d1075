import { setTimeout as wait } from 'node:timers/promises';

import type { Browser, BrowserContextOptions } from '@playwright/test';

import { openServers } from '../../server/testing';
import { newPhone, openBrowser, signedInStorage } from './phone';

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
  const servers = await openServers({ scenario: 'large', webBuild: 'dist/web' });
  const browser = await openBrowser();
  const baseURL = servers.origin;
  const signedIn = await signedInStorage(browser, servers, phoneNumber);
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
