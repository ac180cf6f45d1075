import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

interface Props {
  /** Above the blocks that follow, over which its explanation hangs. */
  isRaised?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white part of a tab; the grey beneath shows between two of them. */
export const Block = ({ isRaised, style, children }: Props) => (
  <View style={[block, isRaised && raised, style]}>{children}</View>
);

const block = Style({ px: 16, py: 24, bgColor: Color.White });
const raised = { zIndex: 1 };
