/*
 * Follows a deal with direct payment from both sides, checking that a step of the tutor or the
 * parent reaches the other's chat room. `openRoom` takes a signed-in member to the talk, after
 * which the order of presses is the order of the deal. Where one side has no page of its own, its
 * step is posted straight to the server. Two tests cut the live connection, so that the room has
 * to catch up in another way.
 */
import type { Page } from '@playwright/test';

import { button, choose, press, untilAnswered } from './controls';
import { chooseDate, deposit, enterAccount, YEAR } from './deals';
import { expect, expectToast, people, signIn, test } from './fixtures';

/** Has decided on the tutor, who has not answered yet. */
const DECIDED_PARENT = '01000000314';
const HIS_REQUEST = '3141';
/** Still talks with the same tutor. */
const TALKING_PARENT = '01000000313';

/**
 * The name is that of the other person: the tutor opens '이든아빠', the parent '다온쌤'. The first exact
 * match is pressed.
 */
async function openRoom(page: Page, name: string) {
  await page.getByRole('tab', { name: /채팅/ }).click();
  await page.getByText(name, { exact: true }).first().click();
}

test('with direct payment each of the two sees the other’s step, whatever page is open', async ({
  page: tutor,
  signInBeside,
  control,
  errors,
}) => {
  // Triples the time limit, as two members take turns in one test.
  test.slow();
  await signIn(tutor, control, people.dealTutor);
  await openRoom(tutor, '이든아빠');
  const parent = await signInBeside(DECIDED_PARENT);
  await openRoom(parent, '다온쌤');
  await press(parent, '이 선생님으로 결정 완료');
  await expect(parent.getByText('조금만 기다려 주세요!')).toBeVisible();
  // After the reload the fee can't be a leftover of the open page.
  await parent.reload();
  await expect(parent.getByText('400,000원')).toBeVisible();

  await press(tutor, '성사등록을 마무리해주세요');
  await tutor.getByText('나와 성사된 과외가 아니에요').click();
  await press(tutor, '확인했어요');
  // The parent's page hasn't been touched since its reload, so the refusal must have reached it
  // while it was open.
  await expect(parent.getByText('선생님이 과외를 진행하지 않기로 했어요.')).toBeVisible();
  await parent.goBack();
  await expect(button(parent, '이 선생님으로 결정하기')).toBeVisible();

  // The tutor thinks better of it, and the parent decides anew.
  await press(tutor, '과외 미성사');
  // This `choose` comes from the controls and takes the value alone, unlike the one in the deal
  // helpers, which first presses a placeholder.
  await choose(tutor, '과외 미성사');
  await expect(tutor.getByText('꼭 읽어주세요!')).toBeVisible();
  await expect(tutor.getByRole('radio', { checked: true })).toHaveAccessibleName('과외 미성사');
  await choose(tutor, '과외 상담 진행중');
  await press(tutor, '선택 완료');
  await expect(button(tutor, '과외 상담 진행중')).toBeVisible();
  await press(parent, '이 선생님으로 결정하기');
  await parent.getByRole('textbox', { name: '수업료' }).fill('450000');
  // Going back with a changed fee brings up a question; going on with the form must keep it ready
  // to be sent.
  await parent.goBack();
  await press(parent, '계속 작성하기');
  await press(parent, '입력 완료');
  await press(tutor, '성사등록을 마무리해주세요');
  await tutor.goBack();

  await press(parent, '결정 취소');
  // The button that asks and the one that confirms share a name, so the second is looked for in
  // the dialog.
  await parent.getByRole('dialog').getByRole('button', { name: '결정 취소' }).click();
  await expect(button(tutor, '과외 상담 진행중')).toBeVisible();
  expect(errors).toEqual([]);
});

test('a parent who still reads the own decision learns that the tutor has registered it', async ({
  page: parent,
  control,
}) => {
  await signIn(parent, control, DECIDED_PARENT);
  await openRoom(parent, '다온쌤');
  await press(parent, '이 선생님으로 결정 완료');
  await expect(parent.getByText('조금만 기다려 주세요!')).toBeVisible();
  const offers = await control.state<{ id: number; requestId: string }>('offers');
  const { id: offerId } = offers.find(({ requestId }) => requestId === HIS_REQUEST)!;
  const history = { lessonType: 'normal', lessonFee: 400_000, vbankAccountNumber: '1234' };
  // Plays the tutor's part. The parent's page stays untouched through this and the deposit, and
  // has to show the registration by itself.
  await parent.request.post('/servers/lesson/api/lesson/matching', {
    data: { userId: '116', offerId, history },
  });
  await deposit(parent, { offerId });
  await expect(parent.getByText(/정식으로 수업이 등록됐어요!/)).toBeVisible();
});

test('an answer that crosses a decision is refused with its reason, and the room follows', async ({
  page: tutor,
  signInBeside,
  control,
}) => {
  test.slow();
  // Has to stand before the sign-in, or the page could connect first and hear of the decision.
  await tutor.route('**/liveChat/**', (route) => route.abort());
  await signIn(tutor, control, people.dealTutor);
  await openRoom(tutor, '하늘맘');
  // The tutor opens the choice before the parent decides and confirms it afterwards, so the answer
  // rests on a state that is gone.
  await press(tutor, '과외 상담 진행중');

  const parent = await signInBeside(TALKING_PARENT);
  await openRoom(parent, '다온쌤');
  await press(parent, '이 선생님으로 결정하기');
  // A December day of last year lies in the past on whatever day the test runs.
  await chooseDate(parent, '12월', '10일', YEAR - 1);
  await parent.getByLabel('수업료').fill('400000');
  await enterAccount(parent);
  await press(parent, '입력 완료');
  await expect(parent.getByText('조금만 기다려 주세요!')).toBeVisible();

  await press(tutor, '선택 완료');
  await expectToast(tutor, '상대방이 과외를 하기로 결정했어요.');
  // The live connection is still cut, so the refusal itself has to bring the room up to date.
  await expect(button(tutor, '성사등록을 마무리해주세요')).toBeVisible();
  await parent.goBack();
  await expect(button(parent, '이 선생님으로 결정 완료')).toBeVisible();
});

test('a room that hears of nothing is up to date when it comes back into view', async ({
  page: parent,
  control,
}) => {
  await parent.route('**/liveChat/**', (route) => route.abort());
  await signIn(parent, control, DECIDED_PARENT);
  // The room's first read has to be over. Its late answer could otherwise pass for the refresh on
  // coming back.
  await untilAnswered(parent, /api\/chat\?.*roomId/, () => openRoom(parent, '다온쌤'));
  await press(parent, '이 선생님으로 결정 완료');
  await expect(parent.getByText('조금만 기다려 주세요!')).toBeVisible();
  const offers = await control.state<{ id: number; requestId: string }>('offers');
  const { id } = offers.find(({ requestId }) => requestId === HIS_REQUEST)!;
  // The same answer that the tutor's page sends for a deal that isn't theirs. The id becomes a
  // string because `URLSearchParams` takes strings.
  const answer = { userId: '116', offerId: String(id), answerCode: 'progress_willnot' };
  await parent.request.post(
    `/servers/lesson/api/lesson/offer/progress?${new URLSearchParams(answer)}`,
  );
  // Going back brings the room into view again, and the offer to decide shows that it has learnt
  // of the refusal.
  await parent.goBack();
  await expect(button(parent, '이 선생님으로 결정하기')).toBeVisible();
});
