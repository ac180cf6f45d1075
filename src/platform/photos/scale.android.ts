/*
 * Keeps a picked photo within 1920 by 1080: a larger one is replaced by a JPEG copy, a smaller one
 * goes back untouched.
 */
import { ImageManipulator } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';

const largest = { maxWidth: 1920, maxHeight: 1080 };

export async function scaleDown(photo: ImagePickerAsset): Promise<ImagePickerAsset> {
  // Both sides must fit, so an upright photo of 1080 by 1920 is copied for its height.
  if (photo.width <= largest.maxWidth && photo.height <= largest.maxHeight) return photo;
  const image = await ImageManipulator.manipulate(photo.uri, largest).renderAsync();
  const { base64 } = await image.saveAsync({ base64: true, compress: 0.9 });
  return { ...photo, base64, mimeType: 'image/jpeg' };
}
