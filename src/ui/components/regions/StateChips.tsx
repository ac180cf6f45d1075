import { type ComponentRef, memo, useMemo, useRef } from 'react';
import { View } from 'react-native';

import type { State } from '@/records/codes';
import { Color, Font, Radius, Style } from '@/theme';
import { sameId } from '@/utils/ids';

import { ScrollView } from '../native';
import { LabelSelectorItem, type LabelSelectorItemProps } from '../selectors/LabelSelectorItem';
import { RadioButtonContainer } from '../selectors/RadioButtonContainer';

interface Props {
  states: readonly State[];
  /** The current state. */
  stateId?: string;
  onSelect: (stateId: string) => void;
  /** The name of the current state. */
  selectColor?: string;
}

const band = Style({ bb: 1, bColor: Color.Grayscale_3 });
const row = Style({ layout: ['row'], px: 10 });
const chip = Style({ my: 20, r: Radius.xl });

export const StateItem = (item: LabelSelectorItemProps) => (
  <LabelSelectorItem {...item} textStyle={Font.style.Caption1_R} style={chip} />
);

/** The states side by side, to look into one of them. */
export const StateChips = memo(function StateChips({
  states,
  stateId,
  onSelect,
  selectColor = Color.ZuzodiRizuz_D1,
}: Props) {
  const items = useMemo(
    () =>
      states.map(({ id, name, shortName }) => ({
        code: id,
        name: shortName || name,
        selected: sameId(id, stateId),
        selectColor,
      })),
    [states, stateId, selectColor],
  );

  const line = useRef<ComponentRef<typeof ScrollView>>(null);
  // The names are short, so all chips are about as wide. The one before shows that there are more.
  const showCurrent = (width: number) => {
    const before = items.findIndex(({ selected }) => selected) - 1;
    if (before > 0) line.current?.scrollTo({ x: (width / items.length) * before, animated: false });
  };
  return (
    <View style={band}>
      <ScrollView ref={line} horizontal onContentSizeChange={showCurrent}>
        <RadioButtonContainer
          items={items}
          itemProvider={StateItem}
          itemContainerStyle={row}
          onItemSelected={({ code }) => onSelect(code)}
        />
      </ScrollView>
    </View>
  );
});
