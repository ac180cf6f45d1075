/*
 * Lays the strokes as an SVG over the picture, both at the same size.
 */
import { StyleSheet, View } from 'react-native';

import { Path, Svg } from '../svg';
import { Paper } from './Paper';
import { type MaskedPictureProps, PICTURE_WIDTH } from './types';

/**
 * The view box is `PICTURE_WIDTH` wide at any size. Shown at 300 by 400 it is 1000 by 1333.3, so a
 * stroke 20 wide covers 6 points on the screen.
 */
export const Drawing = ({
  fileUrl,
  width,
  height,
  strokes,
  strokeWidth,
  color,
  onLoad,
}: Omit<MaskedPictureProps, 'ref'>) => (
  <>
    <Paper source={fileUrl} style={{ width, height }} onLoad={onLoad} />
    <View style={StyleSheet.absoluteFill}>
      <Svg
        width={width}
        height={height}
        viewBox={`0 0 ${PICTURE_WIDTH} ${(PICTURE_WIDTH * height) / width}`}
        aria-hidden
      >
        {strokes.map((d, index) => (
          <Path
            key={index}
            d={d}
            fill="none"
            stroke={color}
            strokeWidth={strokeWidth}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ))}
      </Svg>
    </View>
  </>
);
