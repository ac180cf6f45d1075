/*
 * Follows a tutor through the job board: filtering, applying, answering offers, blocking an
 * academy, searching and seeing advertisements. Most steps go through the page as a member would
 * take them, while `control` and posts to the server change or read what lies behind it. That lets
 * the tests compare the page with the server's records, and change a job while the page still
 * shows its former state.
 */
import type { Page } from '@playwright/test';

import { button, closeSheet, heading, press, tick } from './controls';
import { asMember, type Control, expect, expectToast, people, signIn, test } from './fixtures';

/** 가람쌤, who looks for work at academies. */
const garam = '106';
const applying = { role: 'academy', method: 'POST', path: '/velmoacademyApply/apply' };

/**
 * A title matches as part of a button's name, so a card may say more than its title. Where several
 * match, the one latest in the document is taken.
 */
const job = (page: Page, title: string) => page.getByRole('button', { name: title }).last();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

async function openBoard(page: Page, control: Control) {
  await asMember(page, control, people.searchingTutor);
  await page.goto('/SearchJobOfferPage');
  await expect(job(page, '유치부 영어 놀이 선생님')).toBeVisible();
  await press(page, '닫기');
}

/**
 * Narrowed to one tutor and one job, so that other applications on the server do not disturb the
 * count.
 */
const applications = async (control: Control, jobOfferId: number) =>
  (await control.state<{ tutorId: string; jobOfferId: number }>('jobApplies')).filter(
    (apply) => apply.tutorId === garam && apply.jobOfferId === jobOfferId,
  );

test('a tutor applies once with a letter from before although the answer got lost, and all tabs know', async ({
  page,
  control,
  errors,
}) => {
  test.slow();
  await openBoard(page, control);
  await press(page, '지역');
  await tick(page, '강남구');
  await press(page, '선택 완료');
  await press(page, '과목');
  await tick(page, '수학');
  await press(page, '선택 완료');
  await expect(page.getByText('글마루 국어논술')).toHaveCount(0);

  await job(page, '고3 미적분 오답 클리닉').click();
  // Eight applicants before and nine after: the double click and the repeated request together may
  // add only one.
  await expect(page.getByText('8명')).toBeVisible();
  await press(page, '찜');
  await expectToast(page, '찜한 공고 목록에 추가되었습니다.');
  await press(page, '지원하기');
  await press(page, '불러오기');
  await page.getByText(/^안녕하세요\.\s학생들이 먼저 말을 거는 선생님/).click();
  await expect(page.getByLabel('지원서')).toHaveValue(/읽어주셔서 감사합니다\.$/);
  // The browser then sends it again, which the server refuses.
  await control.reply({ ...applying, status: 0, done: true, delayMs: 1500, times: 1 });
  await button(page, '지원하기').last().dblclick();
  // Goes back within the 1500 ms for which the answer is held, so the page has to keep the tutor
  // until the sending is settled.
  await page.goBack();
  await expect(page.getByText('아직 전송하고 있어요')).toBeVisible();
  await expectToast(page, '학원에 내 선생님 프로필과 지원서를 전달했어요!');
  expect(await applications(control, 8120)).toHaveLength(1);
  await expect(page.getByText('9명')).toBeVisible();

  await press(page, '상담내역 보기');
  await expect(page.getByText(/학생들이 먼저 말을 거는 선생님/)).toBeVisible();
  await press(page, '공고 보기');
  await press(page, '뒤로가기');

  for (const [name, title] of [
    ['공고 목록', '고3 미적분 오답 클리닉'],
    ['찜한 공고', '고3 미적분 오답 클리닉'],
    ['받은 제안', '중등 과학 선생님'],
    ['지원 완료', '고3 미적분 오답 클리닉'],
  ]) {
    await tab(page, name).click();
    await job(page, title).click();
    // An offer has to be accepted before its button leads to the talk; the job in the other three
    // lists was applied for above.
    if (name === '받은 제안') {
      await press(page, '제안 수락');
      await expectToast(page, '채용 제안을 수락했어요!');
    }
    await expect(button(page, '상담내역 보기')).toBeVisible();
    await press(page, '뒤로가기');
  }
  // The loop ends on 지원 완료, where the offer accepted a round earlier must now stand as well.
  await expect(job(page, '중등 과학 선생님')).toBeVisible();
  expect(errors).toEqual([]);
});

test('who leaves the talk with an academy may apply to its job again', async ({
  page,
  control,
}) => {
  await openBoard(page, control);
  await tab(page, '지원 완료').click();
  await job(page, '수학 질문 조교').click();
  await press(page, '상담내역 보기');
  await page.getByRole('button', { name: '더보기' }).last().click();
  await page.getByText('채팅방 나가기').click();
  // Looked for inside the dialog, because the short name is also part of 채팅방 나가기.
  await page.getByRole('dialog').getByRole('button', { name: '나가기' }).click();
  await expect(button(page, '지원하기')).toBeVisible();
  await press(page, '뒤로가기');
  await expect(tab(page, '지원 완료')).toBeVisible();
  await expect(job(page, '수학 질문 조교')).toBeHidden();
});

test('what an academy has closed or taken back meanwhile says so', async ({ page, control }) => {
  // A job alone closes it for everybody; a job with a tutor takes back only the offer to that
  // tutor.
  const tell = (data: object) => page.request.post('/control/academy', { data });
  await openBoard(page, control);
  await job(page, '유치부 영어 놀이 선생님').click();
  await press(page, '지원하기');
  await page.getByLabel('지원서').fill('아이들과 노는 걸 좋아해요.');
  // Closed only once the letter is written, so the page still offers to send it and the refusal
  // has to come from the server. The letter must survive that refusal.
  await tell({ jobOfferId: 8124 });
  await button(page, '지원하기').last().click();
  await expectToast(page, '마감된 공고예요.');
  await expect(page.getByLabel('지원서')).toHaveValue('아이들과 노는 걸 좋아해요.');
  await press(page, '닫기');
  await press(page, '지원 포기');
  await expect(button(page, '마감된 공고입니다')).toBeVisible();
  await press(page, '뒤로가기');

  await tab(page, '받은 제안').click();
  await job(page, '중3 영어 내신 대비반').click();
  await expect(page.getByText('마감된 공고는 지원할 수 없어요!')).toBeVisible();
  await press(page, '확인');
  await job(page, '중등 과학 선생님').click();
  await expect(button(page, '제안 수락')).toBeVisible();
  await tell({ jobOfferId: 8116, tutorId: garam });
  await press(page, '제안 수락');
  await expectToast(page, '학원에서 제안을 거두었어요.');
  // Only the offer is gone and the job is still open, so the tutor may apply in the ordinary way.
  await expect(button(page, '지원하기')).toBeVisible();
});

test('a blocked academy takes its pages, its jobs and its chats along', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.searchingTutor);
  await page.getByRole('tab', { name: /채팅/ }).click();
  await tab(page, '채용공고지원').click();
  await expect(page.getByText('별하 영어학원')).toBeVisible();
  await tab(page, '홈').click();
  await job(page, '학원강사 채용공고').click();
  await job(page, '영어 원서 읽기 선생님').click();
  await press(page, '별하 영어학원');
  await job(page, '영어 원서 읽기 선생님').click();
  await expect(heading(page, '영어 원서 읽기 선생님')).toBeVisible();
  // Going back and forth piles up pages of the same academy and its jobs. After the block none of
  // them may be returned to, which is why the address must be that of the board.
  await page.goBack();
  await job(page, '영어 원서 읽기 선생님').click();
  await press(page, '별하 영어학원');
  await expect(heading(page, '별하 영어학원')).toBeVisible();
  await job(page, '영어 도서관 사서 선생님').click();
  await expect(heading(page, '영어 도서관 사서 선생님')).toBeVisible();
  await press(page, '뒤로가기');
  await page.getByRole('button', { name: '더보기' }).last().click();
  await page.getByRole('menuitem', { name: '차단' }).click();
  await press(page, '차단');
  await expectToast(page, '별하 영어학원님이 차단되었습니다.');
  await expect(page).toHaveURL(/SearchJobOfferPage$/);
  await expect(page.getByText('별하 영어학원')).toHaveCount(0);
  await tab(page, '찜한 공고').click();
  await expect(job(page, '여름방학 수학 특강 강사')).toBeVisible();
  await expect(page.getByText('별하 영어학원')).toHaveCount(0);
  await press(page, '뒤로가기');
  await page.getByRole('tab', { name: /채팅/ }).click();
  await expect(page.getByText('한결 과학탐구')).toBeVisible();
  await expect(page.getByText('별하 영어학원')).toHaveCount(0);
});

test('a search for a word stands alone, and ends with the visit', async ({ page, control }) => {
  await openBoard(page, control);
  await press(page, '급여');
  await tick(page, '전체');
  await tick(page, '연봉');
  await press(page, '선택 완료');
  await expect(job(page, '방과 후 돌봄과 숙제 지도')).toBeVisible();
  await expect(job(page, '수학 질문 조교')).toHaveCount(0);

  const field = page.getByPlaceholder('학원명 또는 과목 입력');
  // Opened, closed and opened again.
  for (let times = 0; times < 3; times++) await press(page, '검색어 입력');
  // Three presses open, close and open the field, so it has to take the focus on its second
  // opening too.
  await expect(field).toBeFocused();
  await field.fill('코딩');
  await field.press('Enter');
  await expect(job(page, '토요일 파이썬 교실')).toBeVisible();
  await expect(button(page, '급여')).toBeVisible();

  // Leaves the board and enters it anew: a job without the searched word is back, and the field is
  // gone.
  await press(page, '뒤로가기');
  await job(page, '학원강사 채용공고').click();
  await expect(job(page, '유치부 영어 놀이 선생님')).toBeVisible();
  await expect(field).toHaveCount(0);
});

test('an advertisement is reported once, after somebody has seen it', async ({ page, control }) => {
  // Gives the lists of all reports so far in the order of sending, so each comparison covers the
  // whole history and a repeated report would fail it.
  const reports = async () =>
    (await control.requests({ path: '/velmoacademyAd/setAdExposure' })).map(
      ({ body }) => body.list_advertising,
    );
  await signIn(page, control, people.searchingTutor);
  await tab(page, '과외찾기').click();
  await page.getByText('서울 강남구에서 안심결제 시범운영 중').waitFor();
  await closeSheet(page);
  await expect(page.getByText('AD', { exact: true })).toBeAttached();
  await tab(page, '홈').click();
  await expect.poll(reports).toEqual([[{ advertising_id: 8101, count: 1 }]]);
  await tab(page, '커뮤니티').click();
  // Leaving 홈 sends a second report, but an empty one: the advertisement counted before is not
  // counted again.
  await expect.poll(reports).toEqual([[{ advertising_id: 8101, count: 1 }], []]);
  await tab(page, '과외찾기').click();
  await page.getByText('독서 토론 수업 선생님').click();

  // A blocked academy advertises no longer.
  await page.getByRole('button', { name: '더보기' }).last().click();
  await page.getByRole('menuitem', { name: '차단' }).click();
  await press(page, '차단');
  await expectToast(page, /님이 차단되었습니다\.$/);
  // The mark stays because another advertisement is shown, while the title of the blocked
  // academy's own is gone.
  await expect(page.getByText('AD', { exact: true })).toBeAttached();
  await expect(page.getByText('독서 토론 수업 선생님')).toHaveCount(0);
});
