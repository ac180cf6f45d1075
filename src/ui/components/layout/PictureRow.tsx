import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Layout, Radius, Style } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';
import { SizedImage, type SizedImageProps } from '../images/SizedImage';
import { Text } from '../native';
import { Column } from './Column';
import { Row } from './Row';

interface Props {
  picture?: SizedImageProps['source'];
  size?: number;
  isRound?: boolean;
  /** The picture stands behind the texts. */
  isPictureLast?: boolean;
  /** Of a square around the picture. */
  tint?: string;
  /** Above the title. */
  marks?: ReactNode;
  title?: ReactNode;
  text?: ReactNode;
  /** Says what a press on the row does. */
  label?: string;
  /** An arrow tells that a press leads on: behind the label, else at the end. */
  hasArrow?: boolean;
  onPress?: () => void;
  /** Makes the row a card. */
  style?: StyleProp<ViewStyle>;
  /** Below the texts. */
  children?: ReactNode;
}

/** A picture, and what it stands for. */
export function PictureRow({
  picture,
  size = 60,
  isRound,
  isPictureLast,
  tint,
  marks,
  title,
  text,
  label,
  hasArrow,
  onPress,
  style,
  children,
}: Props) {
  const image = !!picture && (
    <SizedImage
      source={picture}
      size={size}
      style={isRound && [styles.round, { borderRadius: size / 2 }]}
    />
  );
  const shown = tint ? (
    <Row style={[styles.square, { backgroundColor: tint }]}>{image}</Row>
  ) : (
    image
  );
  return (
    <Row style={[styles.row, style]} onPress={onPress}>
      {!isPictureLast && shown}
      <Column style={styles.texts}>
        {marks}
        {!!title && <Text style={styles.title}>{title}</Text>}
        {!!text && <Text style={styles.text}>{text}</Text>}
        {!!label && (
          <Row style={styles.label}>
            <Text style={styles.labelText}>{label}</Text>
            {hasArrow && <VectorIcon name="chevron-forward" size={12} color={Color.Grayscale_7} />}
          </Row>
        )}
        {children}
      </Column>
      {isPictureLast && shown}
      {hasArrow && !label && (
        <VectorIcon name="chevron-forward" size={18} color={Color.Grayscale_5} />
      )}
    </Row>
  );
}

const styles = {
  row: Style({ g: 12 }),
  round: { overflow: 'hidden' } as const,
  square: Style({ p: 12, r: Radius.lg }),
  texts: [Layout.fit, Style({ g: 4 })],
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
  label: Style({
    self: 'start',
    g: 2,
    mt: 4,
    px: 8,
    py: 3,
    b: 1,
    r: Radius.sm,
    bgColor: Color.White,
  }),
  labelText: Style({ t: 'c1-r', shrink: 1, tColor: Color.Grayscale_7 }),
};
