import type { Page } from '@playwright/test';

interface Phones {
  /** The last code sent to a phone. */
  sms: (phoneNumber: string) => Promise<string>;
}

/** Has a code sent to the phone whose number has been entered. */
export async function askForCode(page: Page, phones: Phones, phoneNumber: string) {
  // The field of the code opens before the code has been sent.
  const sent = page.waitForResponse('**/api/user/certification');
  await page.getByRole('button', { name: '인증번호 전송' }).click();
  await sent;
  return phones.sms(phoneNumber);
}

export async function enterCode(page: Page, phones: Phones, phoneNumber: string) {
  await page.getByLabel('휴대폰 번호').fill(phoneNumber);
  const code = await askForCode(page, phones, phoneNumber);
  await page.getByLabel('인증번호', { exact: true }).fill(code);
  await page.getByRole('button', { name: '인증 완료' }).click();
}
