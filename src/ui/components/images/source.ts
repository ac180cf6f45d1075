import type { ImageProps } from 'expo-image';
import type { ImageSourcePropType } from 'react-native';

/** A picture of `AppAssets`, or an address. */
export type PictureSource = ImageSourcePropType | string;

/** The picture view knows these sources, but declares them in types of its own. */
export const viewSource = (source?: PictureSource | null) =>
  source as Extract<ImageProps['source'], string>;
