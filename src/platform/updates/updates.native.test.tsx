/*
 * Checks the picture address that `restart` hands to `reloadAsync`, with the Expo modules mocked
 * and `Image.resolveAssetSource` giving a chosen `uri`.
 */
import { copyAsync } from 'expo-file-system/legacy';
import { reloadAsync } from 'expo-updates';
import { Image } from 'react-native';

import { updates } from '.';

jest.mock('expo-updates', () => ({ reloadAsync: jest.fn(async () => {}) }));
jest.mock('expo-file-system/legacy', () => ({
  cacheDirectory: 'file:///cache/',
  copyAsync: jest.fn(async () => {}),
}));

// An address with a colon passes unchanged, while the bare name `app_splash` is first copied into
// the cache directory and gets `.png` added.
test.each([
  ['file:///bundle/splash.png', 'file:///bundle/splash.png'],
  ['app_splash', 'file:///cache/app_splash.png'],
])(
  'between two scripts the picture at %s is shown from a place that can be read',
  async (uri, url) => {
    jest.spyOn(Image, 'resolveAssetSource').mockReturnValue({ uri, width: 1, height: 1, scale: 1 });
    await updates.restart();
    expect(reloadAsync).toHaveBeenLastCalledWith({
      reloadScreenOptions: expect.objectContaining({ image: expect.objectContaining({ url }) }),
    });
  },
);

test('the app restarts also without its picture', async () => {
  jest
    .spyOn(Image, 'resolveAssetSource')
    .mockReturnValue({ uri: 'a', width: 1, height: 1, scale: 1 });
  // The bare name `a` leads to a copy, and its single rejection must end as an undefined `url`
  // instead of stopping the restart.
  jest.mocked(copyAsync).mockRejectedValueOnce(new Error('no room'));
  await updates.restart();
  expect(reloadAsync).toHaveBeenCalled();
});
