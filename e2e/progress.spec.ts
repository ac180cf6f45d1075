/*
 * Plays the two sides of a lesson deal in two browser pages and checks that each side's step turns
 * up in the other's chat room without a reload. The counterpart of the `page` fixture comes from
 * signInBeside, and `control` reads, resets and bends the server state that both pages share. The
 * order of steps matters throughout: a press often waits for a button which the other side's step
 * has brought up. Payments are completed by deposit() with the id of the newest stored offer or
 * payment, so it has to follow the step that creates that record.
 */
import type { Page } from '@playwright/test';

import { API_CALL_NOT_SUCCESS_MESSAGE } from '../src/utils/messages';
import {
  addProof,
  choose,
  chooseDate,
  deposit,
  enterAccount,
  issueAccount,
  payAt,
  press,
  YEAR,
} from './deals';
import {
  asMember,
  type Control,
  expect,
  people,
  signIn,
  type SignInBeside,
  test,
} from './fixtures';
import { openTutor } from './tutors';

/** Has asked nobody yet. */
const SAFE_PARENT = '01000000323';

/**
 * Enters through the chat list, as a member would, and not by a room id. The tab is matched by a
 * pattern, so further text in its name, such as a count, does no harm. The name has to match
 * exactly, and the first hit is taken if it stands there more than once.
 */
async function openRoom(page: Page, name: string) {
  await page.goto('/');
  await page.getByRole('tab', { name: /채팅/ }).click();
  await page.getByText(name, { exact: true }).first().click();
}

/** The last steps of a registration, from the proof of what the student has paid. */
async function payUsageFee(tutor: Page, control: Control) {
  await addProof(tutor);
  await press(tutor, '다음');
  await issueAccount(tutor);
  await expect(tutor.getByRole('heading', { name: '납부하실 금액을' })).toBeVisible();
  // The heading above has to be there before the state is read. The last stored offer is then
  // taken for the one being registered, which holds as long as nothing else adds an offer in
  // between.
  const offers = await control.state<{ id: number }>('offers');
  await deposit(tutor, { offerId: offers.at(-1)?.id });
}

test('a student and a tutor who pay directly come from the first word over a trial to the review by the steps over the talk', async ({
  page: student,
  signInBeside,
  control,
  errors,
}) => {
  // Two people and two registrations take far longer than Playwright's default of 30 seconds.
  test.setTimeout(180_000);
  // With YEAR as the running year, 5 and 10 December of the year before have passed on whatever
  // day the test runs.
  const lastYear = YEAR - 1;
  await asMember(student, control, people.student);
  await openTutor(student, '도윤쌤');
  await press(student, '과외 상담하기');
  await student.getByRole('checkbox', { name: '미적분' }).click();
  await press(student, '다음');
  await press(student, '확인');

  // Both open the room by a notice, which asks the tutor how it goes.
  const tutor = await signInBeside(people.otherTutor);
  // Puts off the question that meets the tutor after signing in, which would stand in the way of
  // the next steps.
  await press(tutor, '다음에');
  // The student's request has just created this room, so it is the last one stored. With no rooms,
  // `room` would be undefined and `room.id` below would throw.
  const [room] = (await control.state<{ id: string }>('rooms')).slice(-1);
  const data = { landing: 'chat_room', moduleType: 'lesson', roomId: room.id, open: 'progress' };
  await control.push({ data, opened: true });
  await tutor.getByText('아직 상담 진행중이에요.').click();
  await press(tutor, '선택 완료');
  // The first press on the input leads to a consent, and the message can be typed after agreeing
  // to it.
  await press(tutor, '내용을 입력하세요');
  await press(tutor, '동의');
  await tutor.getByRole('textbox', { name: '메시지' }).fill('시범수업부터 해볼까요?');
  await press(tutor, '전송');
  await expect(student.getByText('시범수업부터 해볼까요?').last()).toBeVisible();

  await press(tutor, '과외 상담 진행중');
  await tutor.getByText('과외 성사 (시범과외 포함)').click();
  await press(tutor, '선택 완료');
  await chooseDate(tutor, '12월', '5일', lastYear);
  // The kind of lesson stands at regular at first; its button opens the choice in which the trial
  // is picked.
  await press(tutor, '정규과외');
  await tutor.getByRole('radio', { name: '시범과외' }).click();
  await tutor.getByRole('checkbox', { name: '위 내용에 동의합니다.' }).click();
  await press(tutor, '확인');
  await press(tutor, '다음');
  await tutor.getByRole('checkbox', { name: '미적분' }).click();
  await press(tutor, '다음');
  await tutor.getByLabel('수업료').fill('50000');
  await press(tutor, '다음');
  await payUsageFee(tutor, control);
  await expect(tutor.getByRole('heading', { name: '시범과외 수업정보' })).toBeVisible();
  await tutor.getByRole('button', { name: '뒤로가기' }).last().click();

  // Nobody reloads: the other's step is there.
  await press(student, '성사등록하고 페이백받기');
  await enterAccount(student);
  await press(student, '입력 완료');
  await expect(student.getByText('혜택 지급 현황')).toBeVisible();
  await student.goBack();
  await press(student, '정식으로 수업하기로 결정');
  // Five days after the trial of 5 December, so that the regular lessons begin later than the
  // trial.
  await chooseDate(student, '12월', '10일', lastYear);
  await student.getByLabel('수업료').fill('400000');
  await press(student, '입력 완료');
  await expect(student.getByText('지급 예상금액')).toBeVisible();
  await student.goBack();
  await expect(student.getByRole('button', { name: '선생님과 정식 수업 결정' })).toBeVisible();

  await press(tutor, '성사등록 마무리');
  // The second registration starts from the first one: the three steps that follow are passed
  // without any input. payUsageFee then runs again and looks up the newest offer afresh.
  await press(tutor, '정규과외로 성사등록');
  await press(tutor, '다음');
  await press(tutor, '다음');
  await press(tutor, '다음');
  await payUsageFee(tutor, control);
  await expect(tutor.getByRole('heading', { name: '정규과외 수업정보' })).toBeVisible();

  await expect(student.getByRole('button', { name: '이 선생님과의 수업' })).toBeVisible();
  await press(student, '더보기');
  await press(student, '후기 남기기');
  await press(student, '위 내용을 확인했어요');
  await expect(student.getByRole('textbox', { name: '후기' })).toBeVisible();
  // Compared at the very end, so that whatever was collected during the whole walk counts.
  expect(errors).toEqual([]);
});

/**
 * Carries a request for payment from its first step to the room again. The caller has to have
 * opened the request already, and fillLessons fills in the one part that differs between a trial,
 * a first month and a later month.
 */
async function askForMoney(tutor: Page, fillLessons: () => Promise<void>) {
  await press(tutor, '다음');
  await press(tutor, '계좌정보가 정확해요');
  await fillLessons();
  await press(tutor, '결제 요청');
  // The page and its confirmation have a button of the same name, so this one is looked for inside
  // the dialog.
  await tutor.getByRole('dialog').getByRole('button', { name: '결제 요청' }).click();
  // The address has to change before going back. Otherwise goBack could run while the form is
  // still the current page and leave from the wrong place.
  await expect(tutor).toHaveURL(/EscrowPaymentRequestInfoPage/);
  await tutor.goBack();
}

/**
 * Starts where the lessons to pay are already selected and ends in the room. Pressing '입금 완료' is
 * no more than the parent's word: the page still says that the deposit is being checked, until
 * deposit() reports the newest payment.
 */
async function payAll(parent: Page, control: Control) {
  await press(parent, '선택한 수업 결제');
  await press(parent, '가상계좌 발급하기');
  await payAt(parent).getByRole('button', { name: '결제하기' }).click();
  await press(parent, '입금 완료');
  await expect(parent.getByText(/입금내역을 확인 중이에요/)).toBeVisible();
  await parent.goBack();
  const payments = await control.state<{ id: number }>('payments');
  await deposit(parent, { transactionId: payments.at(-1)?.id });
}

/**
 * Needs a lesson that has been paid, so it follows payAll. It ends with the journal sent; for the
 * trial, the parent then confirms it to settle the fee.
 */
async function writeJournal(tutor: Page) {
  await press(tutor, '이 학생과의 수업');
  await press(tutor, '수업일지 작성하고 수업료 정산받기');
  await tutor.getByRole('checkbox').first().click();
  await tutor.getByText('100%').click();
  await press(tutor, '일지 전송');
  await press(tutor, '확인');
}

/** The day of the people in the browser, wherever the tests run. */
const today = () => new Date().toLocaleDateString('en', { day: 'numeric', timeZone: 'Asia/Seoul' });
/**
 * At 16:00 UTC on 3 May it is 01:00 on 4 May in Seoul, so '4' is pressed. The exact match keeps
 * '4' from hitting '14' or '24', and the last match prefers the calendar on top to the same number
 * further up the page.
 */
const chooseToday = (page: Page) => page.getByText(today(), { exact: true }).last().click();

/** A parent who pays safely asks a tutor for lessons. Both stand in their room then. */
async function askForSafePayment(parent: Page, signInBeside: SignInBeside, control: Control) {
  // The data set is swapped before anybody signs in, so that both members and their room belong to
  // it.
  await control.reset('safepayment');
  await asMember(parent, control, SAFE_PARENT);
  await openTutor(parent, '도윤쌤');
  await press(parent, '과외 상담하기');
  await press(parent, '확인');
  const tutor = await signInBeside(people.otherTutor);
  await press(tutor, '다음에');
  await openRoom(tutor, '유나맘');
  await openRoom(parent, '도윤쌤');
  return tutor;
}

test('a parent whom the tutor refuses safe payment goes on to the room for direct payment', async ({
  page: parent,
  signInBeside,
  control,
}) => {
  const tutor = await askForSafePayment(parent, signInBeside, control);

  // Moved aside, the question comes back to who would ask for money.
  const refuse = tutor.getByRole('button', { name: '안심결제 거절' });
  // Hovering puts the pointer on the heading, which is then dragged down with the button held. The
  // five steps give the page intermediate moves, as a real drag does, instead of a single jump.
  await tutor.getByRole('heading', { name: '안심결제 과외에 대한 상담 요청이에요' }).hover();
  await tutor.mouse.down();
  await tutor.mouse.move(200, 800, { steps: 5 });
  await tutor.mouse.up();
  // Asks for the viewport and not for visibility: what has been moved off the screen can still
  // count as visible to Playwright.
  await expect(refuse).not.toBeInViewport();
  await press(tutor, '수업료 결제 요청하기');
  await expect(refuse).toBeInViewport();
  await refuse.click();
  await press(tutor, '거절하기');

  await press(parent, '직접결제로 상담 요청하기');
  await expect(parent.getByRole('dialog')).toContainText('다시 상담을 요청했어요!');
  await expect(parent.getByText('이 선생님으로 결정하기')).toBeVisible();
});

test('a parent and a tutor who pay safely come from the first word to the review by the steps over the talk', async ({
  page: parent,
  signInBeside,
  control,
  errors,
}) => {
  test.setTimeout(120_000);
  const tutor = await askForSafePayment(parent, signInBeside, control);

  // The tutor refuses, thinks better of it and agrees. From here on nobody reloads.
  await control.reply({ path: '/api/lesson/offer/:id/escrow/disagree', status: 500, times: 1 });
  // The reply set above fails one refusal. The tutor gets the error message, and the same two
  // presses work the second time.
  await press(tutor, '안심결제 거절');
  await press(tutor, '거절하기');
  await expect(tutor.getByText(API_CALL_NOT_SUCCESS_MESSAGE)).toBeVisible();
  await press(tutor, '안심결제 거절');
  await press(tutor, '거절하기');
  await expect(parent.getByText('직접결제로 상담 요청하기')).toBeVisible();
  await press(tutor, '안심결제 동의하고 상담하기');
  await press(tutor, '동의하고 상담 시작');
  // The refusal has brought up this way out to direct payment. Once the tutor agrees after all, it
  // stays in the talk but can't be used any more.
  const payDirectly = parent.getByRole('button', { name: '직접결제로 상담 요청하기' });
  await expect(payDirectly).toBeDisabled();

  await press(parent, '이 선생님으로 결정');
  await press(parent, '날짜 선택');
  await chooseToday(parent);
  await parent.getByPlaceholder('금액 입력').fill('40000');
  await press(parent, '입력 완료');
  await expect(parent.getByText('40,000원')).toBeVisible();
  await parent.goBack();
  await expect(parent.getByRole('button', { name: '이 선생님으로 결정 완료' })).toBeVisible();

  // A trial comes first.
  await press(tutor, '수업료 결제를 요청해주세요');
  await expect(tutor.getByRole('textbox', { name: '예금주' })).toHaveValue('도윤쌤');
  // The holder's name is there already, while bank, account number and e-mail are typed in. The
  // later requests for payment go through askForMoney without entering them again.
  await choose(tutor, '선택', '토스뱅크');
  await tutor.getByRole('textbox', { name: '계좌번호' }).fill('100012345678');
  await tutor.getByRole('textbox', { name: '이메일 주소' }).fill('doyun@example.com');
  await askForMoney(tutor, async () => {
    await choose(tutor, '정규과외', '시범과외');
    await tutor.getByText('위 내용에 동의합니다.').click();
    await press(tutor, '확인');
    await tutor.getByRole('group', { name: '수업 과목' }).getByRole('button').click();
    await tutor.getByRole('checkbox', { name: '영어', exact: true }).click();
    await press(tutor, '선택 완료');
  });
  await expect(tutor.getByRole('button', { name: '학부모님의 결제 기다리는 중' })).toBeVisible();
  await press(parent, '수업료를 결제해주세요');
  await parent.getByRole('checkbox', { name: '이 수업을 결제할게요' }).click();
  await payAll(parent, control);

  await writeJournal(tutor);
  await press(tutor, '아직 상담중이에요');
  await expect(tutor).toHaveURL(/EscrowMyLessonDetailPage/);
  await tutor.goBack();
  await press(parent, '이 선생님과의 수업');
  await parent.getByRole('tab', { name: '수업일지' }).click();
  await press(parent, '수업일지 확인하기');
  await press(parent, '확인 완료(수업료 정산)');
  await press(parent, '확인');
  await press(parent, '정식으로 수업하기로 했어요');
  await press(parent, '날짜 선택');
  await chooseToday(parent);
  await parent.getByPlaceholder('금액 입력').fill('400000');
  await press(parent, '입력 완료');
  await expect(parent).toHaveURL(/EscrowMyLessonDetailPage/);
  await parent.goBack();
  await expect(parent.getByRole('button', { name: '정규수업 결정 완료' })).toBeVisible();

  // The first month began some weeks ago.
  await press(tutor, '수업료 결제 요청');
  await askForMoney(tutor, async () => {
    // Nobody types this fee for the tutor: it is the 400000 that the parent entered with the
    // decision for regular lessons.
    await expect(tutor.getByRole('textbox', { name: '수업료' })).toHaveValue('400000');
    // One lesson is agreed on, so the single journal below is enough before the next request for
    // payment.
    await tutor.getByRole('textbox', { name: '수업 횟수' }).fill('1');
    await tutor.getByRole('group', { name: '첫 수업일' }).getByRole('button').click();
    // The 10th of the previous month is past on any day of the current one. In June the pattern
    // finds '5월 10일', whatever stands before the month.
    await press(tutor, '이전 달');
    await tutor.getByRole('button', { name: /월 10일$/ }).click();
  });
  await expect(tutor.getByRole('button', { name: '결제 기다리는 중' })).toBeVisible();
  await press(parent, '수업료 결제');
  await payAll(parent, control);

  await writeJournal(tutor);
  await press(tutor, '결제 요청하기');
  await askForMoney(tutor, async () => {
    await press(tutor, '선택');
    await chooseToday(tutor);
  });
  // Without `exact` the name would also match longer ones that contain it, such as '수업료 결제 요청'.
  await expect(parent.getByRole('button', { name: '수업료 결제', exact: true })).toBeVisible();

  await parent.getByRole('button', { name: '더보기' }).first().click();
  await press(parent, '후기 남기기');
  await press(parent, '위 내용을 확인했어요');
  await parent.getByRole('textbox', { name: '후기' }).fill('유나가 영어를 좋아하게 됐어요.');
  // Matched exactly, because '완료' is also the end of other labels, such as '정규수업 결정 완료'.
  await parent.getByText('완료', { exact: true }).click();
  await expect(parent.getByText('후기를 남겨주셔서 감사해요!')).toBeVisible();
  expect(errors).toEqual([]);
});

test('a talk under safe payment that ended without lessons urges nobody, whatever a notice asks for', async ({
  page: tutor,
  signInBeside,
  control,
}) => {
  await control.reset('safepayment');
  await signIn(tutor, control, people.tutor);
  const requests = await control.state<{ id: string; title: string }>('requests');
  // The way from the seeded title to the room goes over the request and its offer. If the data set
  // lacks either, the test stops here with a TypeError.
  const request = requests.find(({ title }) => title === '결정만 입력함')!;
  const offers = await control.state<{ requestId: string; chatRoomId: string }>('offers');
  const { chatRoomId: roomId } = offers.find(({ requestId }) => requestId === request.id)!;
  // Pushes a notice as already tapped; `what` names the question that the room is asked to bring
  // up.
  const open = (what: string) =>
    control.push({
      data: { landing: 'chat_room', moduleType: 'lesson', roomId, open: what },
      opened: true,
    });

  await open('progress');
  await tutor.getByText('과외를 진행하지 않기로 했어요.').click();
  await press(tutor, '선택 완료');
  await tutor.getByText('지역이 안맞았어요').click();
  await press(tutor, '제출');
  await press(tutor, '확인했어요');
  await open('matching');
  await expect(tutor.getByRole('button', { name: '수업료 결제 요청하기' })).toBeVisible();
  // The notice names no receiver. With the tutor offline, the next one is left to the parent's
  // page.
  await tutor.context().setOffline(true);

  const parent = await signInBeside(people.parent);
  await open('matching');
  // The exact name tells the open decision from '이 선생님으로 결정 완료', which contains it. The address
  // below shows that the notice has led no further than the room.
  await expect(
    parent.getByRole('button', { name: '이 선생님으로 결정', exact: true }),
  ).toBeVisible();
  await expect(parent).toHaveURL(/ChatRoomPage/);
});
