import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useLayoutEffect, useRef } from 'react';

import { List } from './List';
import { useKeptPlace } from './useKeptPlace';

/** A list that returns to its top whenever it shows something else. */
export function TopList<Item>({ topOf, ...props }: FlashListProps<Item> & { topOf: unknown }) {
  const list = useRef<FlashListRef<Item>>(null);
  const { onLayout, goToTop } = useKeptPlace(list);
  useLayoutEffect(goToTop, [goToTop, topOf]);
  return (
    <List
      ref={list}
      onLayout={onLayout}
      maintainVisibleContentPosition={{ disabled: true }}
      {...props}
    />
  );
}
