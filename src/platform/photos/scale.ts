import type { ImagePickerAsset } from 'expo-image-picker';

export const scaleDown = async (photo: ImagePickerAsset) => photo;
