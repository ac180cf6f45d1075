/*
 * Gives a browser fixed values in the same shape as on phones.
 */
import type { Device } from './types';

export const device: Device = {
  systemName: 'android',
  bundleId: 'browser',
  buildNumber: 1,
};
