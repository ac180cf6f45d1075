/*
 * Reads the phone app's own bundle data once, when the module loads; a missing id becomes an empty
 * string.
 */
import { applicationId, nativeBuildVersion } from 'expo-application';
import { Platform } from 'react-native';

import type { Device } from './types';

export const device: Device = {
  systemName: Platform.OS === 'ios' ? 'ios' : 'android',
  bundleId: applicationId ?? '',
  buildNumber: Number(nativeBuildVersion),
};
