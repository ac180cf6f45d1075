/*
 * Draws a photo over a placeholder and sends the img its load or error event by hand, then checks
 * the address, the background and the callbacks.
 */
import { act } from 'react';

import { draw, page } from '@/testing/page';

import { Picture } from '.';

const photo = 'https://files.test/photo.jpg';
const avatar = 'https://files.test/avatar.png';

// A load keeps the photo's address and clears the background. An error swaps in a data address,
// through which the placeholder still shows.
test.each([
  ['load', { src: photo, showsAvatar: false }],
  ['error', { src: 'data:', showsAvatar: true }],
])('after the %s event of a photo', async (event, expected) => {
  const [onLoad, onError] = [jest.fn(), jest.fn()];
  await draw(<Picture source={photo} placeholder={avatar} onLoad={onLoad} onError={onError} />);
  const image = page.querySelector('img')!;
  expect(image.style.backgroundImage).toContain(avatar);
  await act(async () => image.dispatchEvent(new Event(event)));
  expect(image.src.startsWith(expected.src)).toBe(true);
  expect(image.style.backgroundImage.includes(avatar)).toBe(expected.showsAvatar);
  expect([onLoad, onError].map((call) => call.mock.calls.length)).toEqual(
    event === 'load' ? [1, 0] : [0, 1],
  );
});
