import type { ReactNode } from 'react';

import { Color, Style } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';
import { Column } from '../layout/Column';
import { Text } from '../native';

interface Props {
  isOn: boolean;
  /** Of the heart. */
  color: string;
  /** Without it the heart only tells how many there are. */
  onPress?: () => void;
  /** How many keep it in mind. */
  children?: ReactNode;
}

/** At the foot of a page, beside its main button: keeps somebody or something in mind. */
export const HeartButton = ({ isOn, color, onPress, children }: Props) => (
  <Column
    {...(onPress && { 'aria-label': '찜', 'aria-pressed': isOn })}
    style={styles.box}
    onPress={onPress}
  >
    <VectorIcon name={isOn ? 'heart' : 'heart-outline'} size={20} color={color} />
    <Text numberOfLines={1} style={styles.count}>
      {children}
    </Text>
  </Column>
);

const SIZE = 48;

/** For the button beside it. */
export const beside = Style({ h: SIZE, py: 0 });

const styles = {
  box: Style({
    item: 'center',
    flex: 'center',
    minW: SIZE,
    h: SIZE,
    px: 4,
    b: 1,
    r: 8,
    bColor: Color.Grayscale_2,
    bgColor: Color.White,
  }),
  count: Style({ t: 'c2-r', tColor: Color.Grayscale_7 }),
};
