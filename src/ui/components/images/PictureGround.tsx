import { View } from 'react-native';

import { Color } from '@/theme';

import type { Box } from './fit';

/** Lies behind an enlarged picture: formulas are often black lines on nothing. */
export const PictureGround = ({ box: { x, y, width, height } }: { box: Box }) => (
  <View
    style={{
      position: 'absolute',
      // Smaller by a point on each side, or a photo would have a white rim.
      left: x + 1,
      top: y + 1,
      width: Math.max(0, width - 2),
      height: Math.max(0, height - 2),
      backgroundColor: Color.White,
    }}
  />
);
