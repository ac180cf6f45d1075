/*
 * Runs the version check against a faked Platform, including cases that ask for the platform that
 * isn't running.
 */
import { Platform } from 'react-native';

import { isSystemAtLeast } from './systemVersion';

test.each([
  ['ios', '16.4', 'ios', 16, true],
  ['ios', '15.9', 'ios', 16, false],
  ['android', 32, 'android', 33, false],
  ['android', 33, 'android', 33, true],
  ['android', 33, 'ios', 16, false],
] as const)('%s %s is at least %s %i: %s', (os, current, platform, version, expected) => {
  jest.replaceProperty(Platform, 'OS', os as never);
  // restoreAllMocks takes back only the replaced OS; this property stays until the next case
  // defines it anew.
  Object.defineProperty(Platform, 'Version', { value: current, configurable: true });
  expect(isSystemAtLeast(platform, version)).toBe(expected);
  jest.restoreAllMocks();
});
