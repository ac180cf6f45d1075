/*
 * Opens each address of the list twice, signed out and as a student, and fails on an empty page or
 * a reported error. Empty pages are added to the same `errors` array, so one comparison covers
 * both.
 */
import type { Page } from '@playwright/test';

import { addresses } from './addresses';
import { asMember, expect, people, test } from './fixtures';

/**
 * Sixty addresses, for example, would give three parts of 26, 26 and 8, each with its own two
 * tests.
 */
const PER_TEST = 26;
const parts = Array.from({ length: Math.ceil(addresses.length / PER_TEST) }, (_, part) =>
  addresses.slice(part * PER_TEST, (part + 1) * PER_TEST),
);

/** What a person would call an empty page: no text, no field and no picture that can be seen. */
const showsSomething = () =>
  [...document.querySelectorAll('#root *, body > div *')].some((element) => {
    const { width, height } = element.getBoundingClientRect();
    if (width < 2 || height < 2) return false;
    // Also counts as unseen what is transparent or hidden through a parent.
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
    return (
      element.matches('img, input, textarea, iframe, svg') ||
      [...element.childNodes].some((node) => node.nodeType === 3 && node.nodeValue?.trim())
    );
  });

async function openAll(page: Page, errors: string[], names: string[]) {
  for (const name of names) {
    await test.step(name, async () => {
      // Waits only for the answer to begin; the check for something visible decides when the page
      // is there.
      await page.goto(`/${name}`, { waitUntil: 'commit' });
      await page
        .waitForFunction(showsSomething, undefined, { timeout: 10_000 })
        .catch(() => errors.push(`${name}: an empty page`));
      // What a screen does with its first data comes right after its first drawing.
      await page.waitForTimeout(150);
      expect(errors, name).toEqual([]);
    });
  }
}

test.describe.configure({ timeout: 180_000 });

for (const names of parts) {
  const range = `${names[0]} to ${names.at(-1)}`;
  test(`every address opens signed out: ${range}`, async ({ page, errors }) => {
    await openAll(page, errors, names);
  });
  test(`every address opens signed in: ${range}`, async ({ page, control, errors }) => {
    await asMember(page, control, people.student);
    await openAll(page, errors, names);
  });
}
