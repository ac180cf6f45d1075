/*
 * Runs the photo functions with the phone's files, picker and image scaling mocked. Each test
 * decides what the picker or the scaler hands over, and the Base64 text of the result tells which
 * way the photo went: that of the saved copy, or that of the picked original. Deleted folders and
 * save options are read from the calls of the mocks.
 */
import { deleteAsync } from 'expo-file-system/legacy';
import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';

import { photos } from '.';

/**
 * The limits for pictures of a text, and the format for transparent ones, differ between the
 * platforms.
 */
const isAndroid = Platform.OS === 'android';

jest.mock('expo-file-system/legacy', () => ({
  cacheDirectory: 'file:///cache/',
  deleteAsync: jest.fn(async () => {}),
  // One name in the folder is enough for findPhoto, which takes the first.
  readDirectoryAsync: async () => ['taken.jpg'],
}));
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
// The values matter as well as the names, because a format also becomes the end of the MIME type,
// as in image/jpeg.
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: { JPEG: 'jpeg', WEBP: 'webp' },
}));

test('a photo finds no copy of another on the phone, and leaves none', async () => {
  const expectNoCopy = () =>
    expect(deleteAsync).toHaveBeenCalledWith('file:///cache/ImagePicker', { idempotent: true });
  // The folder must be gone before the picker opens. Clearing the calls here means that the check
  // after choosePhoto passes only if the folder is deleted a second time.
  jest.mocked(launchImageLibraryAsync).mockImplementation(async () => {
    expectNoCopy();
    jest.mocked(deleteAsync).mockClear();
    return { canceled: false, assets: [{ uri: 'a', width: 1, height: 1, base64: 'AA==' }] };
  });
  expect(await photos.choosePhoto()).toMatchObject({ fileData: 'AA==' });
  expectNoCopy();
});

/**
 * One character over the limit of 1,000,000, so the bytes alone call for a copy of a picture that
 * is small enough.
 */
const heavy = 'A'.repeat(1_000_001);
// Each row changes a light picture of 1 by 1. The height of 1081 is over the limit only where
// Android allows 1080 for a text. The capture is 20 times as high as wide, far beyond 3.5, and its
// 400 × 8000 = 3,200,000 points are fewer than 1920 × 1920 = 3,686,400, so it keeps its size.
test.each([
  ['a huge one', { width: 4000, height: 3000 }, undefined, true],
  ['a small one', { width: 1920, height: 1920 }, undefined, false],
  ['a high one of a text', { width: 1080, height: 1081 }, { isForText: true }, isAndroid],
  ['a small one of a text', { width: 1920, height: 1080 }, { isForText: true }, false],
  ['a small one of many bytes', { base64: heavy }, undefined, true],
  ['a moving one of many bytes', { base64: heavy, mimeType: 'image/gif' }, undefined, false],
  ['a kind that few browsers show', { mimeType: 'image/heic' }, undefined, true],
  ['a capture of many screens', { width: 400, height: 8000 }, undefined, false],
])('%s is made smaller, or stays as it is', async (_name, picked, options, isScaled) => {
  const asset = { uri: 'a', width: 1, height: 1, base64: 'full', ...picked };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [asset] });
  const saveAsync = async () => ({ uri: 'b', width: 1, height: 1, base64: 'small' });
  const context = { renderAsync: async () => ({ saveAsync }) };
  // The mock has just the two steps that the scaling calls, hence the cast.
  jest.mocked(ImageManipulator.manipulate).mockReturnValue(context as never);
  const photo = await photos.choosePhoto(options);
  expect(photo?.fileData).toBe(isScaled ? 'small' : asset.base64);
  // No scaled row is a PNG or WebP, so each copy is a JPEG on both platforms.
  if (isScaled) expect(photo?.fileUrl).toBe('data:image/jpeg;base64,small');
});

test('what is transparent stays so when it is made smaller', async () => {
  // The width of 2400 is over the limit, so a copy must be saved and its format can be seen.
  const drawing = { uri: 'a', width: 2400, height: 1800, base64: 'full', mimeType: 'image/png' };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [drawing] });
  const saveAsync = jest.fn(async () => ({ base64: 'small' }));
  const renderAsync = async () => ({ saveAsync });
  jest.mocked(ImageManipulator.manipulate).mockReturnValue({ renderAsync } as never);
  await photos.choosePhoto();
  const format = isAndroid ? 'webp' : 'jpeg';
  expect(saveAsync).toHaveBeenCalledWith(expect.objectContaining({ format }));
});

test('a file that only calls itself a picture is none', async () => {
  // A width of zero marks it as no picture. The answer is null then, unlike the undefined of a
  // user who picks nothing.
  const assets = [{ uri: 'a', width: 0, height: 0, base64: 'full' }];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });
  expect(await photos.choosePhoto()).toBeNull();
});

test('a picture that cannot be made smaller is not lost', async () => {
  const huge = { uri: 'a', width: 4000, height: 3000, base64: 'full' };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [huge] });
  // The failure is caught around the scaling alone, so the picked original goes on in place of a
  // copy.
  const renderAsync = () => Promise.reject(new Error('out of memory'));
  jest.mocked(ImageManipulator.manipulate).mockReturnValue({ renderAsync } as never);
  expect(await photos.choosePhoto()).toMatchObject({ fileData: 'full' });
});

test('a photo that was taken while the phone ended the app is found, but not the trace of none', async () => {
  // At 800 by 600 the copy that was found is within the limits and is not scaled a second time.
  const saveAsync = async () => ({ uri: 'b', width: 800, height: 600, base64: 'taken' });
  const render = jest.fn(async () => ({ saveAsync }));
  jest.mocked(ImageManipulator.manipulate).mockReturnValue({ renderAsync: render } as never);
  expect(await photos.findPhoto()).toMatchObject({ fileData: 'taken' });
  // The name is still in the folder, but the file can't be drawn. That error ends the whole
  // search, which gives undefined and not null.
  render.mockRejectedValue(new Error('an empty file'));
  expect(await photos.findPhoto()).toBeUndefined();
});
