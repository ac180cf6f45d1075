import type { ReactNode } from 'react';

import { Color, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  label: string;
  children: ReactNode;
  /** Lines the values up in a column; without it they stand at the right. */
  labelWidth?: number;
}

/** A fact of a deal. */
export const ValueRow = ({ label, labelWidth, children }: Props) => (
  <Row style={[styles.row, !labelWidth && styles.apart]}>
    <Text style={[styles.label, { width: labelWidth }]}>{label}</Text>
    {typeof children === 'string' ? <Text style={styles.value}>{children}</Text> : children}
  </Row>
);

const styles = {
  row: Style({ item: 'start', g: 12 }),
  apart: { justifyContent: 'space-between' },
  label: Style({ t: 'b1-r', tColor: Color.Grayscale_6 }),
  value: Style({ t: 'b1-r', shrink: 1, tColor: Color.Grayscale_9 }),
} as const;
