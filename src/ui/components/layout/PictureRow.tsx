import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Layout, Radius, Style } from '@/theme';

import { SizedImage, type SizedImageProps } from '../images/SizedImage';
import { Text } from '../native';
import { Column } from './Column';
import { Row } from './Row';

interface Props {
  picture: SizedImageProps['source'];
  size?: number;
  /** Of a square around the picture. */
  tint?: string;
  title?: ReactNode;
  text?: ReactNode;
  /** Says what a press on the row does. */
  label?: string;
  onPress?: () => void;
  /** Makes the row a card. */
  style?: StyleProp<ViewStyle>;
  /** Below the texts. */
  children?: ReactNode;
}

/** A picture, and what it stands for. */
export const PictureRow = ({
  picture,
  size = 60,
  tint,
  title,
  text,
  label,
  onPress,
  style,
  children,
}: Props) => (
  <Row style={[styles.row, style]} onPress={onPress}>
    {tint ? (
      <Row style={[styles.square, { backgroundColor: tint }]}>
        <SizedImage source={picture} size={size} />
      </Row>
    ) : (
      <SizedImage source={picture} size={size} />
    )}
    <Column style={styles.texts}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      {!!text && <Text style={styles.text}>{text}</Text>}
      {!!label && <Text style={styles.label}>{label}</Text>}
      {children}
    </Column>
  </Row>
);

const styles = {
  row: Style({ g: 12 }),
  square: Style({ p: 12, r: Radius.lg }),
  texts: [Layout.fit, Style({ g: 4 })],
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
  label: Style({
    t: 'c1-r',
    self: 'start',
    mt: 4,
    px: 8,
    py: 3,
    b: 1,
    r: Radius.sm,
    bgColor: Color.White,
    tColor: Color.Grayscale_7,
  }),
};
