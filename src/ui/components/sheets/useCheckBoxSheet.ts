import { useAppNavigation } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import type { Id } from '@/utils/ids';

import type { CheckBoxBottomSheetParams } from './params';
import { ShowCheckBoxBottomSheet } from './openers';

/** What every opener takes: the current choices, and who gets the next ones. */
export interface Choices<Item extends SelectorItem = SelectorItem<number>> {
  selectedItemCodes?: readonly Id[];
  onItemSelected: (items: Item[]) => void;
}

/** Returns what opens the sheet. */
export function useCheckBoxSheet<Item extends SelectorItem>(
  params: CheckBoxBottomSheetParams<Item>,
): () => void {
  const navigation = useAppNavigation();
  return () => ShowCheckBoxBottomSheet(navigation, params);
}

export const itemsOf = <ItemId extends Id>(
  rows: readonly { id: ItemId; name?: string }[],
): SelectorItem<ItemId>[] => rows.map(({ id, name = '' }) => ({ code: id, name }));
