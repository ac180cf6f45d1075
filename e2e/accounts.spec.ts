import { enterCode, expect, people, test } from './fixtures';

test('a member signs in with the code from the SMS', async ({ page, control }) => {
  await page.goto('/');
  await expect(page.getByLabel('휴대폰 번호')).toBeFocused();
  await enterCode(page, control, people.tutor);
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible();
});
