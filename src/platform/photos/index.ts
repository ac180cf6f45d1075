import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { Platform } from 'react-native';

import { away } from '../away';
import { deleteCopies, findCopy } from './copies';
import { scaleDown } from './scale';
import type { PhotoFile, PhotoOptions, Photos } from './types';

export type * from './types';

const options: ImagePickerOptions = { mediaTypes: ['images'], base64: true };
const nothing: ImagePickerResult = { canceled: true, assets: null };

const forgetCopies = () =>
  deleteCopies().catch((error: unknown) => console.log('photo copies', error));

/** A photo for which the phone had ended the app, and that no page has found, must not answer later. */
async function ask(open: () => Promise<ImagePickerResult>) {
  await forgetCopies();
  return away.during(open);
}

async function firstPhoto(
  pick: () => Promise<ImagePickerResult>,
  wanted?: PhotoOptions,
): Promise<PhotoFile | null | undefined> {
  try {
    const [picked] = (await pick()).assets ?? [];
    // What is called a picture but is none has no size. One that can't be made smaller goes as it is.
    const isPicture = !!picked && picked.width > 0;
    const asset = isPicture ? await scaleDown(picked, wanted).catch(() => picked) : undefined;
    await forgetCopies();
    if (!asset?.base64) return picked && null;
    // iOS hands over JPEG data whatever the type of the file was.
    const type = Platform.OS === 'ios' ? undefined : asset.mimeType;
    return {
      fileData: asset.base64,
      fileUrl: `data:${type || 'image/jpeg'};base64,${asset.base64}`,
    };
  } catch (error) {
    console.log('photo picker', error);
    return undefined;
  }
}

export const photos: Photos = {
  takePhoto: (photo) =>
    firstPhoto(async () => {
      const { granted } = await requestCameraPermissionsAsync();
      return granted ? ask(() => launchCameraAsync(options)) : nothing;
    }, photo),
  choosePhoto: (photo) =>
    firstPhoto(() => ask(() => launchImageLibraryAsync({ ...options, selectionLimit: 1 })), photo),
  findPhoto: (photo) =>
    firstPhoto(async () => {
      const found = await findCopy();
      return found ? { canceled: false, assets: [found] } : nothing;
    }, photo),
};
