import type { Page } from '@playwright/test';

interface Phones {
  /** The last code sent to a phone. */
  sms: (phoneNumber: string) => Promise<string>;
}

export async function enterCode(page: Page, phones: Phones, phoneNumber: string) {
  await page.getByLabel('휴대폰 번호').fill(phoneNumber);
  // The field of the code opens before the code has been sent.
  const sent = page.waitForResponse('**/api/user/certification');
  await page.getByRole('button', { name: '인증번호 전송' }).click();
  await sent;
  await page.getByLabel('인증번호', { exact: true }).fill(await phones.sms(phoneNumber));
  await page.getByRole('button', { name: '인증 완료' }).click();
}
