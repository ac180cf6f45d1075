/*
 * Drives the learning material shop through a browser: buying, downloading, reading, searching,
 * the cart, bookmarks and files for members. The tests sign in with `asMember`, mostly reach a
 * file through `openFile`, and bend server answers with `control.reply` just before the press that
 * should meet them. What the page shows is then held against the server's own record, read through
 * `spent` or `control.requests`, so a charge made twice or by mistake fails a test even when the
 * page looks right.
 */
import type { Page } from '@playwright/test';

import { button, heading, press, tick } from './controls';
import { asMember, type Control, expect, expectToast, people, test } from './fixtures';

/**
 * `spent` keeps only the cash moves of this user id, so it has to be the id of the member behind
 * `people.student`, or the expected amounts would never turn up.
 */
const gorae = '201';
/**
 * Spread into `control.reply` along with a status, delay or body, and passed as it is to
 * `control.requests` to look for purchases made.
 */
const purchase = { role: 'learningcontent', method: 'POST', path: '/api/learningcontent/purchase' };

/**
 * A string name matches as a substring, so a card is found even when its label also holds a price
 * or 구매완료. Of several matches the last in the document is taken.
 */
const file = (page: Page, name: string) => page.getByRole('button', { name }).last();
/**
 * Lists what left the account, one negative number for each charge: a file for 700 gives `[-700]`,
 * and a second charge would give `[-700, -700]`. Positive moves are dropped.
 */
const spent = async (control: Control) => {
  const moves = await control.state<{ userId: string; cash: number }>('cash');
  return moves.filter(({ userId, cash }) => userId === gorae && cash < 0).map(({ cash }) => cash);
};

/**
 * Starts with a full page load, so it works from wherever the page was. It returns only once the
 * heading of the file is visible, which lets callers press buttons of the detail page right away.
 */
async function openFile(page: Page, subject: string, name: string) {
  await page.goto('/LearningContentMainPage');
  await page.getByRole('button', { name: /고등$/ }).click();
  await page.getByRole('tab', { name: subject }).click();
  await file(page, name).click();
  await expect(heading(page, name)).toBeVisible();
}

test('a student buys a file once, which no way back calls off, although the answer got lost, and reads it once it came whole', async ({
  page,
  control,
  errors,
}) => {
  await asMember(page, control, people.student);
  await openFile(page, '수학', '지수와 로그 한 장 정리');
  await press(page, '구매');
  await expect(page.getByText('700 캐시로 자료를 구매할까요?')).toBeVisible();
  // The purchase goes through while its answer is lost. The delay of 1500 ms keeps it pending
  // during the cancel, the way back and the 500 ms wait below.
  await control.reply({ ...purchase, status: 0, done: true, delayMs: 1500 });
  // Both clicks aim at the same purchase; the single -700 checked below shows that only one
  // counted.
  await button(page, '구매하기').dblclick();
  // What is on its way can't be called off.
  await button(page, '취소').click({ force: true });
  await page.goBack();
  // Gives a dialog that wrongly closes time to do so. Without the pause the next check could pass
  // before the way back took effect.
  await page.waitForTimeout(500);
  await expect(button(page, '취소')).toBeVisible();
  await expect(page.getByText('자료를 구매했어요')).toBeVisible();
  await press(page, '확인');
  expect(await spent(control)).toEqual([-700]);

  const pdf = { role: 'learningcontent', path: '/file/:id/file.pdf' };
  // No `times` is given, and the second press below succeeds without a new reply, so the test
  // counts on the first press using up the half answer.
  await control.reply({ ...pdf, half: true });
  await press(page, '파일 다운로드');
  await expectToast(page, '파일을 다운로드하지 못했어요.');
  // Listening starts before the press, because a download that began earlier than the listener
  // would be missed.
  const saved = page.waitForEvent('download');
  await press(page, '파일 다운로드');
  expect((await saved).suggestedFilename()).toBe('지수와 로그 한 장 정리.pdf');

  await control.reply({ ...pdf, half: true });
  await press(page, '바로보기');
  await expect(page.getByText('자료를 열지 못했어요')).toBeVisible();
  // The delay keeps the progress bar on screen long enough to be seen.
  await control.reply({ ...pdf, delayMs: 1000 });
  await press(page, '다시 시도');
  await expect(page.getByRole('progressbar', { name: '자료를 불러오고 있어요' })).toBeVisible();
  await expect(page.getByTitle('지수와 로그 한 장 정리')).toBeVisible();

  await press(page, '뒤로가기');
  await expect(file(page, '지수와 로그 한 장 정리')).toContainText('구매완료');
  await press(page, '뒤로가기');
  // 2,300 left after paying 700 means that the member started with 3,000.
  await expect(button(page, '내 캐시 2,300')).toBeVisible();
  expect(errors).toEqual([]);
});

test('what another phone has bought or spent is the truth on this one, too', async ({
  page,
  control,
  signInBeside,
}) => {
  await asMember(page, control, people.student);
  await openFile(page, '수학', '고2 적분 기출 변형 100제');
  const other = await signInBeside(people.student);
  await openFile(other, '국어', '음운 변동 완전 정리');

  // Both phones open their question before either pays, so the second one confirms on a balance
  // that is out of date by then. Of 3,000, the first purchase takes 2,500 and leaves 500, too
  // little for the 800 asked on the other phone.
  await press(page, '구매');
  await press(other, '구매');
  await press(page, '구매하기');
  await expect(page.getByText('자료를 구매했어요')).toBeVisible();
  await press(other, '구매하기');
  await expect(other.getByText('캐시가 부족해 자료를 구매할 수 없어요!')).toBeVisible();
  await expect(other.getByText('800 캐시로 자료를 구매할까요?')).toHaveCount(0);

  await press(other, '충전하기');
  await other.waitForURL('**/LearningContentChargeCashPage');
  expect(await spent(control)).toEqual([-2500]);
});

test('nobody is called short of cash before the balance has come, or pays a price not read', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.student);
  const api = { role: 'learningcontent', method: 'GET' };
  // Repeated nine times so that retries fail as well and the balance stays unknown while the
  // question is asked.
  await control.reply({ ...api, path: '/api/learningcontent/cash', status: 500, times: 9 });
  await openFile(page, '수학', '지수와 로그 한 장 정리');
  await press(page, '구매');
  await expect(page.getByText('700 캐시로 자료를 구매할까요?')).toBeVisible();
  // The price is 1500 here while the open question says 700. Confirming must therefore end in a
  // notice and an empty list of charges.
  const item = { id: 7, price: 1500, userFile: { isPurchased: false } };
  const dearer = { ...api, path: '/api/learningcontent/file', body: { isSuccess: true, item } };
  // The page itself may still be asking, too.
  await control.reply({ ...dearer, times: 9 });
  await press(page, '구매하기');
  await expectToast(page, '자료의 가격이 바뀌었어요.');
  await expect(page.getByText('1,500캐시')).toBeVisible();
  expect(await spent(control)).toEqual([]);
});

test('a file that was found offers nothing for sale before it is known whose it is', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  await page.goto('/SearchLearningContentPage');
  // Waits for the count of results before returning, so that the next search doesn't start on top
  // of an unfinished one.
  const search = async (keyword: string, count: number) => {
    await page.getByRole('textbox').fill(keyword);
    await page.keyboard.press('Enter');
    await expect(page.getByText(`총${count}개의 검색결과`)).toBeVisible();
  };
  await search('수학', 12);
  await search('영어', 5);
  await search('수학', 12);
  const detail = { role: 'learningcontent', path: '/api/learningcontent/file' };
  // Holds back the details for a second. The check for no 구매 button runs within that time, and
  // 바로보기 is awaited only after it.
  await control.reply({ ...detail, delayMs: 1000 });
  await file(page, '중2 일차함수 유형 정복').click();
  await expect(heading(page, '중2 일차함수 유형 정복')).toBeVisible();
  await expect(button(page, '구매')).toHaveCount(0);
  await expect(button(page, '바로보기')).toBeVisible();
});

test('what was bought is told in passing to who has left the file', async ({ page, control }) => {
  await asMember(page, control, people.student);
  await openFile(page, '수학', '지수와 로그 한 장 정리');
  await press(page, '구매');
  await control.reply({ ...purchase, delayMs: 1000 });
  await press(page, '구매하기');
  // No way back calls it off, but a notice leads on.
  await control.push({ data: { landing: 'user_auth' }, opened: true });
  await expectToast(page, '자료를 구매했어요');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await openFile(page, '수학', '지수와 로그 한 장 정리');
  const pdf = { role: 'learningcontent', path: '/file/:id/file.pdf' };
  await control.reply({ ...pdf, half: true, delayMs: 1000 });
  await press(page, '파일 다운로드');
  // Leaves while the download is still pending for its 1000 ms, so the failure has to be told on
  // another page.
  await press(page, '뒤로가기');
  await expectToast(page, '파일을 다운로드하지 못했어요.');

  await press(page, '뒤로가기');
  await press(page, '인기');
  await page.reload();
  await expect(heading(page, '인기')).toBeVisible();
});

test('the cart sells what is ticked and keeps the rest', async ({ page, control }) => {
  await asMember(page, control, people.student);
  await page.goto('/LearningContentMainPage');
  await press(page, '내 자료실');
  await press(page, '내 자료실');
  await press(page, '인기');
  await press(page, '장바구니');
  await expect(page.getByText('전체선택(2/2)')).toBeVisible();
  await expect(page.getByText('캐시 부족')).toBeVisible();
  // Both files start out ticked and cost more than the balance. With this one out of the
  // selection, the rest can be paid.
  await tick(page, '고전시가 40편, 현대어 풀이와 함께 읽기');
  await expect(page.getByText('구매 가능')).toBeVisible();

  // A refusal that arrives as a regular answer: its `systemMessage` is shown, and the same
  // selection can be bought by the next press.
  await control.reply({ ...purchase, body: { isSuccess: false, systemMessage: '점검 중이에요.' } });
  await press(page, '자료 구매');
  await expectToast(page, '점검 중이에요.');
  await press(page, '자료 구매');
  await press(page, '확인');
  await expect(page.getByRole('tab', { name: '구매 자료', selected: true })).toBeVisible();
  await expect(file(page, '중2 일차함수 유형 정복')).toContainText('구매완료');

  await press(page, '장바구니');
  // The file left unticked has survived the purchase and is ticked again, which is why 선택삭제
  // empties the cart.
  await expect(page.getByText('전체선택(1/1)')).toBeVisible();
  await press(page, '선택삭제');
  await expect(page.getByText('장바구니가 비었습니다')).toBeVisible();
});

test('with its last bookmark a subject leaves the own files', async ({ page, control }) => {
  await asMember(page, control, people.student);
  await page.goto('/LearningContentMainPage');
  await press(page, '내 자료실');
  await press(page, '고등과학');
  await expect(page.getByText('총')).toHaveCount(0);
  await expect(file(page, '비문학 인문 지문 세 번 읽기')).toHaveCount(0);
  await file(page, '통합과학 실험 노트').click();
  await press(page, '찜 해제');
  await expect(button(page, '찜하기')).toBeVisible();
  await press(page, '뒤로가기');
  // Once 고등과학 has no file left, its filter can't stay in force: files of other subjects show again
  // and its button is gone.
  await expect(file(page, '비문학 인문 지문 세 번 읽기')).toBeVisible();
  await expect(button(page, '고등과학')).toHaveCount(0);
});

test('files for members open from the first level on', async ({ page, control, signInBeside }) => {
  const open = async (phone: Page) => {
    await phone.goto('/LearningContentMainPage');
    await press(phone, '멤버십전용');
    await phone.getByRole('tab', { name: '수학' }).click();
    await file(phone, '중등 수학 교과서 변형 문제').click();
    await press(phone, '멤버십전용 자료 보기');
  };
  await asMember(page, control, people.student);
  await open(page);
  await page.waitForURL('**/MemberContentGuidePage');
  const tutor = await signInBeside(people.otherTutor);
  await open(tutor);
  await expect(tutor.getByTitle('중등 수학 교과서 변형 문제')).toBeVisible();
  // Neither being sent to the guide nor opening the file may cause a purchase.
  expect(await control.requests(purchase)).toEqual([]);
});
