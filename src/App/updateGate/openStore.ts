import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { settings } from '@/settings';

/** Opens the app's page in the store, or on the web where the phone has no store app. */
export async function openStore() {
  const { stores } = settings;
  const isIos = device.systemName === 'ios';
  const address = isIos ? stores.ios : stores.android + device.bundleId;
  if (await links.canOpenUrl(address)) return void links.openUrl(address);
  if (!isIos) void links.openUrl(stores.androidWeb + device.bundleId);
  console.log(`Don't know how to open URI: ${address}`);
}
