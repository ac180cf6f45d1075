import { addProof, chooseDate, deposit, enterAccount, issueAccount, press } from './deals';
import { expect, people, signIn, test } from './fixtures';

test('a student and a tutor who pay directly come from the talk to the lessons by the steps over it', async ({
  page: student,
  browser,
  control,
  errors,
}) => {
  test.slow();
  await deposit(student, { delayMs: 3_600_000 });
  const tutor = await (await browser.newContext()).newPage();
  await signIn(tutor, control, people.tutor);
  await tutor.getByRole('tab', { name: /채팅/ }).click();
  await tutor.getByText('고래밥', { exact: true }).click();
  await tutor.getByText('아직 상담 진행중이에요.').click();
  await press(tutor, '선택 완료');
  await expect(tutor.getByRole('button', { name: '과외 상담 진행중' })).toBeVisible();

  await signIn(student, control, people.student);
  await student.getByRole('tab', { name: /채팅/ }).click();
  await student.getByText('민지쌤', { exact: true }).click();
  await press(student, '이 선생님으로 결정하기');
  await chooseDate(student, '1월', '5일');
  await student.getByLabel('수업료').fill('500000');
  await enterAccount(student);
  await press(student, '입력 완료');
  await expect(student.getByText('지급 예상금액')).toBeVisible();
  await student.goBack();
  await expect(student.getByRole('button', { name: '이 선생님으로 결정 완료' })).toBeVisible();

  // Nobody reloads: the other's step is there.
  await press(tutor, '성사등록을 마무리해주세요');
  await press(tutor, '성사등록');
  await press(tutor, '다음');
  await tutor.getByRole('checkbox', { name: '미적분' }).click();
  await press(tutor, '다음');
  await press(tutor, '다음');
  await addProof(tutor);
  await press(tutor, '다음');
  await issueAccount(tutor);
  await expect(tutor.getByRole('heading', { name: '납부하실 금액을' })).toBeVisible();
  const offers = await control.state<{ id: number; matchings: object[]; requestId: string }>(
    'offers',
  );
  const offer = offers.find(({ matchings, requestId }) => matchings.length && requestId === '2011');
  await deposit(tutor, { offerId: offer?.id });
  await press(tutor, '입금완료');
  await expect(tutor.getByRole('heading', { name: '정규과외 수업정보' })).toBeVisible();

  await press(student, '이 선생님과의 수업');
  await expect(student.getByText('혜택 지급 현황')).toBeVisible();
  expect(errors).toEqual([]);
});
