import { NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { lastWritten, useWritten } from './useWritten';

const open = (key: string, params?: object) =>
  renderHook(() => useWritten('text', () => ''), {
    wrapper: ({ children }: PropsWithChildren) => (
      <NavigationRouteContext value={{ key, name: 'CommunityGalleryWrite', params }}>
        {children}
      </NavigationRouteContext>
    ),
  });

test('a page that opens again after the camera begins with what was written on it', async () => {
  const { result, unmount } = await open('a');
  expect(result.current).toMatchObject(['', expect.anything(), false]);
  await act(() => result.current[1]('수학 학원'));
  const written = lastWritten({ key: 'a' });
  await unmount();
  expect(lastWritten({ key: 'a' })).toBeUndefined();

  const again = await open('b', { written });
  expect(again.result.current).toMatchObject(['수학 학원', expect.anything(), true]);
});
