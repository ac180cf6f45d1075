/*
 * Takes requestInAppReview through a store that is unavailable, one that asks and one that fails,
 * and checks what onDone hears.
 */
import { renderHook } from '@testing-library/react-native';
import * as StoreReview from 'expo-store-review';

import { useInAppReview } from './useInAppReview';

jest.mock('expo-store-review');
jest.spyOn(console, 'log').mockImplementation(() => {});

test.each([
  ['is not offered', false, undefined, false],
  ['is given', true, undefined, true],
  ['fails', true, new Error('store'), false],
])('screens go on when the store review %s', async (_, isAvailable, error, wasAsked) => {
  jest.mocked(StoreReview.isAvailableAsync).mockResolvedValue(isAvailable);
  jest
    .mocked(StoreReview.requestReview)
    .mockImplementation(() => (error ? Promise.reject(error) : Promise.resolve()));
  const onDone = jest.fn();
  const { result } = await renderHook(() => useInAppReview());
  await result.current.requestInAppReview(onDone);
  // Comparing the whole list of calls also proves that onDone ran once, even after the rejection.
  expect(onDone.mock.calls).toEqual([[wasAsked]]);
});
