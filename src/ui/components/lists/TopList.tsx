import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useLayoutEffect, useRef } from 'react';

import { List } from './List';

/** A list that returns to its top whenever it shows something else. */
export function TopList<Item>({ topOf, ...props }: FlashListProps<Item> & { topOf: unknown }) {
  const list = useRef<FlashListRef<Item>>(null);
  useLayoutEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [topOf]);
  return <List ref={list} maintainVisibleContentPosition={{ disabled: true }} {...props} />;
}
