import { applicationId, nativeBuildVersion } from 'expo-application';
import { Platform } from 'react-native';

import type { Device } from './types';

export const device = {
  systemName: Platform.OS === 'ios' ? 'ios' : 'android',
  bundleId: applicationId ?? '',
  buildNumber: Number(nativeBuildVersion),
} satisfies Device;
