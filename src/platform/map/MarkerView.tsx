/*
 * Draws one marker of the browser's map: a picture to press and, where its look has one, a
 * caption. React renders only the content, while the element itself is registered with the
 * LiveMap, which positions it from then on. Moving the map therefore needs no new render.
 */
import { memo, useLayoutEffect, useRef } from 'react';

import { Pressable } from '../pressable';
import { Picture } from '../picture';
import type { LiveMap } from './liveMap';
import { toPoint } from './projection';
import type { Marker } from './types';

interface Props extends Marker {
  map: LiveMap;
  onPress: (id: string) => void;
}

/** The map moves it; it is drawn anew only when it says something else. */
export const MarkerView = memo(function MarkerView({
  id,
  latitude,
  longitude,
  look: { picture, width, height, text: textLook },
  text,
  label,
  map,
  onPress,
}: Props) {
  // The LiveMap gets this element and moves it, so the render sets no transform of its own.
  const frame = useRef<HTMLDivElement>(null);
  const caption = useRef<HTMLSpanElement>(null);
  const minZoom = textLook?.minZoom ?? 0;
  // A layout effect registers the marker before the browser paints, so it doesn't flash in the
  // corner. What `place` returns serves as React's cleanup. `text` is among the dependencies
  // because the caption's element comes and goes with it.
  useLayoutEffect(
    () =>
      map.place({
        element: frame.current!,
        point: toPoint({ latitude, longitude }),
        text: caption.current ? { element: caption.current, minZoom } : undefined,
      }),
    [map, latitude, longitude, minZoom, text],
  );
  // The frame has no size and marks the exact point. The picture stands on it with the middle of
  // its lower edge: 30 by 40 pixels gives left -15 and top -40.
  return (
    <div ref={frame} style={styles.frame}>
      <Pressable
        role="button"
        aria-label={label}
        style={{ position: 'absolute', left: -width / 2, top: -height, width, height }}
        onFocus={() => map.reveal({ latitude, longitude })}
        onPress={() => onPress(id)}
      >
        <Picture source={picture} fit="fill" style={{ width, height }} />
      </Pressable>
      {textLook && !!text && (
        <span
          ref={caption}
          aria-hidden
          style={{
            ...styles.text,
            top: textLook.offset ?? 0,
            color: textLook.color,
            fontSize: textLook.size,
            textShadow: textLook.halo && shadows(textLook.halo),
          }}
        >
          {text}
        </span>
      )}
    </div>
  );
});

/**
 * Four copies, each shifted by one pixel to one side and without blur, make an outline around the
 * letters.
 */
const shadows = (color: string) =>
  ['1px 0', '-1px 0', '0 1px', '0 -1px'].map((place) => `${place} 0 ${color}`).join(', ');

const styles = {
  frame: { position: 'absolute', left: 0, top: 0, width: 0, height: 0, willChange: 'transform' },
  text: {
    position: 'absolute',
    transform: 'translateX(-50%)',
    // Each word on a line of its own.
    width: 'min-content',
    wordBreak: 'keep-all',
    textAlign: 'center',
    lineHeight: 1.2,
    fontFamily: 'Pretendard, sans-serif',
    pointerEvents: 'none',
  },
} as const;
