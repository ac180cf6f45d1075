/*
 * Walks through the introduction of a tutor as parents, students and tutors see it: asking for a
 * consultation, bookmarking, blocking, and the tutor's own page. Where a student or parent looks,
 * openTutor leads there through the search. The screen is then compared with what the servers hold
 * or were asked, read through control. Offers are counted before and after a consultation, so
 * those that exist already do not disturb the result.
 */
import type { Page } from '@playwright/test';

import { button, press } from './controls';
import { asMember, type Control, expect, expectToast, people, test } from './fixtures';
import { openTutor } from './tutors';

const heart = (page: Page) => button(page, '찜');

interface Offer extends Record<string, unknown> {
  requestId: string;
  tutorId: string;
  chatRoomId: string;
}
/**
 * Asks the servers anew at each call, so a count from before an action needs a second call after
 * it.
 */
const offersTo = async (control: Control, tutorId: string) =>
  (await control.state<Offer>('offers')).filter((offer) => offer.tutorId === tutorId);

/**
 * Needs the tutor's page to be open and a member with several requests, since it picks one by its
 * radio button. The confirmation it waits for names 도윤쌤, so it fits no other tutor. It closes that
 * confirmation at the end, which leaves the page ready for the next step.
 */
async function ask(page: Page, request: string, subject: string) {
  await press(page, '과외 상담하기');
  await page.getByRole('radio', { name: request }).click();
  await press(page, '확인');
  // Without exact, a short subject such as 수학 would also match a longer name that contains it.
  await page.getByRole('checkbox', { name: subject, exact: true }).click();
  await press(page, '다음');
  await expect(page.getByText('도윤쌤 선생님께\n과외 상담 메시지를 전송했어요!')).toBeVisible();
  await press(page, '확인');
}

test('a parent finds a tutor and asks for a consultation, and both meet in its room', async ({
  page,
  signInBeside,
  control,
  errors,
}) => {
  // Triples the time limit, as two members and two consultations take long.
  test.slow();
  await asMember(page, control, people.parent);
  await openTutor(page, '도윤쌤');
  const before = (await offersTo(control, '102')).length;
  await ask(page, '초3 둘째 영어 첫걸음', '파닉스');
  expect((await offersTo(control, '102')).length).toBe(before + 1);

  // Nobody asks twice about the same request.
  await press(page, '과외 상담하기');
  await expect(page.getByRole('radio', { name: '초3 둘째 영어 첫걸음' })).toBeDisabled();
  // The page beneath may have a button of this name too; the last one belongs to the question that
  // lies on top.
  await page.getByRole('button', { name: '뒤로가기' }).last().click();
  await ask(page, '중2 아들 수학, 오래 함께할 선생님', '수학');

  await press(page, '상담내역 보기');
  await page.getByRole('radio', { name: '초3 둘째 영어 첫걸음' }).click();
  await press(page, '선택된 공고의 채팅방으로 이동');
  await expect(page.getByText('안녕하세요, 과외 상담을 받고 싶어요.')).toBeVisible();

  // The parent has by now asked this tutor about two requests, so the room is found by its
  // request. 3012 is the one for which 파닉스 was chosen, and that is what the tutor must read in it.
  const offer = (await offersTo(control, '102')).find(({ requestId }) => requestId === '3012');
  const tutor = await signInBeside(people.otherTutor);
  await tutor.goto(`/ChatRoomPage?roomId=${offer?.chatRoomId}`);
  await expect(tutor.getByText('안녕하세요, 과외 상담을 받고 싶어요.')).toBeVisible();
  await expect(tutor.getByText('파닉스', { exact: true })).toBeVisible();
  expect(errors).toEqual([]);
});

test('a consultation that could not be sent can be sent again', async ({ page, control }) => {
  await asMember(page, control, people.student);
  await openTutor(page, '도윤쌤');
  const before = (await offersTo(control, '102')).length;
  const send = { method: 'POST', path: '/api/lesson/offer' };
  const subject = page.getByRole('checkbox', { name: '미적분', exact: true });
  // With one open request there is none to choose.
  for (const reply of [{ status: 500 }, { delayMs: 2000 }]) {
    // The first round fails with 500 and must show the toast. The second has no status, so no
    // toast is awaited; its answer merely comes two seconds late, which is the time the press
    // after the loop needs.
    await control.reply({ ...send, ...reply });
    await press(page, '과외 상담하기');
    await subject.click();
    await press(page, '다음');
    if (reply.status) await expectToast(page, /잠시 후 다시 시도 부탁드립니다/);
  }
  // It is on its way: there is nothing to ask for meanwhile.
  await button(page, '과외 상담하기').dispatchEvent('click');
  await expect(subject).toBeHidden();
  await press(page, '확인');
  await expect(button(page, '상담내역 보기')).toBeVisible();
  // Two tries were made and one failed, so the count rises by one and not by two.
  expect((await offersTo(control, '102')).length).toBe(before + 1);
});

test('a consultation whose answer is lost shows as asked for', async ({ page, control }) => {
  await asMember(page, control, people.student);
  await openTutor(page, '도윤쌤');
  // The browser then sends it again, which the server refuses.
  const lost = { status: 0, done: true, times: 1 };
  // With done the servers carry the offer out, though status 0 loses the answer. The reply serves
  // once, so the repeated request meets the servers' own refusal, and the page must still end with
  // the consultation shown.
  await control.reply({ method: 'POST', path: '/api/lesson/offer', ...lost });
  await press(page, '과외 상담하기');
  await page.getByRole('checkbox', { name: '미적분', exact: true }).click();
  await press(page, '다음');
  await press(page, '확인');
  await expect(button(page, '상담내역 보기')).toBeVisible();
});

test('a bookmark shows at once, leaves again when refused, and the list of bookmarks follows', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.parent);
  await openTutor(page, '태오쌤');
  await expect(heart(page)).toHaveText('찜 0');
  // The delay opens the span in which the count can be seen to change early: it goes from 0 to 1
  // at the press and back to 0 when the refusal arrives after 800 ms. The reply is then used up,
  // and the next press succeeds.
  await control.reply({ method: 'POST', path: '/api/lesson/bookmark', delayMs: 800, status: 500 });
  await heart(page).click();
  await expect(heart(page)).toHaveText('찜 1');
  await expect(heart(page)).toHaveText('찜 0');
  await heart(page).click();
  await expectToast(page, '찜한선생님 목록에 추가되었습니다.');

  await page.goBack();
  await page.getByRole('tab', { name: '찜한 선생님' }).click();
  await page.getByText('태오쌤', { exact: true }).click();
  await heart(page).click();
  await expectToast(page, '찜한 선생님 목록에서 삭제되었습니다.');
  await page.goBack();
  // This row is awaited first because it shows that the list is there; on an empty page the
  // missing 태오쌤 would prove nothing.
  await expect(page.getByText('민지쌤', { exact: true })).toBeVisible();
  await expect(page.getByText('태오쌤', { exact: true })).toBeHidden();
});

test('a tutor whom a parent blocks is gone from the search', async ({ page, control }) => {
  await asMember(page, control, people.parent);
  await openTutor(page, '하은쌤');
  await page.getByRole('button', { name: '더보기' }).click();
  await page.getByRole('menuitem', { name: '차단' }).click();
  // The menu item just opens a question; the button of the same name in it does the blocking.
  await press(page, '차단');
  await expectToast(page, '하은쌤님이 차단되었습니다.');
  await expect(page.getByText('도윤쌤', { exact: true })).toBeVisible();
  await expect(page.getByText('하은쌤', { exact: true })).toBeHidden();
});

test('a tutor who has been blocked on another phone stays blocked', async ({ page, control }) => {
  await asMember(page, control, people.parent);
  await openTutor(page, '하은쌤');
  // The search list uses the same path, but its requests carry no tutorId. The filter leaves those
  // for a single tutor, and their query holds the ids of both sides.
  const [detail] = (await control.requests({ path: '/api/lesson/tutor' })).filter(
    ({ query }) => query.tutorId,
  );
  const { userId, tutorId } = detail!.query;
  // The page is expected to send this very query later on. With state still 'true', a second block
  // cannot lift the first.
  const block = { userId, targetUserId: tutorId, state: 'true', type: 'lesson' };
  await page.request.post('/servers/user/api/user/block', {
    params: block as Record<string, string>,
  });
  await page.reload();
  await press(page, '더보기');
  await page.getByRole('menuitem', { name: '차단' }).click();
  await press(page, '차단');
  // The press returns before its request has been recorded, hence the poll. The first entry comes
  // from the direct post above, the second from the page.
  await expect
    .poll(async () =>
      (await control.requests({ path: '/api/user/block', method: 'POST' })).map(
        ({ query }) => query,
      ),
    )
    .toEqual([block, block]);
});

test('each viewer has a bar of their own', async ({ page, signInBeside, control }) => {
  test.slow();
  // The student's only open request is what the two talk about.
  await asMember(page, control, people.student);
  await openTutor(page, '민지쌤');
  await press(page, '상담내역 보기');
  await expect(page.getByText('좋아요! 토요일 오후 3시 괜찮으세요?')).toBeVisible();

  const tutor = await signInBeside(people.tutor);
  await openTutor(tutor, '도윤쌤');
  await expect(button(tutor, '더보기')).toBeVisible();
  for (const name of ['찜', '공유', '과외 상담하기'])
    await expect(button(tutor, name)).toBeHidden();

  await tutor.goto('/MyLessonTutorDetailPage');
  await press(tutor, '더보기');
  await tutor.getByRole('menuitem', { name: '소개서 미리보기' }).click();
  await expect(tutor.getByRole('heading', { name: '선생님 소개서' })).toBeVisible();
  // The reverse of a colleague's page above, where 더보기 was there and 공유 was not.
  await expect(button(tutor, '공유')).toBeVisible();
  await expect(button(tutor, '더보기')).toBeHidden();
});

test('a tutor tells more of lessons found through the service, and hides them', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.tutor);
  await page.goto('/MyLessonTutorDetailPage?initialTabIndex=4');
  // The page has a 더보기 of its own besides the one of a career, so the button is looked up inside
  // this panel.
  const careers = page.getByRole('tabpanel', { name: '벨모과외 경력' });
  await expect(careers.getByText('서준맘')).toBeVisible();

  await careers.getByRole('button', { name: '더보기' }).click();
  await page.getByRole('menuitem', { name: '수정' }).click();
  await page.getByLabel('지도 내용 및 성과').fill('단원평가 92점을 받았어요.');
  await press(page, '완료');
  await expectToast(page, '경력 내용이 수정되었습니다.');
  await expect(careers.getByText('단원평가 92점을 받았어요.')).toBeVisible();

  await careers.getByRole('button', { name: '더보기' }).click();
  await page.getByRole('menuitem', { name: '삭제' }).click();
  await press(page, '삭제하기');
  // The deleted career was the last one shown, so the panel falls back to its words for an empty
  // list.
  await expect(careers.getByText('벨모과외에서 과외를 구한 이력이 없어요.')).toBeVisible();
});
