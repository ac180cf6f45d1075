/*
 * Tries out the benefits of the membership: event entries, coupons, name cards and the links
 * between their tabs. The recurring question is whether something happens exactly once when an
 * answer gets lost, a button is pressed twice or a second phone shows an older state. The screens
 * are checked first, and the server's own records are then counted through `control.state`.
 */
import type { Page } from '@playwright/test';

import { button, press, tick } from './controls';
import { asMember, expect, expectToast, people, test } from './fixtures';

const event = { role: 'user', method: 'POST', path: '/api/user/event' };
/**
 * Spread into a reply, this makes the request take effect while its answer never arrives.
 */
const lost = { status: 0, done: true };

test('a tutor enters an event once, although the answer got lost and another phone tries, too', async ({
  page,
  control,
  errors,
  signInBeside,
}) => {
  await asMember(page, control, people.otherTutor);
  await page.goto('/MembershipBenefitPage?tabIndex=2');
  // The second phone loads its page before the entry is made, so it goes on offering the button
  // afterwards.
  const other = await signInBeside(people.otherTutor);
  await other.goto('/MembershipBenefitPage?tabIndex=2');
  await expect(button(other, '이벤트 응모하기')).toBeEnabled();

  await control.reply({ ...event, body: { isSuccess: false, alertMessage: '점검 중이에요.' } });
  await press(page, '이벤트 응모하기');
  await expectToast(page, '점검 중이에요.');
  // The browser itself repeats what broke off, and the server refuses the second entry.
  await control.reply({ ...event, ...lost, times: 1 });
  // The double click adds a second press to the lost answer; still only one entry may result.
  await button(page, '이벤트 응모하기').dblclick();
  await expect(page.getByText('이벤트 응모를 완료했어요!')).toBeVisible();
  await press(page, '확인');
  await press(page, '응모 완료');
  await expectToast(page, '이미 응모가 완료된 이벤트입니다.');

  // The old button still works as a press, but it ends in the finished state instead of a second
  // entry.
  await press(other, '이벤트 응모하기');
  await expect(button(other, '응모 완료')).toBeVisible();
  const entries = await control.state<{ userId: string }>('eventEntries');
  // Entries of other members are in the same records, so they are filtered by the member first.
  expect(entries.filter(({ userId }) => userId === '102')).toHaveLength(1);
  expect(errors).toEqual([]);
});

test('who enters an event that has just ended reads that it was a wish for the next', async ({
  page,
  control,
}) => {
  await asMember(page, control, people.otherTutor);
  await page.goto('/MembershipBenefitPage?tabIndex=2');
  await expect(button(page, '이벤트 응모하기')).toBeEnabled();
  // The event ends after the button was drawn, so the press is sent from a page that still
  // believes it is running.
  await control.endEvent();
  await press(page, '이벤트 응모하기');
  await expectToast(page, '다음 이벤트 때 꼭 알려드릴게요!');
  await expect(button(page, '다음에 또 해주세요! (4명 신청중)')).toBeVisible();
});

const card = (page: Page, name: string) => page.getByRole('group', { name, exact: true });

test('a coupon is used and a code is given once, and both are there when the answer got lost', async ({
  page,
  control,
  signInBeside,
}) => {
  await asMember(page, control, people.student);
  await page.goto('/MembershipBenefitPage?tabIndex=1');
  const other = await signInBeside(people.student);
  await other.goto('/MembershipBenefitPage?tabIndex=1');
  // It comes a moment after the coupons, and moves them on.
  const hint = '신청 방법을 확인하고, 쿠폰을 사용해보세요';
  for (const one of [page, other]) await expect(one.getByText(hint)).toBeVisible();
  const use = { name: '쿠폰 사용하기' };
  // Opens the question on the other phone and leaves it open. It is confirmed only after the first
  // phone has used the coupon, and must then be refused.
  await card(other, '초록도시락 대치점').getByRole('button', use).click();
  const lunch = card(page, '초록도시락 대치점');
  await lunch.getByRole('button', use).click();
  await control.reply({ role: 'academy', path: '/couponbook/use', ...lost });
  await press(page, '쿠폰사용');
  await expectToast(page, '쿠폰을 사용했어요.');
  await expect(lunch.getByRole('button', { name: '쿠폰 사용 완료' })).toBeDisabled();
  await press(other, '쿠폰사용');
  await expect(other.getByText('이미 사용한 쿠폰이에요.')).toBeVisible();

  const coffee = card(page, '하루한잔 커피');
  await coffee.getByRole('button', { name: '쿠폰 발급하기' }).click();
  await press(page, '발급받기');
  // The first issue has succeeded, so a second one on the same day is turned down.
  await coffee.getByRole('button', { name: '쿠폰 재발급하기' }).click();
  await expectToast(page, '오늘은 이미 발급받으셨어요. 내일 다시 받을 수 있어요.');

  await card(page, '구름빨래방').getByRole('button', { name: '쿠폰 발급하기' }).click();
  await press(page, '발급받기');
  await expectToast(page, '멤버십 레벨 1부터 쓸 수 있는 쿠폰이에요.');

  await page.getByRole('radio', { name: '교육지원' }).click();
  await press(page, '수강권 쿠폰 받기');
  await control.reply({ role: 'academy', path: '/couponbook/code/issue', ...lost });
  await press(page, '발급받기');
  await expect(page.getByText(/^쿠폰번호 : \d{4}-\d{4}-\d{4}$/)).toBeVisible();
  await expect(button(page, '쿠폰 발급 완료')).toBeDisabled();
  // Counts all records together, so a coupon noted twice because of a lost answer would raise the
  // number above six.
  expect(await control.state('couponUses')).toHaveLength(6);
});

test('a refused name card keeps what was typed, and is ordered once', async ({ page, control }) => {
  const order = { role: 'user', method: 'POST', path: '/api/user/benefit/namecard' };
  await asMember(page, control, people.cardTutor);
  await page.goto('/MembershipBenefitPage');
  await press(page, '내 레벨의 명함 신청하러 가기');
  await press(page, '명함 신청하기');
  await page.getByLabel('한글 이름').fill('박시우');
  await page.getByLabel('영문 이름').fill('Park Siwoo');
  const phoneNumber = page.getByLabel('휴대폰 번호');
  // Emptied first and then typed key by key, so that the formatting sees each key. From
  // 0504a12345678999 the letter is dropped, twelve digits are kept as 0504-1234-5678 and the last
  // 999 are ignored.
  await phoneNumber.fill('');
  await phoneNumber.pressSequentially('0504a12345678999');
  await expect(phoneNumber).toHaveValue('0504-1234-5678');
  await page.getByLabel('이메일 주소').fill('siwoo@mail.example');
  const agree = () =>
    tick(page, '위의 개인정보 이용 동의 사항을 모두 확인하였으며, 이에 동의합니다.');
  // Ticked while the address is still missing, so the refusal that follows is about the empty
  // field and not about the consent.
  await agree();
  await press(page, '명함 신청하기');
  await expectToast(page, '모든 항목을 입력해주세요.');
  await page.getByLabel('배송지').fill('벨모과외로 24-1');

  await control.reply({ ...order, body: { isSuccess: false, alertMessage: '점검 중이에요.' } });
  await press(page, '명함 신청하기');
  await expectToast(page, '점검 중이에요.');
  // The refusal has closed the form, and this press opens it again with the texts still in place.
  await press(page, '명함 신청하기');
  await expect(page.getByLabel('한글 이름')).toHaveValue('박시우');
  await expect(page.getByLabel('배송지')).toHaveValue('벨모과외로 24-1');

  // The consent, unlike the texts, has to be given anew for the second order.
  await agree();
  await control.reply({ ...order, ...lost });
  await press(page, '명함 신청하기');
  await expectToast(page, '명함 신청이 완료되었습니다.');
  await expect(button(page, '명함 신청완료')).toBeVisible();
  const cards = await control.state<{ userId: string }>('nameCards');
  expect(cards.filter(({ userId }) => userId === '110')).toHaveLength(1);
});

test('the guide to the membership leads to the tab of each benefit', async ({ page, control }) => {
  await asMember(page, control, people.tutor);
  await page.goto('/MyMembershipPage?type=reward_guide');
  await button(page, '바로가기').nth(2).click();
  // The locator has to match a single element, so this also shows that no other tab is selected.
  await expect(page.getByRole('tab', { selected: true })).toHaveText('벨모과외 10주년 감사 이벤트');
  await expect(button(page, '응모 완료')).toBeVisible();
});

test('a benefit that links to a tab leads there each time', async ({ page, control }) => {
  const benefit = {
    id: 1,
    buttonAction: 'url',
    buttonName: '쿠폰 보러 가기',
    linkUrl: 'velmostudy://MembershipBenefitPage?tabIndex=1',
  };
  // Takes over `buttonAction` from the first benefit and replaces the rest, so both are links and
  // differ only in where they lead.
  const points = {
    ...benefit,
    id: 2,
    buttonName: '내 점수 보러 가기',
    linkUrl: 'velmostudy://MyMembershipPage?type=point_list',
  };
  await control.reply({
    role: 'user',
    path: '/api/user/membershipBenefit',
    body: { isSuccess: true, nextBenefits: [{ level: 1, benefits: [benefit, points] }] },
  });
  await asMember(page, control, people.student);
  await page.goto('/MyMembershipPage');
  await page.getByRole('tab', { name: '혜택 안내' }).click();
  await button(page, '바로가기').last().click();
  // The second round follows the very same link. A page that reacted only to a changed address
  // would stay on the benefits tab.
  for (let time = 0; time < 2; time++) {
    await page.getByRole('tab', { name: '벨모과외 멤버십 혜택' }).click();
    await page.getByText('쿠폰 보러 가기').click();
    await expect(page.getByRole('tab', { selected: true })).toHaveText('교육/생활지원 쿠폰');
  }
  await page.getByRole('tab', { name: '벨모과외 멤버십 혜택' }).click();
  // This link leads to another tab of the page the test came from, so the screen that is already
  // open has to change its tab.
  await page.getByText('내 점수 보러 가기').click();
  await expect(page.getByRole('tab', { selected: true })).toHaveText('점수 적립내역');
});
