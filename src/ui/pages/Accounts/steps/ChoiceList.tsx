/*
 * Renders a list of single answers as radio items and reports the code of the touched one. It
 * keeps no choice itself: the caller passes the chosen code in, and the selected mark is worked
 * out from it at each render.
 */
import type { SelectorItem } from '@/records/selection';
import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { SelectorContainer } from '@/ui/components/selectors/SelectorContainer';
import type { Id } from '@/utils/ids';

interface Props<Code extends Id> {
  items: readonly SelectorItem<Code>[];
  /**
   * Compared with `===`, so 1 does not match '1'.
   */
  chosen?: Code;
  /**
   * Skipped for an item without a code; a code of 0 still gets through, as only undefined is held
   * back.
   */
  onChosen: (code: Code) => void;
}

/**
 * The chosen styles come last in each array, so they override the colours and leave the size
 * alone.
 */
const Choice = ({ name, selected }: SelectorItem) => (
  <Column style={[styles.choice, selected && styles.chosen]}>
    <Text style={[styles.name, selected && styles.chosenName]}>{name}</Text>
  </Column>
);

/** Answers that go on at a touch, also when the touched one was chosen before. */
export const ChoiceList = <Code extends Id>({ items, chosen, onChosen }: Props<Code>) => (
  <SelectorContainer
    items={items.map((item) => ({ ...item, selected: item.code === chosen }))}
    itemRole="radio"
    itemProvider={Choice}
    itemContainerStyle={styles.list}
    onItemSelected={({ code }) => code !== undefined && onChosen(code)}
  />
);

const styles = {
  list: Style({ g: 10, mt: 24 }),
  choice: Style({ layout: ['center'], h: 52, r: 8, b: 1, bColor: Color.Grayscale_3 }),
  chosen: { borderColor: Color.ZuzodiRizuz },
  name: Style({ t: 'h3-r', tColor: Color.Grayscale_8 }),
  chosenName: { color: Color.ZuzodiRizuz },
};
