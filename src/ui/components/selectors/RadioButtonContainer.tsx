import type { SelectorItem } from '@/records/selection';

import { RadioButtonItem } from './RadioButtonItem';
import { chooseOne } from './selection';
import { SelectorContainer, type SelectorProps } from './SelectorContainer';
import { useOwnItems } from './useOwnItems';

type Props<Item extends SelectorItem> = Omit<SelectorProps<Item>, 'dividerVisible' | 'itemRole'>;

/**
 * A list with one choice, which it moves by itself. It reports the pressed item with `selected`
 * turned round: false where that one was chosen already.
 */
export function RadioButtonContainer<Item extends SelectorItem>({
  items,
  onItemSelected,
  itemProvider = RadioButtonItem,
  itemContainerStyle,
  itemWrapperStyle,
}: Props<Item>) {
  const [own, setOwn] = useOwnItems(items);
  return (
    <SelectorContainer
      items={own}
      itemRole="radio"
      itemProvider={itemProvider}
      itemContainerStyle={itemContainerStyle}
      itemWrapperStyle={itemWrapperStyle}
      onItemSelected={(item) => {
        setOwn(chooseOne(own, item.code));
        onItemSelected(item);
      }}
    />
  );
}
