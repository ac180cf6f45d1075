/*
 * Follows tutoring requests from both ends: tutors read them and send offers, owners edit, lift,
 * close and reopen them. The small helpers stand for steps that recur, while `control` delays,
 * breaks or refuses chosen answers and exposes what was stored. Much of it is about disagreement
 * between page and server: an answer is lost, another device was faster or a reload hangs, and the
 * page still has to show the true state. Several tests depend on seeded request 2011, which
 * belongs to student 201.
 */
import type { Page } from '@playwright/test';

import { button, press } from './controls';
import { asMember, type Control, enterCode, expect, expectToast, people, test } from './fixtures';

const card = (page: Page, title: string) => page.getByRole('group', { name: title, exact: true });
/**
 * Gives the states of one owner's requests in the order in which they are stored.
 */
const statesOf = async (control: Control, userId: string) =>
  (await control.state('requests'))
    .filter((request) => request.userId === userId)
    .map(({ requirementState }) => requirementState);

/** As a notification brings a tutor to a request. */
const openRequest = (page: Page, requestId: string) =>
  page.goto(`/MainPage/LessonTab?_notification=1&landing=lesson_request&requestId=${requestId}`);

/**
 * Looks inside the dialog, because the subject also stands in the request behind it.
 */
async function chooseSubject(page: Page, subject: string) {
  await page.getByRole('dialog').getByText(subject, { exact: true }).click();
  await press(page, '선택');
}

/**
 * Expects the sheet for the subject to be open already. It returns after the confirmation of a
 * successful sending, so it doesn't suit tests in which the sending fails.
 */
async function propose(page: Page, subject: string, text: string) {
  await chooseSubject(page, subject);
  await page.getByLabel('과외 제안서').fill(text);
  await press(page, '제안서 전송');
  await expect(page.getByText(/님께 과외 제안서를 전송했어요!$/)).toBeVisible();
  await press(page, '확인');
}

test('a tutor reads a request and sends an offer, which its owner sees', async ({
  page,
  signInBeside,
  control,
  errors,
}) => {
  test.slow();
  await asMember(page, control, people.otherTutor);
  await openRequest(page, '2011');
  // Some of these facts lie below the fold and some appear twice, so the check is that the last
  // match is in the page, not that it is in view.
  for (const fact of [
    '고래밥',
    '과외급함',
    '서울 대치고등학교',
    '대면과외 , 화상과외',
    '미적분, 수학Ⅱ',
    '스터디룸, 대치도서관 세미나실',
    '월요일, 수요일, 금요일',
    '60만원 이하',
  ]) {
    await expect(page.getByText(fact, { exact: true }).last()).toBeAttached();
  }
  await press(page, '과외 제안하기');
  await propose(page, '미적분', '치환적분부터 같이 풀어요!');
  await expect(button(page, '과외 제안 완료')).toBeDisabled();

  const owner = await signInBeside(people.student);
  await owner.goto('/MyLessonRequestListPage?requestId=2011');
  await press(owner, '받은 제안 확인');
  await expect(owner.getByRole('tab', { name: '채팅' })).toHaveAttribute('aria-selected', 'true');
  await owner.goto('/');
  await owner.getByRole('tab', { name: '채팅' }).click();
  // Leaves the chat list narrowed to bookmarked tutors. Opening the received offers from the
  // request must set it back to everyone, or this tutor's offer could stay hidden.
  await owner.getByRole('tab', { name: '찜한 선생님만' }).click();
  await owner.getByRole('tab', { name: '전체 메뉴' }).click();
  await owner.getByText('내 공고 관리').click();
  await card(owner, '고2 미적분, 기말 전까지 구해주세요!').click();
  await press(owner, '받은 제안 확인');
  await expect(owner.getByRole('tab', { name: '전체', exact: true })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  const offers = await control.state('offers');
  // Other offers may exist for the same request, so the last one is compared.
  expect(offers.findLast(({ requestId }) => requestId === '2011')).toMatchObject({
    tutorId: '102',
    comment: '치환적분부터 같이 풀어요!',
  });
  expect(errors).toEqual([]);
});

test('a proposal is lost to no failure, and not asked for twice', async ({ page, control }) => {
  const offer = { role: 'lesson', method: 'POST', path: '/api/lesson/offer' };
  const detail = { role: 'lesson', method: 'GET', path: '/api/lesson/request' };
  await asMember(page, control, people.otherTutor);
  await openRequest(page, '2011');
  await press(page, '과외 제안하기');
  await chooseSubject(page, '미적분');
  const proposal = page.getByLabel('과외 제안서');
  await proposal.fill('치환적분부터 같이 풀어요!');
  // The first sending fails and closes the proposal. Opened again with the same subject, it must
  // still hold the text.
  await control.reply({ ...offer, status: 500, times: 1 });
  await press(page, '제안서 전송');
  await expectToast(page, /잠시 후 다시 시도 부탁드립니다/);

  await press(page, '과외 제안하기');
  await chooseSubject(page, '미적분');
  await expect(proposal).toHaveValue('치환적분부터 같이 풀어요!');
  // Now the sending works, but reading the request again fails up to nine times. The page has to
  // know from the sending itself that the offer is made.
  await control.reply({ ...detail, status: 500, times: 9 });
  await press(page, '제안서 전송');
  await press(page, '확인');
  // By now the page would have closed.
  await page.waitForTimeout(1500);
  await expect(button(page, '과외 제안 완료')).toBeDisabled();
});

test('a proposal without a clear answer leaves the page as the servers have the request', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.otherTutor);
  // Stops short of sending, so that each case below can change the server between writing and
  // sending.
  const propose = async () => {
    await press(page, '과외 제안하기');
    await chooseSubject(page, '미적분');
    await page.getByLabel('과외 제안서').fill('치환적분부터 같이 풀어요!');
  };
  await openRequest(page, '2011');
  await propose();
  const lost = { role: 'lesson', method: 'POST', path: '/api/lesson/offer', done: true };
  // The browser then sends it again, which the server refuses.
  await control.reply({ ...lost, status: 0, times: 1 });
  // The offer was stored before the connection broke, and the repeated one is refused as a
  // duplicate. The page must see its own offer in that and report success.
  await press(page, '제안서 전송');
  await press(page, '확인');
  await expect(button(page, '과외 제안 완료')).toBeDisabled();

  // Starting over with fresh data makes 2011 open and without this tutor's offer again.
  await control.reset('default');
  await openRequest(page, '2011');
  await propose();
  const closing = '/servers/lesson/api/lesson/request/finish?userId=201&requestId=2011';
  // The request closes while the tutor is still writing, so the page learns of it from the
  // refusal.
  await page.request.patch(closing);
  await press(page, '제안서 전송');
  await expectToast(page, '마감된 공고예요.');
  await expect(button(page, '과외 제안하기')).toBeHidden();

  // What another device of the tutor has sent meanwhile isn't taken for this text.
  await control.reset('default');
  await openRequest(page, '2011');
  await propose();
  // Same tutor and same request, but another text than the one in the form. The refusal looks like
  // that of a repeated sending, and yet the tutor must not be told that this text went out.
  const offer = {
    userId: '102',
    requestId: '2011',
    subjectIds: ['208'],
    comment: '먼저 보냈어요.',
  };
  await page.request.post('/servers/lesson/api/lesson/offer', { data: { offer } });
  await press(page, '제안서 전송');
  await expectToast(page, '이미 상담이 진행 중이에요.');
  await expect(button(page, '과외 제안 완료')).toBeDisabled();
});

test('what an owner changes shows at once, however slow the servers are', async ({
  page,
  control,
}) => {
  const title = '고2 미적분, 기말 전까지 구해주세요!';
  const before = /개념은 아는데 응용에서 막혀요/;
  const after = '도형 문제를 같이 풀어요.';
  const back = () => page.getByRole('button', { name: '뒤로가기' }).last().click();
  await asMember(page, control, people.student);
  await page.goto('/MyLessonRequestListPage');
  // The first visit lets the page load the old text, which could then come back after the change
  // if it were kept.
  await card(page, title).click();
  await expect(page.getByText(before)).toBeAttached();
  await back();

  await card(page, title).getByRole('button', { name: '수정' }).click();
  await press(page, '요청사항 수정');
  await page.getByLabel('요청사항', { exact: true }).fill(after);
  await press(page, '완료');
  const detail = { role: 'lesson', method: 'GET', path: '/api/lesson/request' };
  // The save itself looks once at what is stored.
  await control.reply(detail);
  // Any further read hangs for a minute, far beyond the checks below. The new text can therefore
  // come from nothing but the save.
  await control.reply({ ...detail, delayMs: 60_000, times: 9 });
  await press(page, '수정');
  await expectToast(page, '공고가 수정되었습니다.');
  await expect(page.getByText(after)).toBeAttached();
  await expect(page.getByText(before)).toHaveCount(0);
  await press(page, '더보기');
  await page.getByText('공고 수정').click();
  await expect(page.getByRole('heading', { name: '과외 모집공고 수정' })).toBeVisible();
  await expect(page.getByText(after).last()).toBeVisible();
  // Once from the form to the request, once from the request to the list.
  await back();
  await back();

  await card(page, title).getByRole('button', { name: '공고 마감' }).click();
  await page.getByRole('dialog').getByRole('button', { name: '공고 마감' }).click();
  await page.getByRole('tab', { name: '마감' }).click();
  await card(page, title).click();
  await expect(button(page, '과외 모집공고 재오픈')).toBeVisible();
});

test('an offer under safe payment goes on while the standing consent is refused', async ({
  page,
  control,
}) => {
  const role = { role: 'escrow', method: 'PATCH', path: '/api/lesson/tutor/:id/escrow/agree' };
  await control.reply({ ...role, body: { isSuccess: false }, times: 1 });
  await asMember(page, control, people.otherTutor);
  await openRequest(page, '3011');
  await press(page, '과외 제안하기');
  // Putting the consent off must not send the offer; the tutor is told that it is needed.
  await page.getByRole('button', { name: '다음에' }).click();
  await expectToast(page, /안심결제 요청에 동의해주세요/);

  await press(page, '과외 제안하기');
  // The ticked box asks for a standing consent, which the reply above refuses. The offer goes out
  // all the same, with the consent given for this one request.
  await page.getByRole('checkbox', { name: /항상 동의/ }).click();
  await press(page, '동의하고 과외 제안하기');
  await propose(page, '수학', '차근차근 해요.');
  const [sent] = await control.requests({ path: '/api/lesson/offer', method: 'POST' });
  expect(sent.body.offer).toMatchObject({ userId: '102', paymentMethod: 'escrow' });
});

test('a parent lifts, closes and reopens a request', async ({ page, control, errors }) => {
  await asMember(page, control, people.parent);
  await page.goto('/MyLessonRequestListPage');
  const old = '중2 아들 수학, 오래 함께할 선생님';
  // Matches the titles by their endings and within the tab of open requests, so that their order
  // can be compared.
  const titles = () => page.getByRole('tabpanel', { name: '모집중' }).getByText(/선생님$|첫걸음$/);
  await expect(titles()).toHaveText(['초3 둘째 영어 첫걸음', old]);

  await card(page, old).getByRole('button', { name: '끌어올리기' }).click();
  await expectToast(page, '공고를 맨 위로 끌어올렸어요.');
  await expect(titles()).toHaveText([old, '초3 둘째 영어 첫걸음']);
  // The same request can't be lifted twice in a day, so this press changes nothing but the
  // message.
  await card(page, old).getByRole('button', { name: '끌어올리기' }).click();
  await expectToast(page, '끌어올리기는 하루에 한 번 할 수 있어요.');

  await card(page, old).getByRole('button', { name: '공고 마감' }).click();
  await page.getByRole('dialog').getByRole('button', { name: '공고 마감' }).click();
  await expect(titles()).toHaveText(['초3 둘째 영어 첫걸음']);
  await page.getByRole('tab', { name: '마감' }).click();
  await card(page, old).click();
  const reopen = async () => {
    await press(page, '과외 모집공고 재오픈');
    await press(page, '다시 오픈하기');
  };
  const refusal = { isSuccess: false, systemMessage: '점검 중이에요.' };
  // Meets the first try to reopen, and its systemMessage is shown word for word. The second try
  // goes through to the server.
  await control.reply({ path: '/api/lesson/request/start', body: refusal });
  await reopen();
  await expectToast(page, '점검 중이에요.');
  await reopen();
  await expect(button(page, '끌어올리기').last()).toBeVisible();
  await expectToast(page, '공고가 다시 열렸어요.');
  expect(errors).toEqual([]);
});

test('after a login a student tells how urgently a tutor is wanted', async ({ page, control }) => {
  await page.goto('/');
  await enterCode(page, control, people.student);
  await page.getByRole('radio', { name: '네, 과외를 생각중이에요' }).click();
  await press(page, '확인');
  await expectToast(page, '보유하신 공고를 생각중 상태로 변경했어요.');
  // One answer changes both requests of this student, not just the newest.
  expect(await statesOf(control, '201')).toEqual(['thinking', 'thinking']);
  await page.getByRole('button', { name: '뒤로가기' }).click();
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible();
});
