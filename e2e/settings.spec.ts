/*
 * Checks that switches in the settings show what was last set, even when answers are slow, refused
 * or empty. Each test signs in and reaches the settings through the menu or by address,
 * control.reply shapes the next answer for the alarms, and the state is read from aria-checked,
 * toasts and dialogs. Chats can be switched in the chat tab as well, so one test goes back and
 * forth between the two places.
 */
import type { Page } from '@playwright/test';

import { press, untilAnswered } from './controls';
import { expect, expectToast, people, signIn, test } from './fixtures';

/**
 * nth picks among switches of the same name, counted from 0 in document order; two of them are
 * called 채팅 알림.
 */
const toggle = (page: Page, name: string, nth = 0) =>
  page.getByRole('switch', { name, exact: true }).nth(nth);

test('an alarm is as it was last set, whatever the servers do', async ({ page, control }) => {
  await signIn(page, control, people.tutor);
  await page.goto('/MainPage/MenuTab');
  await press(page, '설정');
  await press(page, '알림 설정');
  await expect(page.getByRole('switch')).toHaveCount(12);

  const jobs = toggle(page, '학원 채용 공고');
  const path = '/api/setting/alarm';
  // The first change is held for 600 ms while two more taps follow. The switch must show each tap
  // without waiting, all three posts must go out, and after the reload the last one, false, must
  // hold.
  await control.reply({ method: 'POST', path, delayMs: 600, times: 1 });
  for (const isOn of ['false', 'true', 'false']) {
    await jobs.click();
    await expect(jobs).toHaveAttribute('aria-checked', isOn);
  }
  await expect.poll(() => control.requests({ method: 'POST', path })).toHaveLength(3);

  const community = toggle(page, '벨모과외 커뮤니티');
  // The server refuses this change in the body of its answer, so the switch has to go back to
  // true, and stay so after a reload.
  await control.reply({ method: 'POST', path, body: { isSuccess: false }, times: 1 });
  await community.click();
  await expectToast(page, '잠시 후 다시 시도 부탁드립니다.');
  await expect(community).toHaveAttribute('aria-checked', 'true');

  await page.reload();
  await expect(jobs).toHaveAttribute('aria-checked', 'false');
  await expect(community).toHaveAttribute('aria-checked', 'true');
});

test('chats ring as the settings or the chat tab last said', async ({ page, control }) => {
  await signIn(page, control, people.student);
  // The servers may keep no record before the first change.
  const none = { isSuccess: true, item: null };
  await control.reply({ method: 'GET', path: '/api/setting/alarm', body: none, times: 1 });
  const chats = (nth: number) => toggle(page, '채팅 알림', nth);
  const openChats = async (entry: string) => {
    await page.getByRole('tab', { name: '채팅' }).click();
    await press(page, '더보기');
    await expect(page.getByRole('menuitem', { name: entry })).toBeVisible();
  };
  await openChats('채팅 알림끄기');
  await page.getByRole('menuitem', { name: '채팅 알림끄기' }).click();
  await expectToast(page, '새 메시지 알림을 받지 않습니다.');
  await openChats('채팅 알림켜기');
  await page.getByRole('menuitem', { name: '채팅 알림켜기' }).click();
  await expectToast(page, '새 메시지 알림을 받습니다.');
  await page.getByRole('tab', { name: '전체 메뉴' }).click();
  await press(page, '설정');
  await press(page, '알림 설정');
  // Each tap waits for its answer before the next is made, so both changes are settled when the
  // test leaves the page.
  for (const nth of [0, 1]) {
    await untilAnswered(page, /setting\/alarm.*isOff/, () => chats(nth).click());
  }
  await expect(chats(1)).toHaveAttribute('aria-checked', 'false');
  await page.goBack();
  await page.goBack();

  // One entry in the chat tab stands for both switches: with the two off it offers to turn them
  // on, and one press does so for both.
  await openChats('채팅 알림켜기');
  await page.getByRole('menuitem', { name: '채팅 알림켜기' }).click();
  await expectToast(page, '새 메시지 알림을 받습니다.');
  await page.getByRole('tab', { name: '전체 메뉴' }).click();
  await press(page, '설정');
  await press(page, '알림 설정');
  for (const nth of [0, 1]) await expect(chats(nth)).toHaveAttribute('aria-checked', 'true');
});

test('who wants no more marketing reads the day on which that was noted', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.student);
  await page.goto('/NotificationSettingsPage');
  const marketing = toggle(page, '마케팅 정보 알림');
  const notice = page.getByRole('dialog');
  const refuse = { method: 'POST', path: '/api/setting/alarm', body: { isSuccess: false } };
  await control.reply({ ...refuse, times: 1 });
  await marketing.click();
  await expectToast(page, '잠시 후 다시 시도 부탁드립니다.');
  // A refused change brings no dialog, and the line with the day of consent stays.
  await expect(notice).toHaveCount(0);
  await expect(page.getByText(/수신 동의 \d{4}-\d\d-\d\d$/)).toBeVisible();

  await marketing.click();
  await expect(notice).toContainText('마케팅 정보 수신을 거부했어요');
  await expect(notice).toContainText('전송자 : 고래밥');
  await press(page, '확인');
  // The Swedish locale writes year, month and day with hyphens, as the page does. The browser is
  // asked, so that its time zone decides which day it is.
  const today = await page.evaluate(() => new Date().toLocaleDateString('sv'));
  await expect(page.getByText(`수신 거부 ${today}`)).toBeVisible();
});

test('an introduction leaves the web site, and with it the way to share it', async ({
  page,
  control,
}) => {
  await signIn(page, control, people.tutor);
  await page.goto('/MyLessonTutorDetailPage');
  const share = page.getByRole('button', { name: '공유' });
  await expect(share).toBeVisible();
  await page.goto('/SettingPage');
  await toggle(page, '웹사이트 소개서 공개').click();
  await expectToast(page, '벨모과외 웹사이트에서 선생님 소개서를 공개하지 않습니다.');
  await page.goto('/MyLessonTutorDetailPage');
  // Waiting for this text shows that the page has come; before that, a missing share button would
  // prove nothing.
  await expect(page.getByText('소개서 설정')).toBeVisible();
  await expect(share).toHaveCount(0);
});
