/*
 * Shows a label with its value beside it, and a grey placeholder where there is none. Fact hands
 * text to Value, which can also stand alone, and puts other children in place unchanged.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  label: string;
  /** Stands in grey where there is no value. */
  placeholder?: string;
  /** A text, or what stands in its place. */
  children?: ReactNode;
}

export function Fact({ label, placeholder = '미등록', children }: Props) {
  // Empty children count as text too, so that Value can put the placeholder there. A number such
  // as 5 isn't wrapped and would need a Text of its own.
  const isText = !children || typeof children === 'string';
  return (
    <Row style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View style={Layout.fit}>
        {isText ? <Value placeholder={placeholder}>{children}</Value> : children}
      </View>
    </Row>
  );
}

export const Value = ({
  placeholder = '미등록',
  children,
}: Pick<Props, 'placeholder' | 'children'>) => (
  <Text style={children ? styles.value : styles.none}>{children || placeholder}</Text>
);

const styles = {
  row: Style({ item: 'start' }),
  label: Style({ t: 'b1-r', w: 96, tColor: Color.Grayscale_6 }),
  value: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
  none: Style({ t: 'b1-r', tColor: Color.Grayscale_4 }),
};
