/*
 * Draws the tabs as chips and keeps the highlighted index in its own state, while the owner learns
 * of a choice through onTabSelected. The chips are keyed by name, so names must differ within one
 * bar.
 */
import { useState } from 'react';

import { Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { Row } from '@/ui/components/layout/Row';
import { LabelSelectorItem } from '@/ui/components/selectors/LabelSelectorItem';

import type { TabBarProps } from './DefaultTabBar';

/** A chip for each tab, in the middle of the bar. */
export function ChipTabBar({ tabItems, initialTabIndex = 0, onTabSelected }: TabBarProps) {
  // Read at the first draw only; from then on presses alone move the highlight.
  const [selected, setSelected] = useState(initialTabIndex);
  return (
    <Row style={bar}>
      {tabItems.map(({ name }, index) => (
        <ThrottledPressable
          key={name}
          role="tab"
          aria-selected={index === selected}
          onPress={() => {
            onTabSelected(index);
            setSelected(index);
          }}
        >
          <LabelSelectorItem name={name} selected={index === selected} />
        </ThrottledPressable>
      ))}
    </Row>
  );
}

const bar = Style({ layout: ['fit'], flex: 'center' });
