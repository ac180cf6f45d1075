import {
  cacheDirectory,
  deleteAsync,
  readAsStringAsync,
  readDirectoryAsync,
} from 'expo-file-system/legacy';
import { ImageManipulator } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';

/** Who picks or scales a picture leaves a copy in the app's cache, of identity papers too. */
export const deleteCopies = () =>
  Promise.all(
    ['ImagePicker', 'ImageManipulator'].map((folder) =>
      deleteAsync(`${cacheDirectory}${folder}`, { idempotent: true }),
    ),
  );

/** The picture that the camera has taken while the phone ended the app. */
export async function findCopy(): Promise<ImagePickerAsset | undefined> {
  const folder = `${cacheDirectory}ImagePicker/`;
  const [name] = await readDirectoryAsync(folder);
  if (!name) return undefined;
  const uri = folder + name;
  const { width, height } = await ImageManipulator.manipulate(uri).renderAsync();
  const base64 = await readAsStringAsync(uri, { encoding: 'base64' });
  return { uri, width, height, base64, mimeType: 'image/jpeg' };
}
