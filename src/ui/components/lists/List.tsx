import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

import { useRowNets } from './RowNet';

/** A list that draws only the rows in view, with the app's way of scrolling. */
export function List<Item>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) {
  return (
    <FlashList
      bounces={false}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      // The keyboard closes, and the row still takes the press.
      keyboardShouldPersistTaps="handled"
      {...props}
      renderItem={useRowNets(props.renderItem)}
    />
  );
}
