/*
 * Gives the "+" panels their common look: a sheet with rounded upper corners and the pressable
 * rows inside it. Both parts are stateless, so what a row does and when it shows is up to the
 * panel that uses it.
 */
import type { ReactNode } from 'react';

import { Color, Layout, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

/** What the "+" button opens over the messages. */
export const PanelSheet = ({ children }: { children?: ReactNode }) => (
  <Column style={styles.sheet}>{children}</Column>
);

interface RowProps {
  icon: GlyphName;
  title: string;
  /** Stands behind the title. */
  value?: string;
  onPress: () => void;
}

/**
 * An empty `value` is treated like none, so no stray space follows the title.
 */
export const PanelRow = ({ icon, title, value, onPress }: RowProps) => (
  <Row role="button" style={styles.row} onPress={onPress}>
    <VectorIcon name={icon} size={20} color={Color.Grayscale_7} />
    <Text style={styles.title}>
      {title}
      {!!value && <Text style={styles.value}> {value}</Text>}
    </Text>
  </Row>
);

/**
 * The sheet has no lower border, as `bb: 0` takes back that side of `b: 1`. `value` sets only a
 * colour and inherits the rest from the title it is nested in.
 */
const styles = {
  sheet: Style({ py: 12, rt: 24, b: 1, bb: 0, bColor: Color.Grayscale_3, bgColor: Color.White }),
  row: Style({ g: 10, px: 20, py: 12 }),
  title: { ...Layout.fit, ...Style({ t: 'b1-m', tColor: Color.Grayscale_7 }) },
  value: { color: Color.Grayscale_4 },
};
