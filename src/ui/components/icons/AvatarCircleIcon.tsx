import { Circle, Path, Svg } from '@/platform/svg';
import { Color } from '@/theme';

import type { PictureProps } from './pictures';

/** Stands for a member who has left or whom the viewer has blocked. */
export const AvatarCircleIcon = ({ width, height }: PictureProps) => (
  <Svg width={width} height={height} viewBox="0 0 40 40">
    <Circle cx={20} cy={20} r={20} fill={Color.Grayscale_2} />
    <Circle cx={20} cy={15.5} r={6.5} fill={Color.Grayscale_4} />
    <Path d="M7.8 33.6a12.4 9.6 0 0 1 24.4 0A20 20 0 0 1 7.8 33.6Z" fill={Color.Grayscale_4} />
  </Svg>
);
