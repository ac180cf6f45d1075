/*
 * Steps that the deal tests share: choosing from lists, entering a bank account, adding a proof
 * and paying. `issueAccount` opens the gateway and pays inside the frame that `payAt` finds;
 * `deposit` lets the money arrive later.
 */
import type { Page } from '@playwright/test';

import { pickPicture } from './controls';
import { expect } from './fixtures';

export const YEAR = new Date().getFullYear();

/**
 * Wants the exact name and takes the first match in page order if several buttons share it.
 */
export const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).first().click();

/**
 * The value may stand on the page already, so the last match is taken, the one in the list just
 * opened.
 */
export async function choose(page: Page, placeholder: string, value: string) {
  await press(page, placeholder);
  await page.getByText(value, { exact: true }).last().click();
}

/**
 * Finds the fields by their placeholders, so they must still be empty.
 */
export async function chooseDate(page: Page, month: string, day: string, year = YEAR) {
  await choose(page, '년', `${year}년`);
  await choose(page, '월', month);
  await choose(page, '일', day);
}

export async function enterAccount(page: Page) {
  await press(page, '은행 선택');
  await press(page, '신한은행');
  await page.getByLabel('예금주명').fill('라온맘');
  await page.getByLabel('계좌번호').fill('110-123 456789');
}

/** The picture of a transfer, sent as it is. */
export async function addProof(page: Page) {
  await page.getByLabel('사진 추가').click();
  await pickPicture(page);
  await page.getByText('저장', { exact: true }).click();
  // Waits until the picture is counted, so that the caller can't go on without it.
  await expect(page.getByRole('button', { name: '사진 추가' })).toContainText('1/3');
}

export const payAt = (page: Page) => page.frameLocator('iframe');

export async function issueAccount(page: Page) {
  await press(page, '가상계좌 발급');
  await payAt(page).getByRole('button', { name: '결제하기' }).click();
}

/** Money comes by itself after a while; here it comes when it is told to. */
export const deposit = (page: Page, data: object) =>
  page.request.post('/control/deposit', { data });
