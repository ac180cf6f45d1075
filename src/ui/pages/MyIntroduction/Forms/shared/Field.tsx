/*
 * Stacks a form title above the controls passed in, with a gap of 8. The caller's `style` comes
 * last in the array, so it wins where both set the same property.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { FormTitle } from '@/ui/components/forms/FormTitle';

interface Props {
  title: string;
  isRequired?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** One part of a form under its small title. */
export const Field = ({ title, isRequired, style, children }: Props) => (
  <View style={[styles.field, style]}>
    <FormTitle isRequired={isRequired}>{title}</FormTitle>
    {children}
  </View>
);

const styles = { field: { gap: 8 } };
