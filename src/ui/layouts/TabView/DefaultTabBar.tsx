/*
 * Draws one pressable cell per tab, with a line under the selected one. The selection is local: a
 * press reports the index and moves the line, and a new initialTabIndex from the owner overrides
 * it. The cells come back as a bare array, so the parent has to lay them out in a row.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Color } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';

import { TabLabel } from './TabLabel';
import type { TabName } from './types';

export interface TabBarProps {
  tabItems: readonly TabName[];
  /** For each cell. */
  tabItemStyle?: StyleProp<ViewStyle>;
  initialTabIndex?: number;
  onTabSelected: (index: number) => void;
}

export function DefaultTabBar({
  tabItems,
  tabItemStyle,
  initialTabIndex = 0,
  onTabSelected,
}: TabBarProps) {
  const [initial, setInitial] = useState(initialTabIndex);
  const [selected, setSelected] = useState(initialTabIndex);
  // Setting state while drawing makes React draw again at once, without showing the old selection.
  // Remembering the last initial index ends the loop: if it goes from 0 to 2 while 1 is selected,
  // 2 wins, but an unchanged index leaves the member's choice alone.
  if (initial !== initialTabIndex) {
    setInitial(initialTabIndex);
    setSelected(initialTabIndex);
  }

  return tabItems.map((item, index) => (
    <ThrottledPressable
      key={item.name}
      role="tab"
      aria-selected={index === selected}
      style={[styles.cell, tabItemStyle]}
      onPress={() => {
        onTabSelected(index);
        setSelected(index);
      }}
    >
      <TabLabel item={item} isSelected={index === selected} />
      {index === selected && <View style={styles.line} />}
    </ThrottledPressable>
  ));
}

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 2,
    backgroundColor: Color.Grayscale_8,
  },
});
