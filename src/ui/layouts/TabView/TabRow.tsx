import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Color } from '@/theme';

export const tabRow = StyleSheet.create({
  bar: {
    height: 48,
    backgroundColor: Color.White,
    borderBottomWidth: 1,
    borderBottomColor: Color.Grayscale_1,
  },
  cells: { flexDirection: 'row', alignItems: 'stretch', minWidth: '100%', paddingHorizontal: 16 },
});

/**
 * Holds the cells of a `DefaultTabBar`, also where the bodies are not tabs but a list that changes.
 */
export const TabRow = ({ children }: { children: ReactNode }) => (
  <View role="tablist" style={[tabRow.bar, tabRow.cells]}>
    {children}
  </View>
);
