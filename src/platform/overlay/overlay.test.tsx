/*
 * Shows an overlay in a stack of pages and looks for its text after each move: it outlasts new
 * params for its own page and goes with the step to another.
 */
import { Text } from 'react-native';

import { openStack } from '@/testing/stack';

import { Overlay, overlay } from '.';

const Start = () => <Overlay />;
const Chat = () => null;

test('a menu goes when something else, such as a notice, opens another page', async () => {
  const stack = await openStack({ Start: { component: Start }, Chat: { component: Chat } });
  await stack.run(() => overlay.show(<Text>차단하기</Text>));
  expect(stack.page.textContent).toContain('차단하기');
  // The page stays the same and only its params change, which must not close the menu.
  await stack.open('Start', { isChanged: true });
  expect(stack.page.textContent).toContain('차단하기');
  await stack.open('Chat');
  expect(stack.page.textContent).not.toContain('차단하기');
  await stack.close();
});
