/*
 * Holds the steps that the payment tests share: reaching a waiting request, passing the account
 * form, confirming and counting what was asked for. The account steps build on one another, as
 * fillAccount has to complete the form before passAccount can leave it. The count reads the state
 * through control, not the screen.
 */
import type { Page } from '@playwright/test';

import { press, showAllRows } from './controls';
import { asMember, type Control, expect, people } from './fixtures';

/** Nobody else asks for as much. */
export const FEE = 370_000;

export const field = (page: Page, name: string) => page.getByRole('textbox', { name });
export const picker = (page: Page, label: string) =>
  page.getByRole('group', { name: label }).getByRole('button');

export async function openWaiting(page: Page, control: Control) {
  await asMember(page, control, people.tutor);
  await showAllRows(page);
  await page.goto('/MyLessonListPage');
  await page.getByText('안심결제', { exact: true }).first().click();
  await page.getByText('결제 요청중', { exact: true }).first().click();
}

/**
 * Waits for the saved account number to appear before typing, so that a late filling of the form
 * can't undo the address.
 */
export async function fillAccount(page: Page) {
  await expect(field(page, '계좌번호')).toHaveValue('11012345678');
  await field(page, '이메일 주소').fill('minji@example.com');
}

export async function passAccount(page: Page) {
  await press(page, '다음');
  await press(page, '계좌정보가 정확해요');
}

/**
 * Names just the parts of a payment that the tests care about. A missing isReplaced counts as not
 * replaced.
 */
interface Payment {
  planIds: number[];
  state: string;
  isReplaced?: boolean;
}
interface Plan {
  id: number;
  lessonFee: number;
  totalSessionCount: number;
}
/**
 * Confirms a request for money. The sheet takes the first of two presses, the form beneath none.
 */
export const confirm = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: '결제 요청' }).dblclick();

/** The requests for so much that were not replaced. */
export async function requestsFor(control: Control, fee: number) {
  // The fee stands on the plan and not on the payment, so the plans of that fee are found first. A
  // payment for plans 7 and 9, both at 370,000, still counts once.
  const plans = await control.state<Plan>('plans');
  const ids = plans.filter(({ lessonFee }) => lessonFee === fee).map(({ id }) => id);
  const payments = await control.state<Payment>('payments');
  return payments.filter(
    ({ planIds, isReplaced }) => !isReplaced && planIds.some((id) => ids.includes(id)),
  );
}
