/*
 * Checks how text written on a page outlives its route. A page notes its value under its route
 * key, `lastWritten` reads that note, and a later page gets it back through the `written` param.
 * The hooks run inside a bare route context, without a navigator, so key and params are whatever
 * each test hands over. Notes live in module state that the tests share, which is why they use
 * different keys.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { navigationRef } from './navigation';
import { forgetWritten, lastWritten, useWasInFront, useWritten } from './useWritten';

const onPage = (key: string, params?: object) => ({
  wrapper: ({ children }: PropsWithChildren) => (
    <NavigationRouteContext value={{ key, name: 'CommunityGalleryWrite', params }}>
      {children}
    </NavigationRouteContext>
  ),
});
const open = (key: string, params?: object) =>
  renderHook(() => useWritten('text', () => ''), onPage(key, params));

test('a page that opens again after the camera begins with what was written on it', async () => {
  const { result, unmount } = await open('a');
  expect(result.current).toMatchObject(['', expect.anything(), false, '']);
  await act(() => result.current[1]('수학 학원'));
  // Read before unmounting, which deletes the note under this key.
  const written = lastWritten({ key: 'a' });
  await unmount();
  expect(lastWritten({ key: 'a' })).toBeUndefined();

  // Under another key nothing is noted, so the text can only come from the params.
  const again = await open('b', { written });
  expect(again.result.current).toMatchObject(['수학 학원', expect.anything(), true, '']);
});

test('what was written comes back with what stood there before, whatever the record says by now', async () => {
  const openForm = (key: string, title: string, params?: object) =>
    renderHook(() => useWritten('post', () => ({ title })), onPage(key, params));
  const { result } = await openForm('post', '급식');
  await act(() => result.current[1]({ title: '오늘의 급식' }));
  // The record now begins with another title, but the note also holds the object from before the
  // writing, and that comes back as the fourth value.
  const again = await openForm('post again', '다른 기기의 급식', {
    written: lastWritten({ key: 'post' }),
  });
  expect(again.result.current).toMatchObject([
    { title: '오늘의 급식' },
    expect.anything(),
    true,
    { title: '급식' },
  ]);
});

test('the photo for which the phone ended the app belongs to the page that asked for it', async () => {
  // `pageInFront` asks these two, so `report` counts as the page in front though no navigator is
  // there.
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'report', name: 'Report' });
  await open('post');
  await open('report');
  const wasInFront = async (key: string) => {
    const params = { written: lastWritten({ key }) };
    return (await renderHook(useWasInFront, onPage(`${key} again`, params))).result.current;
  };
  expect(await wasInFront('post')).toBe(false);
  expect(await wasInFront('report')).toBe(true);
});

test('what was written comes back once, also where its page took long to open', async () => {
  const params = { written: { text: '수학 학원' } };
  // The phone or the browser may start again before the page is drawn.
  expect(lastWritten({ key: 'c', params })).toEqual({ text: '수학 학원' });
  // Opening takes the text out of the `params` object itself; from here on only the note under `c`
  // holds what is written.
  const { result, unmount } = await open('c', params);
  await act(() => result.current[1](''));
  expect(lastWritten({ key: 'c', params })).toEqual({ text: '' });
  await unmount();
  // The same `params` object is handed over again, but its text was taken by `c`, so `d` begins
  // empty.
  expect((await open('d', params)).result.current[0]).toBe('');

  const another = { written: { text: '영어 학원' } };
  // Nothing resets this flag, so a test that expects text back from params must run before this
  // line.
  forgetWritten();
  expect((await open('e', another)).result.current[0]).toBe('');
});
