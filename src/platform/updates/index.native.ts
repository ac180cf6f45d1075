import { cacheDirectory, copyAsync } from 'expo-file-system/legacy';
import * as ExpoUpdates from 'expo-updates';
import { Image } from 'react-native';

import { away } from '../away';
import type { Updates } from './types';

export type { DownloadProgress } from './types';

const launchPicture: number = require('@/assets/images/app/splash.png');
/** As wide as at the launch. */
const PICTURE_SIZE = 160;

/** Android knows the pictures of a build by a bare name, which a page between two scripts can't show. */
async function addressOf(picture: number) {
  const uri = Image.resolveAssetSource(picture)?.uri;
  if (!uri || uri.includes(':')) return uri;
  const file = `${cacheDirectory}${uri}.png`;
  await copyAsync({ from: uri, to: file });
  return file;
}

export const updates = {
  // A phone holds all files of the app that it runs.
  isReplaced: async () => false,
  async check() {
    if (!ExpoUpdates.isEnabled) return undefined;
    const found = await ExpoUpdates.checkForUpdateAsync();
    if (!found.isAvailable && !found.isRollBackToEmbedded) return undefined;
    return {
      async download(onProgress) {
        const subscription = ExpoUpdates.addUpdatesStateChangeListener(({ context }) => {
          if (context.isDownloading)
            onProgress({ totalBytes: 100, receivedBytes: context.downloadProgress * 100 });
        });
        try {
          // The native side checks the signature of the manifest and the hash of each file, and
          // keeps the package for the next start only when all of them hold.
          const fetched = await ExpoUpdates.fetchUpdateAsync();
          if (!fetched.isNew && !fetched.isRollBackToEmbedded)
            throw new Error('The update was not accepted.');
        } finally {
          subscription.remove();
        }
        return { install: async () => {} };
      },
    };
  },
  async restart() {
    const image = {
      url: await addressOf(launchPicture).catch(() => undefined),
      width: PICTURE_SIZE,
      height: PICTURE_SIZE,
    };
    const reloadScreenOptions = { backgroundColor: '#FFFFFF', image, fade: true };
    await away.over(() => ExpoUpdates.reloadAsync({ reloadScreenOptions }));
  },
} satisfies Updates;
