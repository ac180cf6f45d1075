/*
 * Checks that scroll events on the way to a picture don't upset the count when an arrow is pressed
 * again.
 */
import { act } from 'react';

import { draw, page } from '@/testing/page';

import { ImageStrip } from './ImageStrip';

const press = (name: string) =>
  act(async () => page.querySelector<HTMLElement>(`[aria-label="${name}"]`)?.click());

test('quick presses turn a picture each, whatever the strip passes on its way', async () => {
  // The mock moves nothing, so scroll positions come from the events sent below.
  Element.prototype.scrollTo = jest.fn();
  await draw(<ImageStrip images={[{ id: 1 }, { id: 2 }, { id: 3 }]} />);
  await press('다음 사진');
  await act(async () => {
    for (const element of page.querySelectorAll('*')) {
      element.scrollLeft = 2;
      element.dispatchEvent(new Event('scroll'));
    }
  });
  await press('다음 사진');
  expect(page.textContent).toBe('3 / 3');
});
