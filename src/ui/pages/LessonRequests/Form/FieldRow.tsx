/*
 * Lays out form rows with a label in front. `FieldRow` takes any content, and `PickerRow` fills it
 * with a pressable box that shows the current choice.
 */
import type { ReactNode } from 'react';

import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

export const FieldRow = ({ label, children }: { label: string; children?: ReactNode }) => (
  <Row>
    <Text style={styles.label}>{label}</Text>
    {children}
  </Row>
);

interface PickerProps {
  label: string;
  /**
   * Left out, both the box and its accessible label read '선택', and the text takes the paler
   * colour.
   */
  value?: string;
  /**
   * Called without arguments: the row wraps it, so the press event never reaches a handler that
   * has optional parameters.
   */
  onPress: () => void;
}

/** Opens a sheet of choices, and shows the current one. */
export const PickerRow = ({ label, value, onPress }: PickerProps) => (
  <FieldRow label={label}>
    <Row
      role="button"
      aria-label={`${label} ${value ?? '선택'}`}
      style={styles.picker}
      onPress={() => onPress()}
    >
      <Text style={[styles.value, !value && styles.empty]}>{value ?? '선택'}</Text>
      <VectorIcon name="chevron-down" size={16} color={Color.Grayscale_6} />
    </Row>
  </FieldRow>
);

const styles = {
  label: Style({ t: 'b1-r', w: 64, tColor: Color.Grayscale_6 }),
  picker: Style({ layout: ['fit'], flex: 'between', h: 40, px: 12, r: 8, b: 1 }),
  value: Style({ t: 'b1-r' }),
  empty: { color: Color.Grayscale_4 },
};
