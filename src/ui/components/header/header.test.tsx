/*
 * Checks what going back does, by opening routes on a test stack, pressing the arrow or the back
 * key and comparing the routes that are left. A single mock plays the page's `onGoBack`, and each
 * test sets its answer.
 */
import { useLayoutEffect } from 'react';

import { navigationRef, useAppNavigation } from '@/platform/navigation';
import { openStack } from '@/testing/stack';

const onGoBack = jest.fn();

function Plain() {
  return null;
}
function Asking() {
  const navigation = useAppNavigation();
  useLayoutEffect(() => navigation.setOptions({ onGoBack }), [navigation]);
  return null;
}

let stack: Awaited<ReturnType<typeof openStack>>;
beforeEach(async () => {
  // After the reset the mock returns undefined, which keeps a page open until a test says
  // otherwise.
  onGoBack.mockReset();
  stack = await openStack({
    Start: { component: Plain },
    Page: { component: Plain },
    Asking: { component: Asking },
    AskingDialog: { component: Asking, header: 'hidden' },
    Sheet: { component: Plain, header: 'none' },
  });
});
afterEach(() => stack.close());

// Three routes are open at first. If both presses counted, `Page` would close too and only `Start`
// would remain.
test('two quick presses on the arrow close one page', async () => {
  await stack.open('Page');
  await stack.open('Asking');
  onGoBack.mockReturnValue(true);
  await stack.press('뒤로가기', 2);
  expect(stack.routes()).toEqual(['Start', 'Page']);
});

test.each([
  [true, ['Start']],
  [false, ['Start', 'Asking']],
  [undefined, ['Start', 'Asking']],
])('a hook that answers %s leaves %j', async (answer, routes) => {
  onGoBack.mockReturnValue(answer);
  await stack.open('Asking');
  await stack.press('뒤로가기');
  expect(stack.routes()).toEqual(routes);
});

// The first key press meets the undefined answer left by the reset, so the dialog stays; the
// second meets true and closes it.
test('a hidden header draws nothing and still passes the back key through the hook', async () => {
  await stack.open('AskingDialog');
  expect(stack.page.querySelector('[role=button]')).toBeNull();
  await stack.pressBackKey();
  expect(stack.routes()).toEqual(['Start', 'AskingDialog']);
  onGoBack.mockReturnValue(true);
  await stack.pressBackKey();
  expect(stack.routes()).toEqual(['Start']);
});

// The page beneath has a hook and the sheet has none, so an uncalled mock shows that the key
// didn't reach that page.
test('on a sheet without a header the back key closes the sheet, not the page beneath', async () => {
  await stack.open('Asking');
  await stack.open('Sheet');
  await stack.pressBackKey();
  expect(stack.routes()).toEqual(['Start', 'Asking']);
  expect(onGoBack).not.toHaveBeenCalled();
});

// `preventDefault` marks the key as taken. The listener is removed before the check so that it
// can't affect later tests.
test('a key that something above the pages has taken closes none of them', async () => {
  await stack.open('Page');
  const take = (event: Event) => event.preventDefault();
  document.addEventListener('keydown', take);
  await stack.pressBackKey();
  document.removeEventListener('keydown', take);
  expect(stack.routes()).toEqual(['Start', 'Page']);
});

// The plain page must lack the option altogether, whereas the one with a hook must have it set to
// false.
test('a page that decides about its closing can not be swiped away', async () => {
  await stack.open('Page');
  expect(navigationRef.getCurrentOptions()).not.toHaveProperty('gestureEnabled');
  await stack.open('Asking');
  expect(navigationRef.getCurrentOptions()).toHaveProperty('gestureEnabled', false);
});
