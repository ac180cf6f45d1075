import type { ReactNode } from 'react';

import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';

import { SizedImage, type SizedImageProps } from '../images/SizedImage';
import { Column } from '../layout/Column';
import { Text } from '../native';

interface Props {
  /** Without it that of a search that found nothing. */
  picture?: SizedImageProps['source'];
  title: string;
  text?: string;
  /** The way to something. */
  children?: ReactNode;
}

/** Stands in the place of the rows of a list that has none. */
export const EmptyView = ({
  picture = AppAssets.images.illustration._80.no_result,
  title,
  text,
  children,
}: Props) => (
  <Column style={styles.box}>
    <SizedImage source={picture} size={80} />
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {!!text && <Text style={styles.text}>{text}</Text>}
    {!!children && <Column style={styles.way}>{children}</Column>}
  </Column>
);

const styles = {
  box: Style({ item: 'center', px: 16, pt: 80, pb: 24 }),
  title: Style({ t: 'h3-m', tx: 'center', mt: 16, tColor: Color.Grayscale_8 }),
  text: Style({ t: 'b2-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  way: Style({ mt: 20, minW: 160, g: 8 }),
};
