/*
 * Checks when `FullScreen` closes, by opening a page that shows it in a test stack and looking for
 * the modal in the document.
 */
import { useState } from 'react';

import { openStack } from '@/testing/stack';

import { FullScreen } from './FullScreen';

const Start = () => null;
/**
 * Opens with the picture showing. Dropping `FullScreen` in `onClose` is what removes the modal, so
 * the tests see whether `onClose` was called.
 */
function Album() {
  const [isOpen, setOpen] = useState(true);
  return isOpen && <FullScreen onClose={() => setOpen(false)}>{null}</FullScreen>;
}

// The first press must be used up by the modal and leave both routes in place; only the second may
// take `Album` off the stack.
test('the back key closes the picture first, then the page beneath', async () => {
  const stack = await openStack({ Start: { component: Start }, Album: { component: Album } });
  await stack.open('Album');
  expect(document.querySelector('[aria-modal=true]')).not.toBeNull();

  await stack.pressBackKey();
  expect(document.querySelector('[aria-modal=true]')).toBeNull();
  expect(stack.routes()).toEqual(['Start', 'Album']);

  await stack.pressBackKey();
  expect(stack.routes()).toEqual(['Start']);
  await stack.close();
});

test('the picture closes when something else, such as a notice, opens another page', async () => {
  const pages = { Start: { component: Start }, Album: { component: Album } };
  const stack = await openStack({ ...pages, Chat: { component: Start } });
  await stack.open('Album');
  expect(document.querySelector('[aria-modal=true]')).not.toBeNull();
  // Nobody closes the picture here: the change of page alone has to call `onClose`.
  await stack.open('Chat');
  expect(document.querySelector('[aria-modal=true]')).toBeNull();
  await stack.close();
});
