import type { Page } from '@playwright/test';

/** What people see and press, by exactly what it says. */
export const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true });
export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const press = (page: Page, name: string) => button(page, name).click();
export const choose = (page: Page, name: string) =>
  page.getByRole('radio', { name, exact: true }).click();
export const tick = (page: Page, name: string) =>
  page.getByRole('checkbox', { name, exact: true }).click();
