import type { SelectorItem } from '@/records/selection';
import type { Id } from '@/utils/ids';

/** What stays chosen when a picker gets a list, or is chosen at first. */
export function choiceIn<Item extends SelectorItem>(
  items: Item[],
  chosen: Item | undefined,
  initialCode: Id | undefined,
  needsSelected: boolean,
): Item | undefined {
  const code = chosen ? chosen.code : initialCode;
  const found = items.find((item) => item.code === code && (!needsSelected || item.selected));
  return found && (chosen ?? found);
}
