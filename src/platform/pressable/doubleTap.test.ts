/*
 * Sends clicks to a button while a mocked navigation names the screen, and counts those that get
 * through. Importing doubleTap is enough to put its listeners on the window.
 */
import { navigationRef } from '@/platform/navigation';

import './doubleTap';

// The numbers are the clicks' detail, which counts taps in quick succession. With [1, 2, 3] the
// first opens the new screen, the second is stopped but makes that screen the tapped one, and so
// the third counts.
test.each([
  ['two taps on one screen both count', [1, 2], 'form', 2],
  ['the second tap of a double tap is kept from the screen that opened', [1, 2], 'detail', 1],
  ['a tap of its own counts on the screen that opened', [1, 1], 'detail', 2],
  ['who goes on tapping means the screen that opened', [1, 2, 3], 'detail', 2],
])('%s', (_, taps, nextScreen, count) => {
  let key = 'form';
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockImplementation(() => ({ key, name: key }));
  const onClick = jest.fn(() => {
    key = nextScreen;
  });
  // It has to be in the document, or its clicks would not pass the window's listener first.
  const button = document.body.appendChild(document.createElement('button'));
  button.addEventListener('click', onClick);
  for (const detail of taps) {
    button.dispatchEvent(new MouseEvent('click', { detail, bubbles: true, cancelable: true }));
  }
  expect(onClick).toHaveBeenCalledTimes(count);
  button.remove();
});
