import type { Page } from '@playwright/test';

/** Finds a tutor in the search, whatever its filter was, and opens the introduction. */
export async function openTutor(page: Page, name: string) {
  await page.goto('/SearchLessonTutorPage');
  await page.getByRole('button', { name: '필터', exact: true }).click();
  await page.getByRole('button', { name: '초기화', exact: true }).click();
  await page.getByRole('button', { name: '필터 설정 완료' }).click();
  // Rows move until the list without a filter is there: a press by hand could meet another tutor.
  await page.getByText(name, { exact: true }).dispatchEvent('click');
  await page.getByRole('tab', { name: '수업 안내' }).waitFor();
}
