/*
 * Follows the search for tutors through its filters, the search by name, the bookmarks, the
 * rankings and a very long list. Most tests enter through openSearch as a parent, whose own
 * request already narrows the first list. The names on the screen are then compared, in their
 * order, with those a filter should leave, and lastQuery tells what the list asked the servers
 * for. Filters and bookmarks outlast a step, so later steps build on earlier ones.
 */
import type { Page } from '@playwright/test';

import { press } from './controls';
import { asMember, type Control, expect, expectToast, people, signIn, test } from './fixtures';

/**
 * The pattern spans the whole text, so a sentence that mentions a name is not counted. Compared
 * with an array, the locator checks the number and the order of the rows as well.
 */
const tutors = (page: Page) => page.getByText(/^(민지|도윤|하은|태오)쌤$/);

/** What the list asked for last. */
const lastQuery = async (control: Control) =>
  (await control.requests({ method: 'GET', path: '/api/lesson/tutor' })).at(-1)?.query;

/**
 * Waits for one of the four known names, so it works just where the parent's first list shows at
 * least one of them. On return the first answer has arrived, and a reply set afterwards meets a
 * later request.
 */
async function openSearch(page: Page, control: Control) {
  await signIn(page, control, people.parent);
  await page.getByRole('tab', { name: '과외찾기' }).click();
  await expect(tutors(page).first()).toBeVisible();
}

test('a parent narrows the search, which is the same after a restart', async ({
  page,
  control,
  errors,
}) => {
  test.slow();
  // The parent's own request asks for English in Gangnam.
  await openSearch(page, control);
  await expect(tutors(page)).toHaveText(['도윤쌤']);

  await press(page, '필터');
  await expect(page.getByRole('button', { name: '과목 영어 외 1' })).toBeVisible();
  // Empties what the parent's request had filled in, so the result below depends on the choices
  // made here alone.
  await press(page, '초기화');
  await page.getByRole('checkbox', { name: '시범과외비 무료인 선생님만' }).click();
  // The name of such a button goes on with the chosen value, as in 과목 영어 외 1, so the pattern fixes
  // its beginning and leaves the rest open.
  await page.getByRole('button', { name: /^과외방식/ }).click();
  await page.getByRole('radio', { name: '화상과외' }).click();
  await expectToast(page, '화상과외는 모든 지역의 선생님이 노출됩니다.');
  await press(page, '필터 설정 완료');
  await expect(tutors(page)).toHaveText(['민지쌤', '하은쌤']);

  // These choices take effect without 필터 설정 완료, unlike those on the filter page.
  await press(page, '성별');
  await page.getByRole('radio', { name: '여자' }).click();
  await press(page, '수업료');
  await page.getByRole('radio', { name: '30만원 이하' }).click();
  await expect(tutors(page)).toHaveText(['하은쌤']);
  await page.getByRole('tab', { name: '찜한 선생님' }).click();
  // The filters do not narrow the bookmarks: 도윤쌤 is here although the list has just left him out.
  await expect(tutors(page)).toHaveText(['도윤쌤', '민지쌤']);

  await page.reload();
  // The reload has to keep the chosen tab as well as the filters, which the other tab shows next.
  await expect(tutors(page)).toHaveText(['도윤쌤', '민지쌤']);
  await page.getByRole('tab', { name: '선생님 목록' }).click();
  await expect(tutors(page)).toHaveText(['하은쌤']);
  for (const chip of ['여자', '30만원 이하', '화상과외']) {
    // Being attached is enough, as a chip may lie outside the visible part of its row.
    await expect(page.getByRole('button', { name: chip, exact: true })).toBeAttached();
  }
  expect(errors).toEqual([]);
});

test('a name is searched beside the filters, and any filter ends that search', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  await page.goto('/SearchLessonTutorPage');
  // No filter is set for this tutor, so all four names are there to be searched.
  await expect(tutors(page)).toHaveCount(4);
  await press(page, '검색어 입력');
  const field = page.getByPlaceholder('닉네임 검색 (다른 검색들은 필터로 가능합니다)');
  await field.fill('태오');
  await field.press('Enter');
  await expect(tutors(page)).toHaveText(['태오쌤']);
  await expect(page.getByText('이 조건으로는 여기까지예요.')).toHaveCount(0);

  await press(page, '성별');
  await page.getByRole('radio', { name: '남자' }).click();
  // Were the name still searched for, 태오쌤 would stand alone here; 도윤쌤 shows that the filter has
  // replaced it.
  await expect(tutors(page)).toHaveText(['도윤쌤', '태오쌤']);
  await expect(field).toHaveCount(0);
});

test('a university, a subject and an age lead to the one who has them', async ({
  page,
  control,
}) => {
  test.slow();
  await openSearch(page, control);
  await press(page, '필터');
  await press(page, '초기화');

  await page.getByRole('button', { name: /^대학정보/ }).click();
  await page.getByRole('button', { name: '대학', exact: true }).click();
  await page.getByPlaceholder('대학명 입력').fill('서울대');
  await press(page, '서울대학교 본교');
  await page.getByRole('button', { name: /^전형/ }).click();
  await page.getByRole('radio', { name: '수시' }).click();
  // The choice of 전형 lies over that of the university, and both close with a button of this name.
  // The last one is the uppermost, so this press closes the first and the next press the second.
  await page.getByRole('button', { name: '필터 설정 완료' }).last().click();
  await expect(page.getByText('수시 > 전체')).toBeVisible();
  await page.getByRole('button', { name: '필터 설정 완료' }).last().click();
  await expect(page.getByRole('button', { name: '서울대 본교 삭제' })).toBeVisible();

  await page.getByRole('button', { name: /^나이/ }).click();
  await press(page, '최소 나이');
  await page.getByRole('menuitem', { name: '만 20세' }).click();
  await press(page, '선택 완료');
  await expect(page.getByText('20세 이상')).toBeVisible();

  // Closed by its cross, the page changes nothing.
  await press(page, '닫기');
  // Even 초기화 was a draft: the list still shows the one tutor who fits the parent's own request.
  await expect(tutors(page)).toHaveText(['도윤쌤']);
  expect(await lastQuery(control)).not.toHaveProperty('campusId');
});

test('a list that did not arrive can be asked for again', async ({ page, control }) => {
  await openSearch(page, control);
  await control.reply({ method: 'GET', path: '/api/lesson/tutor', status: 500 });
  await press(page, '성별');
  await page.getByRole('radio', { name: '남자' }).click();
  await expect(page.getByText('목록을 불러오지 못했어요')).toBeVisible();
  await press(page, '다시 시도');
  // The retry keeps the parent's own filter beside 남자. With 남자 alone 태오쌤 would be listed too, as
  // in the search by name above.
  await expect(tutors(page)).toHaveText(['도윤쌤']);

  await control.reply({ method: 'GET', path: '/api/lesson/tutor/ranking', status: 500 });
  await page.getByRole('tab', { name: '선생님 랭킹' }).click();
  await expect(page.getByText('랭킹을 불러오지 못했어요')).toBeVisible();
  await press(page, '다시 시도');
  await expect(page.getByText('11,520')).toBeVisible();
});

test('thousands of tutors come page by page, with advertisements after every sixth', async ({
  page,
  control,
}) => {
  test.slow();
  await control.reset('large');
  await openSearch(page, control);
  const names = page.getByText(/^선생님\d+$/);
  await expect(page.getByText('AD', { exact: true }).first()).toBeAttached();
  const pagesBefore = (await lastQuery(control))?.page;
  // The wheel turns where the mouse is, so the mouse is first brought over the list.
  await names.last().hover();
  await page.mouse.wheel(0, 6000);
  // The next page is asked for some time after the scrolling, hence the poll. Query values are
  // compared as numbers, since as text '10' would come before '9'; a missing page becomes NaN and
  // cannot pass.
  await expect
    .poll(async () => Number((await lastQuery(control))?.page))
    .toBeGreaterThan(Number(pagesBefore));
  // The filters stay at hand.
  await expect(page.getByRole('button', { name: '필터', exact: true })).toBeInViewport();

  // Whoever looks at one of them goes on from there.
  const name = (await names.last().textContent())!;
  const row = page.getByText(name, { exact: true });
  await row.scrollIntoViewIfNeeded();
  // The distance from the upper edge of the window, so it changes with scrolling. It is 0 while
  // the row has no box.
  const top = async () => (await row.boundingBox())?.y ?? 0;
  const place = await top();
  // The place has just been measured, and a click that scrolled the row would spoil the comparison
  // after the way back.
  await row.click({ scroll: 'none' });
  await page.getByRole('heading', { name: '선생님 소개서' }).waitFor();
  await page.goBack();
  await expect.poll(async () => Math.abs((await top()) - place)).toBeLessThan(5);
});

test('rankings differ by what they count', async ({ page, control }) => {
  await signIn(page, control, people.student);
  await page.getByRole('tab', { name: '과외찾기' }).click();
  await page.getByRole('tab', { name: '선생님 랭킹' }).click();
  await expect(page.getByText('11,520')).toBeVisible();
  await page.getByRole('radio', { name: '후기' }).click();
  // Comparing the whole list also rules out a needless request: one for 'all' on opening, one for
  // 'review' after the press.
  await expect
    .poll(async () =>
      (await control.requests({ path: '/api/lesson/tutor/ranking' })).map(
        ({ query }) => query.type,
      ),
    )
    .toEqual(['all', 'review']);
});

test('a tutor who was blocked leaves the list, and one no longer bookmarked the bookmarks', async ({
  page,
  control,
}) => {
  test.slow();
  await openSearch(page, control);
  await page.getByRole('tab', { name: '찜한 선생님' }).click();
  await expect(tutors(page)).toHaveText(['도윤쌤', '민지쌤']);
  const heart = page.getByRole('button', { name: /^찜/ });
  // The poll is kept and used twice below; either matcher asks the servers again until it holds.
  // This also keeps the second press from overtaking the first.
  const bookmarks = expect.poll(async () => (await control.state('bookmarks')).map(({ id }) => id));
  await page.getByText('민지쌤', { exact: true }).click();
  await heart.click();
  await bookmarks.not.toContain('301-101');
  await heart.click();
  await bookmarks.toContain('301-101');
  await press(page, '뒤로가기');
  // A bookmark set anew counts as the newest: 민지쌤 was second before and now comes first.
  await expect(tutors(page)).toHaveText(['민지쌤', '도윤쌤']);

  await page.getByText('민지쌤', { exact: true }).click();
  // The servers hold the list back for 30 seconds, so 민지쌤 has to leave the bookmarks by what the
  // page itself knows.
  await control.reply({
    role: 'lesson',
    method: 'GET',
    path: '/api/lesson/tutor',
    delayMs: 30_000,
  });
  await heart.click();
  await press(page, '뒤로가기');
  await expect(tutors(page)).toHaveText(['도윤쌤']);

  await page.getByRole('tab', { name: '선생님 목록' }).click();
  await page.getByText('도윤쌤', { exact: true }).click();
  await press(page, '더보기');
  await page.getByRole('menuitem', { name: '차단' }).click();
  await page.getByRole('dialog').getByRole('button', { name: '차단' }).click();
  await expect(page.getByText('도윤쌤님이 차단되었습니다.')).toBeVisible();
  // The parent's own filter had left 도윤쌤 alone in the list, so blocking him empties it.
  await expect(tutors(page)).toHaveCount(0);
});
