/*
 * Checks NotLoaded after the general failure toast: a refusal shows alone and the toast goes,
 * while without one the retry view and the toast both stay.
 */
import { act } from 'react';

import { toast, ToastOverlay } from '@/platform/toast';
import { draw, page } from '@/testing/page';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';

import { NotLoaded } from './NotLoaded';

test.each([
  ['수업을 찾을 수 없어요.', '수업을 찾을 수 없어요.'],
  [
    undefined,
    `목록을 불러오지 못했어요인터넷 연결을 확인하고\n다시 시도해 주세요.다시 시도${API_CALL_NOT_SUCCESS_MESSAGE}`,
  ],
])('with the reason %j a page says %j', async (refusal, text) => {
  const missing = { hasFailed: true, refusal, reload: jest.fn() };
  const draws = (isLoaded: boolean) =>
    draw(
      <>
        {isLoaded && <NotLoaded {...missing} />}
        <ToastOverlay />
      </>,
    );
  await draws(false);
  // Shown before NotLoaded mounts, since its layout effect can only take back a toast that is
  // already there.
  await act(async () => void toast.show({ text: API_CALL_NOT_SUCCESS_MESSAGE }));
  await draws(true);
  expect(page.textContent).toBe(text);
});
