/*
 * Draws a check mark on a filled seal; the colours are fixed, which is why its props leave `color`
 * out.
 */
import { Path, Svg } from '@/platform/svg';
import { Color } from '@/theme';

import type { PictureProps } from './pictures';

/**
 * Ten tips around the centre (12, 12), from 1.8 at the top to 22.2 at the bottom.
 */
const seal =
  'M12 1.8l2.7 2 3.3-.1 1 3.2 2.8 1.9-1.1 3.2 1.1 3.2-2.8 1.9-1 3.2-3.3-.1-2.7 2-2.7-2-3.3.1-1-3.2-2.8-1.9L3.3 12 2.2 8.8 5 6.9l1-3.2 3.3.1Z';

/** Marks an authenticated member. */
export const CertificationIcon = ({ width, height }: Omit<PictureProps, 'color'>) => (
  <Svg width={width} height={height} viewBox="0 0 24 24">
    <Path d={seal} fill={Color.ZuzodiRizuz} />
    <Path
      d="M7.8 12.2l3 3 5.5-6"
      fill="none"
      stroke={Color.White}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
