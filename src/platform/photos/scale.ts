import { ImageManipulator } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';
import { Platform } from 'react-native';

import type { PhotoOptions } from './types';

const largest = { maxWidth: 1920, maxHeight: 1920 };
const largestOfText = Platform.OS === 'android' ? { maxWidth: 1920, maxHeight: 1080 } : largest;

/** In characters of Base64. A record takes up to ten pictures along, each of them twice. */
const HEAVY = 1_000_000;

/** What every browser shows; phones also keep photos that few can read. */
const isKnown = (type = 'image/jpeg') => /^image\/(jpeg|png|gif|webp)$/.test(type);

/** A photo as it is, or a smaller JPEG of it where it is large or few could see it. */
export async function scaleDown(
  photo: ImagePickerAsset,
  { isForText }: PhotoOptions = {},
): Promise<ImagePickerAsset> {
  const { width, height, base64 = '', mimeType } = photo;
  const limits = isForText ? largestOfText : largest;
  const isSmall = width <= limits.maxWidth && height <= limits.maxHeight;
  // An animated picture would stand still.
  const isLight = !base64 || base64.length <= HEAVY || mimeType === 'image/gif';
  if (isSmall && isLight && isKnown(mimeType)) return photo;
  const image = await ImageManipulator.manipulate(photo.uri, limits).renderAsync();
  const saved = await image.saveAsync({ base64: true, compress: 0.8 });
  return { ...photo, base64: saved.base64, mimeType: 'image/jpeg' };
}
