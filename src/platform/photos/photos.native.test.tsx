import { deleteAsync } from 'expo-file-system/legacy';
import { launchImageLibraryAsync } from 'expo-image-picker';

import { photos } from '.';

jest.mock('expo-file-system/legacy', () => ({
  cacheDirectory: 'file:///cache/',
  deleteAsync: jest.fn(async () => {}),
}));
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));

test('a photo that was read leaves no copy on the phone', async () => {
  jest.mocked(launchImageLibraryAsync).mockImplementation(async () => {
    expect(deleteAsync).not.toHaveBeenCalled();
    return { canceled: false, assets: [{ uri: 'a', width: 1, height: 1, base64: 'AA==' }] };
  });
  expect(await photos.choosePhoto()).toMatchObject({ fileData: 'AA==' });
  expect(deleteAsync).toHaveBeenCalledWith('file:///cache/ImagePicker', { idempotent: true });
});
