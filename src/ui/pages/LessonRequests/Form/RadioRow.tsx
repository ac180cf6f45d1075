/*
 * Lays out a label with radio buttons beside each other. The caller owns the answer: it passes
 * `chosen` in, each item's `selected` is worked out from it on every render, and a press goes back
 * through `onChosen`.
 */
import type { SelectorItem } from '@/records/selection';
import { Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { RadioButton } from '@/ui/components/selectors/RadioButton';
import { SelectorContainer } from '@/ui/components/selectors/SelectorContainer';

import { FieldRow } from './FieldRow';

/**
 * `Code` ties the items, the chosen code and the callback to one set of codes, so a gender cannot
 * be passed where a state is expected.
 */
interface Props<Code extends string> {
  label: string;
  items: readonly SelectorItem<Code>[];
  chosen?: Code;
  /**
   * Not called for an item whose code is absent or empty.
   */
  onChosen: (code: Code) => void;
}

const Choice = ({ name, selected }: SelectorItem) => (
  <Row style={styles.choice}>
    <RadioButton selected={selected} />
    <Text style={styles.name}>{name}</Text>
  </Row>
);

/** A few answers side by side. */
export const RadioRow = <Code extends string>({ label, items, chosen, onChosen }: Props<Code>) => (
  <FieldRow label={label}>
    <SelectorContainer
      items={items.map((item) => ({ ...item, selected: item.code === chosen }))}
      itemRole="radio"
      itemProvider={Choice}
      itemContainerStyle={styles.choices}
      onItemSelected={({ code }) => code && onChosen(code)}
    />
  </FieldRow>
);

const styles = {
  choices: Style({ layout: ['row'], g: 20 }),
  choice: Style({ g: 6, py: 4 }),
  name: Style({ t: 'b1-r' }),
};
