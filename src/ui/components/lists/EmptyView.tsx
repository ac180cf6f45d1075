import type { ReactNode } from 'react';

import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';

import { SizedImage, type SizedImageProps } from '../images/SizedImage';
import { Column } from '../layout/Column';
import { Text } from '../native';

export interface EmptyViewProps {
  /** Without it that of a search that found nothing; null for none. */
  picture?: SizedImageProps['source'] | null;
  title: string;
  text?: string;
  /** The way to something. */
  children?: ReactNode;
  /** The room above it. */
  top?: number;
}

/** Stands in the place of the rows of a list that has none. */
export const EmptyView = ({
  picture = AppAssets.images.illustration._80.no_result,
  title,
  text,
  children,
  top = 80,
}: EmptyViewProps) => (
  <Column style={[styles.box, { paddingTop: top }]}>
    {picture !== null && <SizedImage source={picture} size={80} style={styles.picture} />}
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {!!text && <Text style={styles.text}>{text}</Text>}
    {!!children && <Column style={styles.way}>{children}</Column>}
  </Column>
);

const styles = {
  box: Style({ item: 'center', px: 16, pb: 24 }),
  picture: { marginBottom: 16 },
  title: Style({ t: 'h3-m', tx: 'center', tColor: Color.Grayscale_8 }),
  text: Style({ t: 'b2-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  way: Style({ mt: 20, minW: 160, g: 8 }),
};
