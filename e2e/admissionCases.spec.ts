/*
 * Covers the admission cases: a tutor writes one and a student finds it, a student bookmarks a
 * department, and a tutor at the limit is turned away. `list` and `write` describe two requests,
 * and are used both to change a reply and to look up what was sent.
 */
import type { Page } from '@playwright/test';

import { button, choose, heading, press } from './controls';
import { asMember, expect, expectToast, people, test } from './fixtures';

/** Has told of as many admissions as one may. */
const fullTutor = '01000000107';
const list = { role: 'community', method: 'GET', path: '/api/community/university/list' };
const write = { role: 'community', method: 'POST', path: '/api/community/university/passcase' };

/**
 * Needs the open form and ends before the final press. The order counts: departments can be chosen
 * only after the university.
 */
async function fillCase(page: Page) {
  await press(page, '대학 선택');
  await page.getByPlaceholder('대학명으로 검색').fill('부산대');
  await page.getByText('부산대학교', { exact: true }).click();
  await choose(page, '본교');
  await press(page, '학과 선택');
  await page.getByPlaceholder('학과명으로 검색').fill('수학교육');
  await press(page, '수학교육과');
  await press(page, '학번 선택');
  await choose(page, '26학번');
  await press(page, '모집구분');
  await choose(page, '정시');
  await press(page, '전형');
  await choose(page, '수능');
  await page.getByLabel('학교 종류').fill('자율형공립고');
  await page.getByLabel('성적').fill('국1 수1 영1');
  await page.getByLabel('결과').fill('최초합격');
}

test('a tutor writes a case, whose answer gets lost, and a student finds it once', async ({
  page,
  control,
  signInBeside,
}) => {
  await asMember(page, control, people.tutor);
  await page.goto('/UniversityGalleryPage');
  await press(page, '내 합격사례 등록');
  await press(page, '학과 선택');
  await expectToast(page, '대학을 먼저 선택해주세요.');
  // `force` skips Playwright's own checks, so the click is made even if the button counts as
  // disabled.
  await button(page, '완료').click({ force: true });
  await expectToast(page, '필수 항목을 모두 입력해주세요.');
  await fillCase(page);
  // The case is stored although the answer reports a failure. The page has to find that out and
  // tell of success without posting again.
  await control.reply({ ...write, status: 500, done: true });
  await press(page, '완료');
  await expectToast(page, /합격사례가 등록되어 커뮤니티 활동점수/);
  expect(await control.requests(write)).toHaveLength(1);

  const student = await signInBeside(people.student);
  await student.goto('/UniversityGalleryPage');
  await student.getByPlaceholder('대학명 입력').fill('부산');
  await student.getByText('부산대학교 본교', { exact: true }).click();
  await expect(student.getByText(/^서울대/)).toHaveCount(0);
  await student.getByText('수학교육과').click();
  await expect(heading(student, '부산대학교 수학교육과')).toBeVisible();
  // Hidden copies are left out of the count, so one match means the case was stored once.
  await expect(student.getByText('최초합격').filter({ visible: true })).toHaveCount(1);
  await expect(button(student, '내 합격사례 등록')).toBeHidden();
});

test('a department that a student follows is among the bookmarks until it is left', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.student);
  await page.goto('/UniversityGalleryPage');
  const department = page.getByText('경제학부');
  await button(page, '학과 찜하기').nth(1).click();
  await expectToast(page, '찜한 학과에 추가되었습니다.');
  await page.getByRole('tab', { name: '찜한 학과' }).click();
  await department.click();
  const heart = button(page, '학과 찜하기').last();
  await expect(heart).toHaveAttribute('aria-pressed', 'true');
  await heart.click();
  await expectToast(page, '찜한 학과에서 삭제되었습니다.');
  // After the reload the state comes from the server, not from the press.
  await page.reload();
  await expect(heart).toHaveAttribute('aria-pressed', 'false');
  await press(page, '뒤로가기');
  await expect(page.getByText('컴퓨터공학부')).toBeVisible();
  await expect(department).toBeHidden();
});

test('nobody tells of an eleventh admission, also where the count is old', async ({
  page,
  control,
}) => {
  await asMember(page, control, fullTutor);
  const tooMany = '합격사례는 최대 10개까지 등록 가능합니다.';
  await page.goto('/UniversityGalleryPage');
  await page.getByText('경제학부').waitFor();
  await press(page, '내 합격사례 등록');
  await expectToast(page, tooMany);

  // The list claims nine cases, so the form opens for a tutor who already has ten. The limit then
  // shows only on the last press.
  await control.reply({ ...list, body: { isSuccess: true, list: [], myPasscaseCount: 9 } });
  await page.goto('/UniversityGalleryPage');
  await page.getByText('선택하신 학교의 합격사례가 없어요!').waitFor();
  await press(page, '내 합격사례 등록');
  await fillCase(page);
  await press(page, '완료');
  await expectToast(page, tooMany);
  await expect(page.getByLabel('결과')).toHaveValue('최초합격');
  // Neither of the two attempts has posted anything, and the filled form is still there.
  expect(await control.requests(write)).toEqual([]);
});
