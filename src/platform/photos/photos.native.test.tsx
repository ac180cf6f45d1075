import { deleteAsync } from 'expo-file-system/legacy';
import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';

import { photos } from '.';

jest.mock('expo-file-system/legacy', () => ({
  cacheDirectory: 'file:///cache/',
  deleteAsync: jest.fn(async () => {}),
}));
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('expo-image-manipulator', () => ({ ImageManipulator: { manipulate: jest.fn() } }));

test('a photo that was read leaves no copy on the phone', async () => {
  jest.mocked(launchImageLibraryAsync).mockImplementation(async () => {
    expect(deleteAsync).not.toHaveBeenCalled();
    return { canceled: false, assets: [{ uri: 'a', width: 1, height: 1, base64: 'AA==' }] };
  });
  expect(await photos.choosePhoto()).toMatchObject({ fileData: 'AA==' });
  expect(deleteAsync).toHaveBeenCalledWith('file:///cache/ImagePicker', { idempotent: true });
});

test.each([
  [
    'Android makes a huge picture of a text smaller',
    1080,
    1081,
    { isForText: true },
    Platform.OS === 'android',
  ],
  ['a picture of a text that fits stays as it is', 1920, 1080, { isForText: true }, false],
  ['a huge picture of its own stays as it is', 4000, 3000, undefined, false],
])('%s', async (_name, width, height, options, isScaled) => {
  jest
    .mocked(launchImageLibraryAsync)
    .mockResolvedValue({ canceled: false, assets: [{ uri: 'a', width, height, base64: 'full' }] });
  const saveAsync = async () => ({ uri: 'b', width: 1, height: 1, base64: 'small' });
  const context = { renderAsync: async () => ({ saveAsync }) };
  jest.mocked(ImageManipulator.manipulate).mockReturnValue(context as never);
  const photo = await photos.choosePhoto(options);
  expect(photo?.fileData).toBe(isScaled ? 'small' : 'full');
});

test('a picture of a text that cannot be made smaller is not lost', async () => {
  const huge = { uri: 'a', width: 4000, height: 3000, base64: 'full' };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [huge] });
  const renderAsync = () => Promise.reject(new Error('out of memory'));
  jest.mocked(ImageManipulator.manipulate).mockReturnValue({ renderAsync } as never);
  expect(await photos.choosePhoto({ isForText: true })).toMatchObject({ fileData: 'full' });
});
