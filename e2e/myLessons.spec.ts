/*
 * Follows lessons agreed between a tutor and a parent or student: deciding, registering, claiming
 * the payback, taking a decision back and turning a trial into regular lessons. The family's side
 * runs in the browser. The tutor's side is either posted straight to the lesson server or watched
 * on a second page from `signInBeside`. As such changes happen behind the back of an open page,
 * the tests reload it or sign in afterwards before they look. Results are read from the page and,
 * where it can't show them, from the stored offers.
 */
import type { APIRequestContext, Page } from '@playwright/test';

import { API_CALL_NOT_SUCCESS_MESSAGE } from '../src/utils/messages';
import { choose, chooseDate, enterAccount, press, YEAR } from './deals';
import { expect, expectToast, signIn, test } from './fixtures';

/** Those who agreed on lessons with 다온쌤, by how far they have come. */
const people = {
  tutor: '01000000116',
  /** Still talks with the tutor. */
  undecided: '01000000313',
  /** Took trial lessons. */
  student: '01000000213',
  /** Has decided; the tutor has not registered the lessons. */
  decided: '01000000314',
  /** Has not claimed the payback for what the tutor has registered. */
  payback: '01000000315',
};

/**
 * Matches by the beginning of the name, so further text in the label does no harm.
 */
const openList = (page: Page) => page.getByRole('button', { name: /^내 수업/ }).click();
/**
 * Matches either text that a deal can carry, finished or not, so the number of matches is the
 * number of deals listed.
 */
const deals = (page: Page) => page.getByText(/^(수업 정보|성사등록을 마무리해주세요)$/);

test('a parent claims the payback for lessons that the tutor has registered', async ({
  page,
  control,
  errors,
}) => {
  await signIn(page, control, people.payback);
  await openList(page);
  await press(page, '수업 정보');
  await expect(page.getByText('선생님이 먼저 성사등록을 진행해주셨어요!')).toBeVisible();
  // Filled in from what the tutor has registered; the parent only adds the account.
  await expect(page.getByLabel('수업료')).toHaveValue('600000');
  await enterAccount(page);

  const save = { role: 'lesson', method: 'POST', path: '/api/lesson/matching' };
  // The first attempt fails, and the account number must still be in its field so that a second
  // press is all it takes.
  await control.reply({ ...save, status: 500 });
  await press(page, '입력 완료');
  await expectToast(page, API_CALL_NOT_SUCCESS_MESSAGE);
  await expect(page.getByLabel('계좌번호')).toHaveValue('110123456789');

  await press(page, '입력 완료');
  await expect(page.getByText('신한은행 110123456789')).toBeVisible();
  // The payback is 0.5 percent of the fee: 600,000 gives 3,000.
  await expect(page.getByText('3,000원')).toBeVisible();
  await expect(page.getByText('지급대기')).toBeVisible();

  await page.goBack();
  // The same button now leads to the state of the payout instead of the form.
  await press(page, '수업 정보');
  await expect(page.getByText('혜택 지급 현황')).toBeVisible();
  expect(errors).toEqual([]);
});

/**
 * Registers the lessons without the tutor's pages. `key` is that of the entry the parent has
 * already made, which ties both accounts to the same lessons. The fee of 500,000 differs from the
 * parent's 600,000 on purpose of the check: the payback shown later reveals which one counted.
 */
const registerAsTutor = async (request: APIRequestContext, offerId: unknown, key: unknown) => {
  const history = {
    key,
    firstLessonDate: '2027-01-05',
    lessonType: 'normal',
    subjectIds: ['208'],
    lessonFee: 500_000,
    images: [],
    vbankName: '국민은행',
    vbankAccountNumber: '1',
  };
  const data = { userId: '116', offerId, history };
  await request.post('/servers/lesson/api/lesson/matching', { data });
  await request.post('/control/deposit', { data: { offerId } });
};

test('a parent who decides alone is paid back once the tutor has registered the lessons', async ({
  page,
  request,
  control,
  errors,
}) => {
  await signIn(page, control, people.undecided);
  await page.getByRole('tab', { name: '채팅' }).click();
  await page.getByText('다온쌤').click();
  await press(page, '이 선생님으로 결정하기');
  await chooseDate(page, '1월', '5일');
  await page.getByLabel('수업료').fill('500000');
  await enterAccount(page);
  await press(page, '입력 완료');
  await expect(page.getByText('지급 예상금액')).toBeVisible();
  await press(page, '수정');
  await page.getByLabel('수업료').fill('600000');
  await press(page, '입력 완료');
  await expect(page.getByText('3,000원')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: '이 선생님으로 결정 완료' })).toBeVisible();

  // Read only after the parent's decision has been saved, because the key passed on to the tutor's
  // registration comes from the entry stored by it.
  const offer = (await control.state('offers')).find(({ requestId }) => requestId === '3131')!;
  const [{ key }] = offer.matchings as { key: number }[];
  await registerAsTutor(request, offer.id, key);
  // A full load makes the app fetch what was registered behind its back.
  await page.goto('/');
  await openList(page);
  await expect(page.getByText('정규과외')).toBeVisible();
  await press(page, '수업 정보');
  await expect(page.getByText('혜택 지급 현황')).toBeVisible();
  // A share of what the tutor has proven, not of what the parent told.
  await expect(page.getByText('2,500원')).toBeVisible();
  expect(errors).toEqual([]);
});

test('a decision that a parent takes back is gone on both sides', async ({
  page,
  signInBeside,
  control,
  errors,
}) => {
  // Triples the time limit, as two signed-in pages take turns here.
  test.slow();
  const tutor = await signInBeside(people.tutor);
  // A locator is looked up anew at each use, so the same one can show the message now and its
  // absence after the cancellation.
  const told = tutor.getByText('이든아빠님께서 선생님과의 과외 성사를 알려주셨어요');
  await expect(told).toBeVisible();

  await signIn(page, control, people.decided);
  await openList(page);
  await press(page, '수업 정보');
  await press(page, '결정 취소');
  // The button that opened the dialog has the same name, so the search is confined to the dialog.
  await page.getByRole('dialog').getByRole('button', { name: '결정 취소' }).click();
  await expect(page.getByText('과외 선생님을 결정하셨나요?')).toBeVisible();

  await tutor.reload();
  await openList(tutor);
  // Seeing another family first proves that the list has loaded. Otherwise the next check could
  // pass on a list that is still empty.
  await expect(tutor.getByText('라온맘', { exact: true })).toBeVisible();
  await expect(tutor.getByText('이든아빠', { exact: true })).toBeHidden();
  await tutor.goBack();
  await expect(tutor.getByText('내 수업', { exact: true })).toBeVisible();
  await expect(told).toBeHidden();
  expect(errors).toEqual([]);
});

test('the payback for a trial is claimed while the tutor registers the lessons after it', async ({
  page,
  control,
  errors,
}) => {
  // Reads the offers afresh on each call, so it serves both before and after the claim. It picks
  // the first offer whose matchings mention `demo_class` anywhere.
  const storedDeals = async () =>
    (await control.state<{ matchings: object[] }>('offers')).find(({ matchings }) =>
      JSON.stringify(matchings).includes('demo_class'),
    )!;
  const [trial] = (await storedDeals()).matchings as { key: number; firstLessonDate: string }[];
  const { id } = (await storedDeals()) as unknown as { id: number };
  // Keeps the key of the trial but carries a new date and the mark of a change to regular lessons.
  // The server is expected to store it as a second entry that points back through `demoClassKey`,
  // not to overwrite the trial.
  const history = { ...trial, firstLessonDate: `${YEAR}-01-20`, isChangeToNormal: true };
  await page.request.post('/servers/lesson/api/lesson/matching', {
    data: { userId: '116', offerId: id, history: { ...history, lessonType: 'normal' } },
  });

  await signIn(page, control, people.student);
  await openList(page);
  await press(page, '수업 정보');
  // The form still asks about the trial with its fee of 50,000, although regular lessons have been
  // registered by now.
  await expect(page.getByLabel('수업료')).toHaveValue('50000');
  await press(page, '입력 완료');
  await press(page, '내가 등록한 정규 수업정보 보기');
  await expect(page.getByText(`${YEAR}년 1월 20일`)).toBeVisible();
  await expect(page.getByText(/아직 선생님이 성사등록을 하지 않으셨어요/)).toBeVisible();
  await expect(page.getByText('결정 취소')).toBeHidden();

  const { firstLessonDate } = trial;
  // Extra properties are ignored, but the array must hold exactly these two entries in this order,
  // with the trial's own date unchanged.
  expect(await storedDeals()).toMatchObject({
    // The tutor goes on with the registration.
    matchingState: 'matching_need_finish',
    matchings: [
      { key: trial.key, firstLessonDate, rewardLessonFee: 50_000 },
      { demoClassKey: trial.key, firstLessonDate: `${YEAR}-01-20` },
    ],
  });
  expect(errors).toEqual([]);
});

test('a trial goes on as regular lessons, and can go back to being one', async ({
  page,
  signInBeside,
  control,
  errors,
}) => {
  test.slow();
  await signIn(page, control, people.student);
  await openList(page);
  await press(page, '수업 정보');
  await press(page, '입력 완료');
  await press(page, '정규 수업으로 이어졌어요');
  await expect(page.getByText(/^이 선생님과 정규과외를/)).toBeVisible();
  // January 31st is chosen first because February has no such day. After the change of month the
  // day is picked from a field labelled 일, not 31일, so the old day has to be cleared.
  await chooseDate(page, '1월', '31일');
  await choose(page, '1월', '2월');
  await choose(page, '일', '3일');
  await page.getByLabel('수업료').fill('400000');
  await press(page, '입력 완료');
  await expect(page.getByText(`${YEAR}년 2월 3일`)).toBeVisible();
  await expect(page.getByText('400,000원').last()).toBeVisible();

  const tutor = await signInBeside(people.tutor);
  const told = tutor.getByText('봄날님께서 시범과외가 정규수업으로 전환됐다고 알려주셨어요');
  await expect(told).toBeVisible();
  await openList(tutor);
  // The student appears twice, once for the trial and once for the regular lessons.
  await expect(tutor.getByText('봄날', { exact: true })).toHaveCount(2);

  await page.goBack();
  await expect(deals(page)).toHaveCount(2);
  // The filter leaves the trial alone in the list, so the next press can only open that one.
  await page.getByRole('radio', { name: '시범' }).click();
  await expect(deals(page)).toHaveCount(1);
  await press(page, '수업 정보');
  await press(page, '내가 등록한 정규 수업정보 보기');
  await expect(page.getByText('400,000원').last()).toBeVisible();
  await press(page, '결정 취소');
  await page.getByRole('dialog').getByRole('button', { name: '결정 취소' }).click();
  await expect(deals(page)).toHaveCount(1);
  await press(page, '수업 정보');
  // With the regular lessons cancelled, the trial offers the same step again as before the change.
  await expect(page.getByText('정규 수업으로 이어졌어요')).toBeVisible();
  expect(errors).toEqual([]);
});
