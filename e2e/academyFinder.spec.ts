/*
 * Walks a student through finding an academy by region and booking a visit there. What the page
 * shows is held against the server's own log of reservations, so a booking made twice is noticed
 * even if the page looks right. Prepared replies, a blocked picture and a booking sent past the
 * page bring about the failures.
 */
import type { Page } from '@playwright/test';

import { button, heading, press, tick } from './controls';
import { asMember, type Control, expect, expectToast, people, test } from './fixtures';

const booking = { role: 'lesson', method: 'POST', path: '/api/lesson/academy/:id' };
/**
 * Reservations by anybody count, so the tests rely on a log that holds none at their start.
 */
const booked = async (control: Control) =>
  (await control.state('logs')).filter(({ kind }) => kind === 'reservation');

async function openFinder(page: Page, control: Control) {
  await asMember(page, control, people.student);
  await page.goto('/SearchAcademyPage');
}

test('a student finds an academy of another region and books one visit although the answer got lost', async ({
  page,
  control,
  errors,
}) => {
  await openFinder(page, control);
  await expect(page.getByText('답보다 생각을 먼저 묻는 학원')).toBeVisible();
  await press(page, '서울특별시 강남구');
  await tick(page, '노원구');
  await press(page, '선택 완료');
  await expect(button(page, '서울특별시 노원구')).toBeVisible();
  await expect(page.getByText('이 지역에는 아직 제휴 학원이 없어요')).toBeVisible();
  await expect(button(page, '학원 추천하기')).toHaveCount(0);

  // The chosen region outlives a reload: the button still reads 노원구 and not the 강남구 of the first
  // visit.
  await page.reload();
  await press(page, '서울특별시 노원구');
  await page.getByRole('tab', { name: '경기' }).click();
  await tick(page, '성남시 분당구');
  await press(page, '선택 완료');
  await page.getByText('게임을 하던 손으로 게임을 만들어요').click();
  await expect(heading(page, '게임을 하던 손으로 게임을 만들어요')).toBeVisible();
  await press(page, '상담 예약하기');
  // The server books but answers 504 after 300 ms, so the second click of the double click comes
  // while the first request is still open. One reservation must result from both.
  await control.reply({ ...booking, status: 504, done: true, delayMs: 300 });
  await button(page, '예약하기').dblclick();
  await expectToast(page, '상담이 예약되었어요!');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await booked(control)).toHaveLength(1);

  await page.reload();
  await press(page, '상담 예약 완료');
  await expect(page.getByText('상담이 예약되었어요!')).toBeVisible();
  expect(await booked(control)).toHaveLength(1);
  expect(errors).toEqual([]);
});

test('a refused booking says why, and a picture that is gone holds nothing up', async ({
  page,
  control,
}) => {
  // Set before the first page opens, so that no request for the picture gets past it.
  await page.route('**/academy-timetable.png', (route) => route.abort());
  await openFinder(page, control);
  await page.getByText('답보다 생각을 먼저 묻는 학원').click();
  await expect(page.locator('img[src*="academy-shelf"]')).toBeVisible();
  await expect(page.locator('img[src*="academy-timetable"]')).toHaveCount(0);
  await press(page, '상담 예약하기');
  const systemMessage = '제휴가 끝난 학원이에요.';
  await control.reply({ ...booking, body: { isSuccess: false, systemMessage } });
  await press(page, '예약하기');
  await expectToast(page, systemMessage);
  await expect(button(page, '예약하기')).toBeVisible();
});

test('a visit that was booked on another phone meanwhile is not booked again', async ({
  page,
  control,
}) => {
  await openFinder(page, control);
  await page.getByText('답보다 생각을 먼저 묻는 학원').click();
  await press(page, '상담 예약하기');
  await page.request.post('/servers/lesson/api/lesson/academy/1?userId=201');
  // The booking exists before the press, so a count that is still one afterwards shows that the
  // press added none.
  expect(await booked(control)).toHaveLength(1);
  await press(page, '예약하기');
  await expect(button(page, '상담 예약 완료')).toBeVisible();
  expect(await booked(control)).toHaveLength(1);
});
