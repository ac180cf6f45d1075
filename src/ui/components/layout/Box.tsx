import type { ComponentProps } from 'react';

import { Color, Radius, Style } from '@/theme';

import { Text } from '../native';
import { Column } from './Column';

/** Sets a note, or facts that belong together, apart from what is around them. */
export const Box = ({ style, children, ...props }: ComponentProps<typeof Column>) => (
  <Column {...props} style={[styles.box, style]}>
    {typeof children === 'string' ? <Text style={styles.note}>{children}</Text> : children}
  </Column>
);

const styles = {
  box: Style({ p: 16, g: 8, r: Radius.md, bgColor: Color.Grayscale_1 }),
  note: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
};
