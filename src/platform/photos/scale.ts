import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';
import { Platform } from 'react-native';

import type { PhotoOptions } from './types';

export const largest = { maxWidth: 1920, maxHeight: 1920 };
const largestOfText = Platform.OS === 'android' ? { maxWidth: 1920, maxHeight: 1080 } : largest;

/** A capture of a whole chat keeps as many points as a photo has, or nobody could read it. */
const LONG = 3.5;
function limitsOf({ width, height }: ImagePickerAsset, { isForText }: PhotoOptions) {
  if (height < width * LONG) return isForText ? largestOfText : largest;
  const share = Math.min(1, Math.sqrt((largest.maxWidth * largest.maxHeight) / (width * height)));
  return { maxWidth: Math.round(width * share), maxHeight: Math.round(height * share) };
}

/** In characters of Base64. A record takes up to ten pictures along, each of them twice. */
const HEAVY = 1_000_000;
const HEAVY_IF_MOVING = 5_000_000;

/** What every browser shows; phones also keep photos that few can read. */
const isKnown = (type = 'image/jpeg') => /^image\/(jpeg|png|gif|webp)$/.test(type);

/** A photo as it is, or a smaller copy of it where it is large or few could see it. */
export async function scaleDown(
  photo: ImagePickerAsset,
  options: PhotoOptions = {},
): Promise<ImagePickerAsset> {
  const { width, height, base64, mimeType } = photo;
  const limits = limitsOf(photo, options);
  const isSmall = width <= limits.maxWidth && height <= limits.maxHeight;
  // An animated picture would stand still.
  const isLight = (base64?.length ?? 0) <= (mimeType === 'image/gif' ? HEAVY_IF_MOVING : HEAVY);
  if (isSmall && isLight && isKnown(mimeType)) return photo;
  const image = await ImageManipulator.manipulate(photo.uri, limits).renderAsync();
  // What is transparent would turn black in a JPEG. iPhones have made one already.
  const isClear = Platform.OS !== 'ios' && /png|webp/.test(mimeType ?? '');
  const format = isClear ? SaveFormat.WEBP : SaveFormat.JPEG;
  const { base64: smaller } = await image.saveAsync({ base64: true, compress: 0.8, format });
  return { ...photo, base64: smaller, mimeType: `image/${format}` };
}
