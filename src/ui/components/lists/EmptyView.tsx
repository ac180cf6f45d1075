import type { ReactNode } from 'react';

import { Color, Style } from '@/theme';

import { SizedImage, type SizedImageProps } from '../images/SizedImage';
import { Text } from '../native';
import { Column } from '../layout/Column';

interface Props {
  picture: SizedImageProps['source'];
  title: string;
  text?: string;
  /** The way to something. */
  children?: ReactNode;
}

/** Stands in the place of the rows of a list that has none. */
export const EmptyView = ({ picture, title, text, children }: Props) => (
  <Column style={styles.box}>
    <SizedImage source={picture} size={80} />
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {!!text && <Text style={styles.text}>{text}</Text>}
    {children}
  </Column>
);

const styles = {
  box: Style({ item: 'center', px: 16, py: 80 }),
  title: Style({ t: 'h3-m', tx: 'center', mt: 16, tColor: Color.Grayscale_8 }),
  text: Style({ t: 'b2-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
};
