import type { SelectorItem } from '@/records/selection';

import { SelectorContainer, type SelectorProps } from '../selectors/SelectorContainer';
import { useOwnItems } from '../selectors/useOwnItems';
import { CheckBoxItem } from './CheckBoxItem';
import { chosenOf, pressExclusive, pressItemOrAll } from './selection';

export interface CheckBoxProps<Item extends SelectorItem> extends Omit<
  SelectorProps<Item>,
  'onItemSelected' | 'itemRole'
> {
  /** Gets the chosen items after each press, the one just ticked first. */
  onItemSelected: (items: Item[]) => void;
  /** Refuses a press that would leave nothing chosen. */
  atLeastOneSelected?: boolean;
  /** Runs when a press is refused. */
  onItemNotChanged?: () => void;
}

function useCheckBoxes<Item extends SelectorItem>(
  { items, onItemSelected, atLeastOneSelected, onItemNotChanged }: CheckBoxProps<Item>,
  press: (items: readonly Item[], pressed: Item) => Item[],
) {
  const [own, setOwn] = useOwnItems(items);
  const onPress = (pressed: Item) => {
    const next = press(own, pressed);
    const chosen = chosenOf(next);
    if (atLeastOneSelected && !chosen.length) return onItemNotChanged?.();
    setOwn(next);
    onItemSelected(chosen);
  };
  return { items: own, onItemSelected: onPress };
}

/** A list with any number of choices. An item with the code "ALL" stands for all of them. */
export function CheckBoxContainer<Item extends SelectorItem>(props: CheckBoxProps<Item>) {
  const { itemProvider = CheckBoxItem, ...list } = props;
  return (
    <SelectorContainer
      {...list}
      {...useCheckBoxes(props, pressItemOrAll)}
      itemProvider={itemProvider}
    />
  );
}

type ExclusiveProps<Item extends SelectorItem> = Pick<
  CheckBoxProps<Item>,
  'items' | 'onItemSelected' | 'itemProvider' | 'itemContainerStyle' | 'itemWrapperStyle'
> & {
  /** Leaves nothing else chosen, and goes once something else is. */
  exclusiveItem: Pick<Item, 'code' | 'name'>;
};

export function CheckBoxContainerWithExclusiveOption<Item extends SelectorItem>({
  exclusiveItem,
  itemProvider = CheckBoxItem,
  ...props
}: ExclusiveProps<Item>) {
  const list = useCheckBoxes(props, (items, pressed) =>
    pressExclusive(items, pressed, exclusiveItem.code),
  );
  return <SelectorContainer {...props} {...list} itemProvider={itemProvider} />;
}
