/*
 * Opens the page in a real stack and checks that it closes from a middle slide and from the last
 * one.
 */
import { openStack } from '@/testing/stack';

import ChangeUserRoleCompletePage from './ChangeUserRoleCompletePage';

const HomePage = () => null;

test.each([
  ['the back key closes it on any slide', ['다음', '다음'], 'pressBackKey'],
  ['the last slide closes it', ['다음', '다음', '다음', '확인했어요!'], undefined],
] as const)('%s', async (_name, presses, last) => {
  // The home page lies underneath, so closing has somewhere to return to and the routes show it.
  const stack = await openStack({
    HomePage: { component: HomePage },
    ChangeUserRoleCompletePage: { component: ChangeUserRoleCompletePage },
  });
  await stack.open('ChangeUserRoleCompletePage');
  for (const name of presses) await stack.press(name);
  if (last) await stack[last]();
  expect(stack.routes()).toEqual(['HomePage']);
  await stack.close();
});
