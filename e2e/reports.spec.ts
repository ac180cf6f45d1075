/*
 * Reports a member as a tutor would and checks that one report is stored, although the answer to
 * the first sending is lost and the form is sent again.
 */
import { choose, press } from './controls';
import { expect, expectToast, people, signIn, test } from './fixtures';

test('a member is reported with a reason, and once', async ({ page, control }) => {
  await signIn(page, control, people.tutor);
  await page.goto('/ReportByTypePage?targetUserId=301&targetUserType=parent');
  const submit = page.getByRole('button', { name: '제출' });
  await expect(page.getByRole('radio')).toHaveCount(12);
  await expect(page.getByRole('button', { name: '선택 완료' })).toBeDisabled();
  await choose(page, '연락이 두절됐어요');
  await press(page, '선택 완료');

  const text = page.getByRole('textbox', { name: '신고 내용' });
  await expect(text).toBeFocused();
  await text.fill('   ');
  await submit.click();
  await expectToast(page, '신고 내용을 입력해주세요.');
  await text.fill('일주일째 답이 없어요. ');
  // The draft has to survive the reload letter by letter, including the space at its end.
  await page.reload();
  await expect(text).toHaveValue('일주일째 답이 없어요. ');
  await expect(page.getByRole('button', { name: '연락이 두절됐어요' })).toBeVisible();
  await press(page, '뒤로가기');
  await press(page, '계속 작성하기');
  // The server has it, and the answer gets lost.
  const path = '/api/user/report';
  // With `done` the report is stored although the page gets a 500. The second press must therefore
  // end like a success and add nothing.
  await control.reply({ role: 'user', path, status: 500, done: true, times: 1 });
  await submit.click();
  await expectToast(page, '잠시 후 다시 시도 부탁드립니다.');
  await expect(text).toHaveValue('일주일째 답이 없어요. ');
  await submit.click();
  await expect(submit).toHaveCount(0);

  // The stored comment has lost the trailing space that the field still showed.
  const reports = (await control.state('logs')).filter(({ kind }) => kind === 'report');
  expect(reports).toEqual([
    expect.objectContaining({
      userId: '101',
      type: '연락이 두절됐어요',
      comment: '일주일째 답이 없어요.',
    }),
  ]);
});
