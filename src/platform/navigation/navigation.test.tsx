/*
 * Checks which routes the stack holds after pages close, are replaced or open again, above all
 * beneath a sheet. Each screen draws nothing and only leaves its navigation in `pages`. The tests
 * open routes by name, call those navigations within `stack.run`, and compare the names that
 * remain.
 */
import { openStack } from '@/testing/stack';

import { type AppNavigation, navigationRef, rootNavigation, useAppNavigation } from '.';

/**
 * Kept by name, so a route that opens anew overwrites the entry of the one before.
 */
const pages: Record<string, AppNavigation> = {};
const names = ['MainPage', 'NoticePage', 'MyProfilePage', 'SettingPage', 'A_Modal', 'B_Modal'];
const screens = names.map((name) => {
  function Screen() {
    pages[name] = useAppNavigation();
    return null;
  }
  return [name, { component: Screen }];
});

let stack: Awaited<ReturnType<typeof openStack>>;
beforeEach(async () => {
  stack = await openStack(Object.fromEntries(screens));
});
afterEach(() => stack.close());

const open = async (...opened: string[]) => {
  for (const name of opened) await stack.open(name);
};
const close = (...closed: string[]) =>
  stack.run(() => closed.forEach((name) => pages[name].goBack()));

test('beneath an open sheet nothing changes until that is gone', async () => {
  await open('NoticePage', 'MyProfilePage', 'A_Modal', 'B_Modal');
  const opened = stack.routes();
  await stack.run(() => pages.MyProfilePage.replace('SettingPage'));
  // `MyProfilePage` already waits to be replaced, so its `goBack` is ignored: the first change
  // noted for a page wins, and `SettingPage` still comes.
  await close('NoticePage', 'MyProfilePage', 'A_Modal');
  expect(stack.routes()).toEqual(opened);
  await close('B_Modal');
  expect(stack.routes()).toEqual(['MainPage', 'SettingPage']);
});

test('a question goes with its page, in the same step', async () => {
  await open('MyProfilePage');
  // The `page` param marks the sheet as a question about that page, so it doesn't count as
  // covering it.
  await stack.open('A_Modal', { page: pages.MyProfilePage.key });
  const steps: string[][] = [];
  const stop = navigationRef.addListener('state', () => void steps.push(stack.routes()));
  await close('MyProfilePage');
  stop();
  // Two routes are closed, yet listeners hear of one state.
  expect(steps).toEqual([['MainPage']]);
});

test('what opens as a page closes takes its place at once', async () => {
  await open('MyProfilePage');
  await stack.run(() => {
    pages.MyProfilePage.push('A_Modal' as 'NoticePage');
    // The sheet pushed just before isn't drawn yet, so the page needn't wait for it.
    pages.MyProfilePage.goBack();
  });
  expect(stack.routes()).toEqual(['MainPage', 'A_Modal']);
});

test('a page that waits to close opens anew for whoever is led there', async () => {
  await open('MyProfilePage', 'A_Modal');
  const { key } = pages.MyProfilePage;
  await close('MyProfilePage');
  // `navigate` first closes the sheet and the waiting page, hence the new key below.
  await stack.run(() => rootNavigation.navigate('MyProfilePage'));
  expect(stack.routes()).toEqual(['MainPage', 'MyProfilePage']);
  expect(pages.MyProfilePage.key).not.toBe(key);
});
