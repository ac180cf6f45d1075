import type { ComponentProps } from 'react';

import { Color, Radius, Style } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';
import { Text } from '../native';
import { Column } from './Column';
import { Row } from './Row';

interface Props extends ComponentProps<typeof Column> {
  /** What to keep in mind, such as "꼭 읽어주세요!". */
  title?: string;
}

/** Sets a note, or facts that belong together, apart from what is around them. */
export const Box = ({ title, style, children, ...props }: Props) => (
  <Column {...props} style={[styles.box, style]}>
    {!!title && (
      <Row style={styles.head}>
        <VectorIcon name="alert-circle" size={18} color={Color.Grayscale_7} />
        <Text style={styles.title}>{title}</Text>
      </Row>
    )}
    {typeof children === 'string' ? <Text style={styles.note}>{children}</Text> : children}
  </Column>
);

const styles = {
  box: Style({ p: 16, g: 8, r: Radius.md, bgColor: Color.Grayscale_1 }),
  head: Style({ g: 6 }),
  title: Style({ t: 'b2-m', tColor: Color.Grayscale_8 }),
  note: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
};
