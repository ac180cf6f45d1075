import type { Page } from '@playwright/test';

import {
  addProof,
  choose,
  chooseDate,
  deposit,
  enterAccount,
  issueAccount,
  payAt,
  press,
} from './deals';
import { expect, expectToast, people, signIn, test } from './fixtures';
import { openTutor } from './tutors';

/** Has asked nobody yet. */
const SAFE_PARENT = '01000000323';

async function openRoom(page: Page, name: string) {
  await page.goto('/');
  await page.getByRole('tab', { name: /채팅/ }).click();
  await page.getByText(name, { exact: true }).first().click();
}

test('a student and a tutor who pay directly come from the talk to the lessons by the steps over it', async ({
  page: student,
  signInBeside,
  control,
  errors,
}) => {
  test.slow();
  await deposit(student, { delayMs: 3_600_000 });
  const tutor = await signInBeside(people.tutor);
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

test('a parent and a tutor who pay safely come from the first word to the second month by the steps over the talk', async ({
  page: parent,
  signInBeside,
  control,
  errors,
}) => {
  test.setTimeout(180_000);
  await control.reset('safepayment');
  await signIn(parent, control, SAFE_PARENT);
  await openTutor(parent, '도윤쌤');
  await press(parent, '과외 상담하기');
  await press(parent, '확인');
  const tutor = await signInBeside(people.otherTutor);
  const later = tutor.getByRole('button', { name: '다음에', exact: true });
  await later.click();

  // The tutor refuses, thinks better of it and agrees.
  await openRoom(tutor, '유나맘');
  await press(tutor, '안심결제 거절');
  await press(tutor, '거절하기');
  await press(tutor, '안심결제 동의하고 상담하기');
  await press(tutor, '동의하고 상담 시작');
  await openRoom(parent, '도윤쌤');
  await press(parent, '이 선생님으로 결정');
  await press(parent, '날짜 선택');
  await parent.getByText(String(new Date().getDate()), { exact: true }).last().click();
  await parent.getByPlaceholder('금액 입력').fill('400000');
  await press(parent, '입력 완료');
  await expect(parent.getByText('400,000원')).toBeVisible();
  await parent.goBack();
  await expect(parent.getByRole('button', { name: '이 선생님으로 결정 완료' })).toBeVisible();

  await press(tutor, '수업료 결제를 요청해주세요');
  await choose(tutor, '선택', '토스뱅크');
  await tutor.getByRole('textbox', { name: '계좌번호' }).fill('100012345678');
  await tutor.getByRole('textbox', { name: '이메일 주소' }).fill('doyun@example.com');
  await press(tutor, '다음');
  await press(tutor, '계좌정보가 정확해요');
  await tutor.getByRole('group', { name: '수업 과목' }).getByRole('button').click();
  await tutor.getByRole('checkbox', { name: '영어', exact: true }).click();
  await press(tutor, '선택 완료');
  await tutor.getByRole('textbox', { name: '수업 횟수' }).fill('1');
  await press(tutor, '결제 요청');
  await tutor.getByRole('dialog').getByRole('button', { name: '결제 요청' }).click();
  await expect(tutor).toHaveURL(/EscrowPaymentRequestInfoPage/);
  await tutor.goBack();
  await expect(tutor.getByRole('button', { name: '학부모님의 결제 기다리는 중' })).toBeVisible();

  await press(parent, '수업료를 결제해주세요');
  await parent.getByRole('checkbox', { name: '이 수업을 결제할게요' }).click();
  await press(parent, '선택한 수업 결제');
  await press(parent, '가상계좌 발급하기');
  await payAt(parent).getByRole('button', { name: '결제하기' }).click();
  await press(parent, '입금 완료');
  await expect(parent.getByText(/입금내역을 확인 중이에요/)).toBeVisible();
  const payments = await control.state<{ id: number }>('payments');
  await deposit(parent, { transactionId: payments.at(-1)?.id });

  await openRoom(parent, '도윤쌤');
  await expect(parent.getByRole('button', { name: '이 선생님과의 수업' })).toBeVisible();
  await press(tutor, '이 학생과의 수업');
  await press(tutor, '수업일지 작성하고 수업료 정산받기');
  await tutor.getByRole('checkbox').first().click();
  await tutor.getByText('100%').click();
  await press(tutor, '일지 전송');
  await press(parent, '이 선생님과의 수업');
  await press(tutor, '확인');
  await parent.getByRole('tab', { name: '수업일지' }).click();
  await press(parent, '수업일지 확인하기');
  await press(parent, '확인 완료(수업료 정산)');
  await press(parent, '확인');

  await press(tutor, '결제 요청하기');
  await press(tutor, '다음');
  await press(tutor, '계좌정보가 정확해요');
  await openRoom(parent, '도윤쌤');
  await expect(parent.getByRole('button', { name: '이 선생님과의 수업' })).toBeVisible();
  await press(tutor, '선택');
  await tutor.getByText(String(new Date().getDate()), { exact: true }).last().click();
  await press(tutor, '결제 요청');
  await tutor.getByRole('dialog').getByRole('button', { name: '결제 요청' }).click();
  await press(parent, '수업료 결제');
  await expect(parent.getByText(/결제를 요청했어요/)).toBeVisible();
  await parent.goBack();

  await parent.getByRole('button', { name: '더보기' }).first().click();
  await press(parent, '후기 남기기');
  await expectToast(parent, '첫 수업일로부터 14일이 지나야');
  expect(errors).toEqual([]);
});
