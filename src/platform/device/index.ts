import type { Device } from './types';

export const device = {
  systemName: 'android',
  bundleId: 'browser',
  buildNumber: 1,
} satisfies Device;
