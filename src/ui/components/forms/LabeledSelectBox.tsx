import type { SelectorItem } from '@/records/selection';

import { Picker } from '../dropdown/Picker';
import { LabeledBox, type LabeledBoxProps } from './LabeledBox';

interface Props extends LabeledBoxProps {
  items?: SelectorItem[];
  /** Shown until a choice is made. */
  defaultItem?: SelectorItem;
  onItemSelected?: (item: SelectorItem) => void;
}

const none: SelectorItem[] = [];

/** A choice from a short list that opens in its place, with its label. */
export const LabeledSelectBox = ({
  items = none,
  defaultItem,
  onItemSelected,
  disabled,
  ...row
}: Props) => (
  <LabeledBox {...row} isGroup>
    <Picker
      items={items}
      defaultValue={defaultItem?.name}
      disabled={disabled}
      onItemSelected={onItemSelected}
    />
  </LabeledBox>
);
