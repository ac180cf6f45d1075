import { Image, type ImageProps } from 'expo-image';

import type { PictureSource, PictureView } from './types';

export type { PictureProps, PictureSource } from './types';

/** The picture view knows these sources, but declares them in types of its own. */
const known = (source?: PictureSource | null) => source as Extract<ImageProps['source'], string>;

/** Photos that the member adds, of papers too. */
const isHeld = (source?: PictureSource | null) =>
  typeof source === 'string' && source.startsWith('data:');

export const Picture = (({ source, placeholder, fit, style, onLoad, ...props }) => (
  <Image
    {...props}
    // No copy of them stays on the disk.
    cachePolicy={isHeld(source) ? 'memory' : 'disk'}
    source={known(source)}
    placeholder={known(placeholder)}
    contentFit={fit}
    placeholderContentFit={fit}
    recyclingKey={typeof source === 'string' && !isHeld(source) ? source : undefined}
    style={style as ImageProps['style']}
    onLoad={onLoad && (({ source }) => onLoad(source))}
  />
)) satisfies PictureView as PictureView;

/** Papers that were filed have come back by addresses, and lie on the disk like any picture. */
export async function forgetPictures() {
  await Image.clearDiskCache();
}
