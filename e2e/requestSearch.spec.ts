/*
 * Follows a tutor through the search for students: filtering, offering, bookmarks, blocking and
 * the return after a restart. Most tests begin with openSearch, which leaves the full list of
 * eight seeded seekers on the screen, and the `seekers` locator then reads off who is left and in
 * which order. `control` shows what the page asked the server for and lets single answers fail.
 * The last test looks at the same page as a parent, who gets the list without the tutor's tools.
 */
import type { Page } from '@playwright/test';

import { closeSheet } from './controls';
import { asMember, type Control, expect, expectToast, people, signIn, test } from './fixtures';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
/**
 * Takes the last match, because a sheet or page on top may repeat a name from below it.
 */
const press = (page: Page, name: string | RegExp) => button(page, name).last().click();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/**
 * The anchors let a nickname count when it stands alone and not inside a sentence such as '김밥천사님께
 * 과외 제안서를 전송했어요!'. A seeker missing from this pattern would be missing from every count and order
 * below.
 */
const seekers = (page: Page) =>
  page.getByText(/^(파란우산|별이엄마|새벽별|하루한장|솔이아빠|김밥천사|달리는거북이|서준맘)$/);

/** What the list asked for last. */
const lastQuery = async (control: Control) =>
  (await control.requests({ method: 'GET', path: '/api/lesson/request' }))
    .filter(({ query }) => query.searchOrder)
    .at(-1)?.query;

/**
 * Brings the tutor to the unfiltered list. The notice about safe payment has to be waited for and
 * closed first, since it would lie over the list. The wait for eight seekers keeps later checks
 * from reading a list that is still loading.
 */
async function openSearch(page: Page, control: Control) {
  await signIn(page, control, people.searchingTutor);
  await tab(page, '과외찾기').click();
  await page.getByText('서울 강남구에서 안심결제 시범운영 중').waitFor();
  await closeSheet(page);
  await expect(button(page, '강남구')).toBeVisible();
  await expect(seekers(page)).toHaveCount(8);
}

test('a tutor finds a student, offers lessons with a text from before, and both find the chat', async ({
  page,
  control,
  signInBeside,
  errors,
}) => {
  test.slow();
  await openSearch(page, control);
  await press(page, '수업료');
  await page.getByRole('radio', { name: '60만원 이상 전체' }).click();
  await expect(seekers(page)).toHaveText(['달리는거북이']);
  await press(page, '필터');
  await press(page, /^수업료/);
  // The limit goes down from 60 to 50, which 달리는거북이 passes as well. So it is the gender that drops
  // this seeker from the result below.
  await page.getByRole('radio', { name: '50만원 이상 전체' }).click();
  await press(page, /^학생성별/);
  await page.getByRole('radio', { name: '여자' }).click();
  // Waits until the filter shows the choice, so that it isn't applied too early.
  await expect(page.getByRole('button', { name: /^학생성별.*여자/ })).toBeVisible();
  await page.getByRole('radio', { name: '목록으로 보기' }).click();
  await press(page, '필터 설정 완료');
  await expect(seekers(page)).toHaveText(['솔이아빠', '김밥천사']);

  await page.getByText('김밥천사').click();
  await press(page, '과외 제안하기');
  await page.getByRole('checkbox', { name: '수학내신' }).click();
  await press(page, '선택');
  await press(page, '불러오기');
  await page.getByText('초6 겨울이 중학교 수학의 출발선이에요. 같이 준비해요!').click();
  const form = page.getByLabel('과외 제안서');
  await expect(form).toHaveValue('초6 겨울이 중학교 수학의 출발선이에요. 같이 준비해요!');
  // The loaded text is a starting point: what the student gets is the replacement typed over it.
  await form.fill('모의고사 4점 문제만 골라 풀어요!');
  await press(page, '제안서 전송');
  await expect(page.getByText('김밥천사님께 과외 제안서를 전송했어요!')).toBeVisible();
  await press(page, '확인');
  await press(page, '뒤로가기');
  await expect(page.getByText('제안함')).toBeVisible();

  await tab(page, '내가 제안한').click();
  // The proposal just sent stands first, before the three that were there already.
  await expect(seekers(page)).toHaveText(['김밥천사', '솔이아빠', '하루한장', '새벽별']);
  await page.getByRole('tab', { name: /채팅/ }).click();
  await expect(page.getByText('모의고사 4점 문제만 골라 풀어요!')).toBeVisible();

  const student = await signInBeside(people.seeker);
  await student.getByRole('tab', { name: /채팅/ }).click();
  await press(student, /가람쌤/);
  await expect(student.getByText('모의고사 4점 문제만 골라 풀어요!').last()).toBeVisible();
  expect(errors).toEqual([]);
});

test('cards and rows begin at the same place', async ({ page, control }) => {
  await openSearch(page, control);
  const student = page.getByText('솔이아빠');
  // Nothing but the wheel may scroll the list.
  await student.hover({ scroll: 'none' });
  await page.mouse.wheel(0, 420);
  // After 420 pixels of scrolling, switching to rows and back to cards must keep the same student
  // in sight, although the two layouts differ in height.
  for (const view of ['목록으로 보기', '격자로 보기']) {
    await button(page, view).click({ scroll: 'none' });
    await expect(student).toBeInViewport();
  }
});

test('the search is the same after a restart, with its keyword', async ({ page, control }) => {
  await openSearch(page, control);
  await press(page, '검색어 입력');
  const field = page.getByPlaceholder('닉네임 또는 키워드 입력');
  await field.fill('새벽');
  await field.press('Enter');
  await expect(seekers(page)).toHaveText(['새벽별']);
  await press(page, '성별');
  await page.getByRole('radio', { name: '남자' }).click();
  await expect(button(page, '남자')).toBeVisible();
  // Polled, because the request may go out after the button has changed. lastQuery skips requests
  // without searchOrder, since single requests are read from the same path.
  await expect.poll(() => lastQuery(control)).toMatchObject({ gender: 'M', keyword: '새벽' });

  await tab(page, '나를 찜한').click();
  await expect(page.getByText('총 3명')).toBeVisible();

  // The reload happens on another tab. Both that tab and the search left behind on the first one
  // have to come back.
  await page.reload();
  await expect(page.getByText('총 3명')).toBeVisible();
  await tab(page, '학생 목록').click();
  await expect(field).toHaveValue('새벽');
  await expect(seekers(page)).toHaveText(['새벽별']);
  // Emptying the keyword leaves the gender filter on, so four seekers come back and not all eight.
  await field.fill('');
  await field.press('Enter');
  await expect(seekers(page)).toHaveText(['별이엄마', '새벽별', '달리는거북이', '서준맘']);
});

test('a member who has bookmarked the tutor shows the open requests', async ({ page, control }) => {
  await openSearch(page, control);
  await control.reset('default');
  const query = { requestId: '2310', userId: '230' };
  // Closes the request on the server behind the page's back. The member still counts among the
  // three, as the tab lists people and not their requests.
  await page.request.patch(
    `/servers/lesson/api/lesson/request/finish?${new URLSearchParams(query)}`,
  );
  await tab(page, '나를 찜한').click();
  await expect(page.getByText('총 3명')).toBeVisible();
  await page.getByText('파란우산').click();
  await expectToast(page, '파란우산님이 등록한 과외모집공고가 없습니다.');
  await page.getByText('별이엄마').click();
  await page.getByRole('dialog').getByText('별이엄마', { exact: true }).click();
  await expect(page.getByText('차근차근 알려주실 선생님을 찾아요.')).toBeVisible();
});

test('whoever a tutor blocks is gone from each tab', async ({ page, control }) => {
  await openSearch(page, control);
  // Expects the person's request to be open. The first '차단' is the menu entry, the second confirms
  // it.
  const block = async (name: string) => {
    await press(page, '더보기');
    await page.getByRole('menuitem', { name: '차단' }).click();
    await press(page, '차단');
    await expectToast(page, `${name}님이 차단되었습니다.`);
  };
  await tab(page, '나를 찜한').click();
  await page.getByText('별이엄마').click();
  await page.getByRole('dialog').getByText('별이엄마', { exact: true }).click();
  await block('별이엄마');
  await expect(page.getByText('총 2명')).toBeVisible();
  await expect(page.getByText('별이엄마', { exact: true })).toBeHidden();

  await tab(page, '내가 제안한').click();
  await page.getByText('솔이아빠', { exact: true }).click();
  await block('솔이아빠');
  await expect(seekers(page)).toHaveText(['하루한장', '새벽별']);
  await tab(page, '학생 목록').click();
  // Eight seekers less the two blocked ones, each blocked from a different tab.
  await expect(seekers(page)).toHaveCount(6);
});

test('a star that the server refuses is taken back in both lists', async ({ page, control }) => {
  await openSearch(page, control);
  await page.getByText('김밥천사').click();
  await press(page, '과외 제안하기');
  await page.getByRole('checkbox', { name: '수학내신' }).click();
  await press(page, '선택');
  await press(page, '불러오기');
  // On the proposal there can be several stars, hence first() below. The plain click in the
  // bookmarks tab demands exactly one, which is the entry just saved.
  const stars = button(page, '즐겨찾기');
  const star = async (title: string) => {
    await stars.first().click();
    await page.getByPlaceholder('제안서 제목').fill(title);
    await press(page, '등록');
  };
  const path = '/api/lesson/offer/bookmark';
  const alertMessage = '더 저장할 수 없어요.';
  // The refusal brings its own text, which is shown as it is. The title must then be gone from the
  // list, and the same star works at the second try.
  await control.reply({ method: 'POST', path, body: { isSuccess: false, alertMessage }, times: 1 });
  await star('도형');
  await expectToast(page, alertMessage);
  await expect(page.getByText('도형', { exact: true })).toHaveCount(0);
  await star('도형');
  await expectToast(page, '제안서 내용이 즐겨찾기에 등록되었습니다.');

  await tab(page, '즐겨찾기').click();
  // This refusal has no text of its own, so the general message appears, and the entry has to be
  // back in the list.
  await control.reply({ method: 'DELETE', path, body: { isSuccess: false }, times: 1 });
  await stars.click();
  await expectToast(page, /잠시 후 다시 시도/);
  await expect(page.getByText('도형', { exact: true })).toBeVisible();
  await stars.click();
  await expect(page.getByText('즐겨찾는 제안서가 없어요')).toBeVisible();
});

test('students and parents see what others ask for, without tabs', async ({ page, control }) => {
  await asMember(page, control, people.parent);
  // Who the member is becomes known half a second late; the page still has to end up without the
  // tabs and view buttons of a tutor.
  await control.reply({ role: 'user', path: '/api/user/init', delayMs: 500 });
  await page.goto('/SearchLessonRequestPage');
  await expect(page.getByText('다른 학생학부모 목록')).toBeVisible();
  await expect(seekers(page).first()).toBeVisible();
  await expect(page.getByRole('tablist')).toHaveCount(0);
  await expect(button(page, /보기$/)).toHaveCount(0);
});
