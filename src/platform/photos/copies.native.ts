import { cacheDirectory, deleteAsync, readDirectoryAsync } from 'expo-file-system/legacy';
import { ImageManipulator } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';

import { largest } from './scale';

/** Who picks or scales a picture leaves a copy in the app's cache, of identity papers too. */
export const deleteCopies = () =>
  Promise.all(
    ['ImagePicker', 'ImageManipulator'].map((folder) =>
      deleteAsync(`${cacheDirectory}${folder}`, { idempotent: true }),
    ),
  );

/**
 * The picture that the camera has taken while the phone ended the app. For a whole one there was not
 * enough memory.
 */
export async function findCopy(): Promise<ImagePickerAsset | undefined> {
  const folder = `${cacheDirectory}ImagePicker/`;
  const [name] = await readDirectoryAsync(folder);
  if (!name) return undefined;
  const uri = folder + name;
  const image = await ImageManipulator.manipulate(uri, largest).renderAsync();
  const smaller = await image.saveAsync({ base64: true, compress: 0.8 });
  return { ...smaller, mimeType: 'image/jpeg' };
}
