/*
 * Draws a picture as a single img, with the placeholder as the background behind it and a tint as
 * a color seen through a mask. The load and error handlers change the element itself and keep no
 * state, so neither makes the picture render again. EMPTY takes the place of an address that is
 * missing or has failed.
 */
import type { CSSProperties, SyntheticEvent } from 'react';
import { View } from 'react-native';

import type { PictureSource, PictureView } from './types';

export type { PictureProps, PictureSource } from './types';

const EMPTY = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

const addressOf = (source?: PictureSource | null) =>
  (typeof source === 'string' ? source : (source as { uri?: string } | undefined)?.uri) || EMPTY;

/**
 * Backgrounds and masks have no word for fill or scale-down, as object-fit has. Contain comes
 * nearest to scale-down, though it also enlarges what is small.
 */
const sizes = { cover: 'cover', contain: 'contain', fill: '100% 100%', 'scale-down': 'contain' };

/** One plain picture: a first screen holds a dozen of them. */
export const Picture = (({
  source,
  placeholder,
  fit = 'cover',
  tintColor,
  accessibilityLabel = '',
  style,
  onLoad,
  onError,
}) => {
  const address = addressOf(source);
  const look: CSSProperties = { width: '100%', height: '100%', objectFit: fit };
  if (placeholder) {
    look.backgroundImage = `url("${addressOf(placeholder)}")`;
    look.backgroundPosition = 'center';
    look.backgroundRepeat = 'no-repeat';
    look.backgroundSize = sizes[fit];
  }
  // The color fills the box and the mask lets it through only where the picture is opaque. The img
  // shows EMPTY meanwhile, or the picture's own colors would cover the tint.
  if (tintColor) {
    look.backgroundColor = tintColor;
    look.mask = `url("${address}") center / ${sizes[fit]} no-repeat`;
  }

  const loaded = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    // EMPTY loads as well, after a failure or under a tint. That must not take the placeholder
    // away or reach onLoad.
    if (currentTarget.src === EMPTY) return;
    currentTarget.style.backgroundImage = '';
    onLoad?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight });
  };
  const failed = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    // The browser's mark for a broken picture would lie over the placeholder otherwise.
    currentTarget.src = EMPTY;
    onError?.();
  };

  return (
    <View style={style}>
      <img
        // Another picture begins with its placeholder again.
        key={address}
        src={tintColor ? EMPTY : address}
        alt={accessibilityLabel}
        draggable={false}
        loading="lazy"
        decoding="async"
        style={look}
        onLoad={loaded}
        onError={failed}
      />
    </View>
  );
}) satisfies PictureView as PictureView;

/** They are the browser's. */
export const forgetPictures = async () => {};
