/*
 * Draws the choices of a check-box sheet in one scroll view, in one of three looks. The sheet's
 * type picks an entry from a table of item component and wrapper styles, and that entry is spread
 * over the list props given to CheckBoxContainer. The chip look keeps its own padding, so it takes
 * no part in the height limit the other two share.
 */
import { useCallback } from 'react';

import type { SelectorItem } from '@/records/selection';
import { Space, Style } from '@/theme';

import { CheckBoxContainer, type CheckBoxProps } from '../checkboxes/CheckBoxContainer';
import { CheckBoxItem, DefaultCheckBoxItem } from '../checkboxes/CheckBoxItem';
import { ScrollView } from '../native';
import { LabelSelectorItem, type LabelStyle } from '../selectors/LabelSelectorItem';
import type { CheckBoxSheetType } from './params';

interface Props extends Pick<
  CheckBoxProps<SelectorItem>,
  'items' | 'onItemSelected' | 'dividerVisible'
> {
  type: CheckBoxSheetType;
  labelStyle?: LabelStyle;
  /** Takes all the room of a body of fixed height. */
  fills: boolean;
}

/** The choices of a check-box sheet. They scroll where there are too many. */
export function CheckBoxSheetList({ type, labelStyle, fills, ...list }: Props) {
  // labelStyle is bound in here because the container's items carry only their own fields. The
  // callback keeps its identity until labelStyle changes; a new function on each render would
  // count as a new component type wherever it is rendered as one, and its items would be mounted
  // afresh.
  const Chip = useCallback(
    (item: SelectorItem) => <LabelSelectorItem {...item} {...labelStyle} />,
    [labelStyle],
  );
  // Keyed by the values of CheckBoxSheetType, so a new type needs an entry here. Without dividers
  // a plain row is held to ROW_HEIGHT; with them its height is left to the item.
  const looks = {
    checkbox: {
      itemProvider: CheckBoxItem,
      itemWrapperStyle: list.dividerVisible ? undefined : styles.row,
    },
    'default-checkbox': {
      itemProvider: DefaultCheckBoxItem,
      itemContainerStyle: styles.boxes,
      itemWrapperStyle: styles.box,
    },
    'label-checkbox': {
      itemProvider: Chip,
      itemContainerStyle: styles.chips,
    },
  };
  // The later style wins: filling lifts the height limit and the top margin of rows but leaves its
  // side padding.
  return (
    <ScrollView
      style={[type !== 'label-checkbox' && styles.rows, fills ? styles.filling : styles.natural]}
    >
      <CheckBoxContainer {...list} {...looks[type]} />
    </ScrollView>
  );
}

/**
 * The limit in rows is counted in this height: 44 * 8.8 = 387.2, which is eight whole rows (352)
 * and 35.2 of the ninth.
 */
const ROW_HEIGHT = 44;

const styles = {
  natural: { flexGrow: 0 },
  filling: { flex: 1, maxHeight: 'auto', marginTop: 0 },
  // The ninth row shows in part, so that one sees there are more.
  rows: { maxHeight: ROW_HEIGHT * 8.8, marginTop: Space.lg, paddingHorizontal: Space.xl },
  row: { height: ROW_HEIGHT, justifyContent: 'center', overflow: 'hidden' },
  boxes: { gap: 8 },
  box: { padding: 8 },
  chips: Style({ layout: ['row'], flex: 'center', wrap: true, p: Space.xl }),
} as const;
