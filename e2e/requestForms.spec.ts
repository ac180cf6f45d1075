/*
 * Fills in the forms for a tutoring request the way a student and a parent do, and compares the
 * outcome with what the server has stored. The pick and write helpers each open one row of the
 * form, answer it and return to the form, so they can be called in any order once openNewRequest
 * or an edit has opened it. `control` makes single answers fail, hang or get lost, to show that no
 * entry disappears and no request is stored twice. The last test does the same for the extra
 * conditions, which are loaded and saved apart from the request.
 */
import type { Page } from '@playwright/test';

import { button, choose, heading, press, tick } from './controls';
import { asMember, type Control, expect, expectToast, people, test } from './fixtures';

/** Of a button that says what is still missing. */
const pressEarly = (page: Page, name: string) => button(page, name).click({ force: true });

interface StoredRequest {
  id: string;
  title: string;
  extraProfile?: Record<string, unknown>;
}
/**
 * Takes the last stored request, so it is meant to be called once the new one has arrived. On an
 * empty list it gives undefined in spite of the `!`.
 */
const newest = async (control: Control) =>
  (await control.state<StoredRequest & Record<string, unknown>>('requests')).at(-1)!;

async function openNewRequest(page: Page) {
  await page.goto('/MyLessonRequestListPage');
  await press(page, '새 과외 모집공고 등록');
  await expect(heading(page, '과외 모집공고 등록')).toBeVisible();
}

async function pickSubject(page: Page, name: string) {
  await press(page, '과외 과목 수정');
  await page.getByPlaceholder('과목명으로 검색').fill(name);
  await tick(page, name);
  await press(page, '선택 완료');
}

/**
 * Choosing the town finishes the step by itself; unlike the other sheets, this one has no button
 * to press afterwards.
 */
async function pickTown(page: Page, keyword: string, town: string) {
  await press(page, '수업 지역 수정');
  await page.getByPlaceholder(/읍\/면\/동으로 검색/).fill(keyword);
  await page.getByText(town).click();
}

/**
 * Takes a detour on purpose: going back asks whether to leave, and continuing has to keep the
 * ticked days, or '완료' would hand over nothing.
 */
async function pickDays(page: Page, ...days: string[]) {
  await press(page, '수업 가능 일정 수정');
  for (const day of days) await tick(page, day);
  await press(page, '뒤로가기');
  await press(page, '계속 작성하기');
  await press(page, '완료');
}

async function pickBudget(page: Page, name: string) {
  await press(page, '수업료 최대 예산 수정');
  await choose(page, name);
}

async function writeComment(page: Page, text: string) {
  await press(page, '요청사항 수정');
  await page.getByLabel('요청사항', { exact: true }).fill(text);
  await press(page, '완료');
}

test('a student posts a request, tells more about it and changes it', async ({
  page,
  control,
  errors,
}) => {
  // Three forms, one after the other.
  test.slow();
  await asMember(page, control, people.student);
  await openNewRequest(page);
  const title = page.getByLabel('공고 제목');
  await title.click();
  // Clearing must leave the cursor in the field, so that typing can go on without another click.
  await press(page, '지우기');
  await expect(title).toHaveValue('');
  await expect(title).toBeFocused();
  await title.fill('물리 같이 풀어요');
  // `force` skips Playwright's wait for an enabled button. The message names the first answer that
  // is missing, here the gender.
  await pressEarly(page, '등록');
  await expectToast(page, '학생의 성별을 선택해주세요.');
  await choose(page, '여자');
  await press(page, '학년 선택');
  await choose(page, '고2');
  // The answer adds a row, which moves what stands below.
  await expect(page.getByRole('button', { name: '학년 고2' })).toBeVisible();
  await tick(page, '대면과외');
  await pickSubject(page, '물리학');
  await pickDays(page, '월요일', '토요일');
  await pickBudget(page, '80만원');
  await writeComment(page, '실험 이야기를 좋아해요.');
  for (const text of ['물리학', '서울특별시 강남구 대치동', '월요일, 토요일', '80만원 이하']) {
    await expect(page.getByText(text, { exact: true })).toBeVisible();
  }
  // A student isn't asked how to pay; the parent's form below does ask.
  await expect(page.getByText('수업료 결제방식')).toHaveCount(0);
  // The second year of high school makes the department necessary, a row that was not there before
  // the grade was chosen.
  await press(page, '등록');
  await expectToast(page, '학생의 계열을 입력해주세요');
  await press(page, '계열 선택');
  await choose(page, '이과');
  await expect(page.getByRole('button', { name: '계열 이과' })).toBeVisible();
  // The answer gets lost: what has arrived is not asked for again.
  const before = (await control.state('requests')).length;
  const post = { role: 'lesson', method: 'POST', path: '/api/lesson/request' };
  // The request is stored, yet the page is told 500. It has to find that out and go on as after a
  // success, with exactly one request more than before.
  await control.reply({ ...post, status: 500, done: true });
  await press(page, '등록');

  await expect(page.getByText(/상세 조건을 입력해보세요!/)).toBeVisible();
  expect(await control.state('requests')).toHaveLength(before + 1);
  const posted = await newest(control);
  // The budget is stored in units of 10,000 won, so '80만원' becomes 80.
  expect(posted).toMatchObject({
    userId: '201',
    title: '물리 같이 풀어요',
    requirementState: 'thinking',
    lessonGradeDepartment: { name: '이과' },
    subjects: [{ name: '물리학' }],
    budgetPrice: 80,
  });

  await press(page, '다음에');
  await press(page, '확인했어요!');
  await press(page, '더보기');
  await page.getByText('공고 수정').click();
  await expect(heading(page, '과외 모집공고 수정')).toBeVisible();
  await pickBudget(page, '100만원');
  await expect(page.getByText('100만원', { exact: true })).toBeVisible();
  // Closed meanwhile on another device, it stays so, also where the form comes back after a reload.
  const ids = new URLSearchParams({ requestId: posted.id, userId: '201' });
  await page.request.patch(`/servers/lesson/api/lesson/request/finish?${ids}`);
  // The new budget is not saved yet at this point, so the reloaded form can have it from a kept
  // draft alone.
  await page.reload();
  await expect(page.getByText('100만원', { exact: true })).toBeVisible();
  await press(page, '수정');
  await expectToast(page, '공고가 수정되었습니다.');
  const [change] = await control.requests({ method: 'PATCH', path: '/api/lesson/request' });
  expect(change.body.request).toMatchObject({ budgetPrice: 100, address: { town: {} } });
  // Had the save sent along the state from when the form was opened, 'thinking', the request would
  // be open again.
  expect(await newest(control)).toMatchObject({ requirementState: 'not_needed', budgetPrice: 100 });
  // Subjects that were not touched are left out of the change.
  expect(change.body.request).not.toHaveProperty('subjectIds');
  expect(errors).toEqual([]);
});

test('a parent posts a request for a child with safe payment', async ({
  page,
  control,
  errors,
}) => {
  await asMember(page, control, people.parent);
  await openNewRequest(page);
  await choose(page, '남자');
  await press(page, '학년 선택');
  await choose(page, '초3');
  await tick(page, '화상과외');
  await pickSubject(page, '영어');
  await pickDays(page, '요일 무관');
  await pickBudget(page, '제한없이 협의가능');
  await writeComment(page, '칭찬을 많이 해주세요.');
  // Everything else is filled in by now, so the one thing left to ask for is the payment method.
  await pressEarly(page, '등록');
  await expectToast(page, '결제 방식을 선택해주세요.');

  // The choice goes with the region, and with it what was chosen.
  const safely = page.getByRole('radio', { name: '벨모과외로 안심결제' });
  await safely.click();
  await pickTown(page, '잠실', '서울특별시 송파구 잠실동');
  await expect(safely).toHaveCount(0);
  await pickTown(page, '대치', '서울특별시 강남구 대치동');
  await expect(safely).not.toBeChecked();
  await safely.click();

  // A refused save leaves the form as it is, ready for the next try.
  const add = { role: 'lesson', method: 'POST', path: '/api/lesson/request' };
  // This refusal comes as a regular answer with isSuccess false and not as an HTTP error; the form
  // has to treat it as a failure too.
  await control.reply({ ...add, body: { isSuccess: false }, times: 1 });
  await press(page, '등록');
  await expectToast(page, /잠시 후 다시 시도 부탁드립니다/);

  // What was posted shows at once, however long its page takes to load.
  await control.reply({ ...add, method: 'GET', delayMs: 20_000, times: 1 });
  // The browser itself repeats what broke off.
  const before = (await control.state('requests')).length;
  await control.reply({ ...add, status: 0, done: true });
  await press(page, '등록');
  // The page's own request is held back for 20 seconds, so text that appears within 8 can't have
  // come from it.
  await expect(page.getByText('칭찬을 많이 해주세요.')).toBeAttached({ timeout: 8000 });
  await expect(page.getByText(/상세 조건을 입력해보세요!/)).toBeVisible({ timeout: 8000 });
  expect(await newest(control)).toMatchObject({ userId: '301', paymentMethod: 'escrow' });
  // The connection broke after the request was stored and the browser sent it again, which must
  // not leave a second one.
  expect(await control.state('requests')).toHaveLength(before + 1);
  expect(errors).toEqual([]);
});

test('the extra conditions wait for what is stored, and keep what is saved', async ({
  page,
  control,
}) => {
  const profile = { role: 'lesson', method: 'GET', path: '/api/lesson/request/extra' };
  await asMember(page, control, people.student);
  await page.goto('/MyLessonRequestListPage?requestId=2011');
  // The stored profile comes 1.5 seconds late. If the form could be filled in before that, the
  // answer would overwrite what was typed.
  await control.reply({ ...profile, delayMs: 1500, times: 1 });
  await press(page, '더보기');
  await page.getByText('상세조건 추가').click();
  const goal = page.getByLabel('과외를 받고 싶은 이유');
  await goal.click();
  await goal.fill('수능 대비');
  // An emptied name leaves the school half filled in, which is refused. The reset below clears the
  // school but not the reason typed before, since that is still saved.
  await page.getByLabel('학교명').fill('');
  await press(page, '완료');
  await expectToast(page, '학생 학교정보를 모두 입력해주세요.');
  await press(page, '초기화');
  await press(page, '완료');
  await expectToast(page, '상세 조건이 등록되었습니다.');
  await expect(page.getByText('수능 대비')).toBeAttached();

  await press(page, '더보기');
  await page.getByText('상세조건 추가').click();
  await expect(goal).toHaveValue('수능 대비');
  await page.getByRole('button', { name: '뒤로가기' }).last().click();
  await press(page, '나가기');
  await expect(heading(page, '상세 조건')).toHaveCount(0);

  // After a reload the page knows no more than the request, and offers no empty form for it.
  await press(page, '더보기');
  await page.getByText('상세조건 추가').click();
  await expect(goal).toHaveValue('수능 대비');
  // Showing an empty form after the failed load would invite the member to save over the stored
  // conditions, so the page offers another try instead.
  await control.reply({ ...profile, status: 500, times: 1 });
  await page.reload();
  await press(page, '다시 시도');
  await expect(goal).toHaveValue('수능 대비');
});
