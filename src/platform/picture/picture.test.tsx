import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { Picture } from '.';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const photo = 'https://files.test/photo.jpg';
const avatar = 'https://files.test/avatar.png';

test.each([
  ['load', { src: photo, showsAvatar: false }],
  ['error', { src: 'data:', showsAvatar: true }],
])('after the %s event of a photo', async (event, expected) => {
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  const [onLoad, onError] = [jest.fn(), jest.fn()];
  await act(async () =>
    root.render(<Picture source={photo} placeholder={avatar} onLoad={onLoad} onError={onError} />),
  );
  const image = page.querySelector('img')!;
  expect(image.style.backgroundImage).toContain(avatar);
  await act(async () => image.dispatchEvent(new Event(event)));
  expect(image.src.startsWith(expected.src)).toBe(true);
  expect(image.style.backgroundImage.includes(avatar)).toBe(expected.showsAvatar);
  expect([onLoad, onError].map((call) => call.mock.calls.length)).toEqual(
    event === 'load' ? [1, 0] : [0, 1],
  );
  await act(async () => root.unmount());
  page.remove();
});
