/*
 * Helps tests of classes that are paid through escrow. It looks a class up by title in the state
 * the control holds, opens its page by the id found there, and presses or checks what is visible.
 * Requests in another member's name go past the screen, through the page's request context.
 */
import type { Page } from '@playwright/test';

import { type Control, expect } from './fixtures';

export interface StoredClass {
  id: number;
  offerId: number;
  title?: string;
  state: string;
  escrowCanceledAt?: string;
}

/** In the shown tab: the others lie beside it. */
export const button = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: true })
    .filter({ visible: true })
    .and(page.locator(':not([inert] *)'));
export const shows = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

/**
 * The title must belong to a stored class: the first match is taken, and without one openClass
 * fails as it reads the id.
 */
export const classCalled = async (control: Control, title: string) =>
  (await control.state<StoredClass>('classes')).find((one) => one.title === title)!;

export async function openClass(page: Page, control: Control, title: string, tab?: string) {
  const { id } = await classCalled(control, title);
  await page.goto(`/EscrowMyLessonDetailPage?classId=${id}`);
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
  if (tab) await page.getByRole('tab', { name: tab }).click();
}

/** What another member does meanwhile, without a screen. */
export async function askAs(page: Page, userId: string, operation: string, data: object) {
  // One space parts method and path, and the path needs its leading slash because it is appended
  // to the prefix.
  const [method, path] = operation.split(' ');
  const answer = await page.request.fetch(`/servers/escrow${path}`, {
    method,
    params: { userId },
    headers: { 'X-Secret-Key': process.env.EXPO_PUBLIC_ESCROW_SECRET ?? '' },
    data,
  });
  expect(await answer.json()).toMatchObject({ isSuccess: true });
}
