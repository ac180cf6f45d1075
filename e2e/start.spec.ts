/*
 * Checks in a browser which screen the app starts with when the member lookup is refused, fails or
 * answers for somebody else, and where the question after a login leads. The tests prepare an
 * answer of the servers through control and then load the page that should meet it, so the order
 * of these two steps matters. The errors fixture, where it is used, must still be empty at the
 * end.
 */
import type { Page } from '@playwright/test';

import { button } from './controls';
import { enterCode, expect, expectToast, people, signIn, test } from './fixtures';

const home = (page: Page) => page.getByRole('tab', { name: '홈' });
const login = (page: Page) => page.getByRole('heading', { name: '휴대폰 번호를 인증해주세요' });
const init = { role: 'user', method: 'GET', path: '/api/user/init' };

test('who is no member any more starts at the login', async ({ page, control, errors }) => {
  await signIn(page, control, people.student);
  // The servers forget everybody who is not of the town.
  await control.reset('empty');
  await page.reload();
  // A single refusal signs nobody out.
  await expect(page.getByText('회원 정보를 불러오지 못했어요')).toBeVisible();
  // No press leads here: the app goes from the message to the login by itself, and the longer wait
  // leaves it time for that.
  await expect(login(page)).toBeVisible({ timeout: 15_000 });
  // The servers know the student again from here on. That the login still shows after the reload
  // proves that the browser has forgotten the member.
  await control.reset('default');
  await page.reload();
  await expect(login(page)).toBeVisible();
  expect(errors).toEqual([]);
});

test('a start waits for a server that comes back', async ({ page, control, errors }) => {
  await signIn(page, control, people.student);
  await control.reply({ ...init, status: 503, body: {}, times: 1 });
  await page.goto('/MyLessonRequestListPage');
  await expect(page.getByText('회원 정보를 불러오지 못했어요')).toBeVisible();
  await expect(page.getByText('서비스를 점검 중이거나')).toBeVisible();
  // It asks again by itself, and then goes on where the link led.
  await expect(page.getByText('새 과외 모집공고 등록')).toBeVisible({ timeout: 10_000 });

  // Markup instead of JSON counts as a failed start too. The load uses up this one reply, so the
  // press meets the ordinary answer.
  await control.reply({ ...init, body: '<html>', times: 1 });
  await page.goto('/');
  await button(page, '다시 시도').click();
  await expect(home(page)).toBeVisible();

  // Status 0 brings the message about the connection. Nine replies leave enough for requests that
  // the app repeats by itself.
  await control.reply({ ...init, status: 0, times: 9 });
  await page.goto('/');
  await expect(page.getByText('인터넷 연결을 확인해 주세요.')).toBeVisible();
  await button(page, '로그아웃').click();
  await expect(login(page)).toBeVisible();
  expect(errors).toEqual([]);
});

test('what the tabs of a browser show is of one member', async ({ page, control }) => {
  await signIn(page, control, people.student);
  // A page of the same context shares its storage, which is how a logout or login here reaches the
  // first tab.
  const other = await page.context().newPage();
  await control.reply({ ...init, body: { isSuccess: false }, times: 1 });
  await other.goto('/');
  await button(other, '로그아웃').click();
  await expect(login(other)).toBeVisible();
  await expect(login(page)).toBeVisible();

  await enterCode(page, control, people.tutor);
  await page.getByRole('tab', { name: '전체 메뉴' }).click();
  await expect(button(page, '민지쌤')).toBeVisible();
  await enterCode(other, control, people.cardTutor);
  // The first tab is not reloaded, so the earlier member's name has to go by itself.
  await expect(button(page, '민지쌤')).toBeHidden();
  await page.getByRole('tab', { name: '전체 메뉴' }).click();
  await expect(button(page, '시우쌤')).toBeVisible();
});

test('one answer that cannot be drawn leaves the tabs', async ({ page, control }) => {
  await signIn(page, control, people.student);
  const broken = { isSuccess: true, lesson: [{ id: 1, messages: 'none' }] };
  await control.reply({ role: 'chat', path: '/api/chat/room/messageCount', body: broken });
  await page.goto('/');
  await page.getByRole('tab', { name: '전체 메뉴' }).click();
  await expect(button(page, '설정')).toBeVisible();
});

test('the way back from the question after a login leads home', async ({ page, control }) => {
  await page.goto('/');
  await enterCode(page, control, people.student);
  await expect(page.getByText('과외를 구하는 중이신가요?')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('과외를 구하는 중이신가요?')).toHaveCount(0);
  await expect(home(page)).toBeVisible();
});

test('the question after a login outlives a reload and a refusal', async ({ page, control }) => {
  await page.goto('/');
  await enterCode(page, control, people.student);
  await expect(page.getByText('과외를 구하는 중이신가요?')).toBeVisible();
  await page.reload();
  const state = { role: 'lesson', method: 'PATCH', path: '/api/lesson/request/state' };
  await control.reply({ ...state, body: { isSuccess: false }, times: 1 });
  // The first press uses up the refusal and the question stays open; the second press gets the
  // ordinary answer.
  await button(page, '확인').click();
  await expectToast(page, /잠시 후 다시 시도 부탁드립니다/);
  await button(page, '확인').click();
  await expectToast(page, '보유하신 공고를 과외급함 상태로 변경했어요.');
  await button(page, '뒤로가기').click();
  await expect(home(page)).toBeVisible();
});
