/*
 * Draws the rows of a radio list: a plain one with mark and label, and a box with room for an icon
 * and descriptions. Both get their label colour from `labelColor` and keep no state, so the choice
 * comes in through `selected`. `disabled` reaches the mark alone and leaves the label as it is.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { SelectorItem } from '@/records/selection';
import { Color, Radius, Space, Style } from '@/theme';

import { Row } from '../layout/Row';
import { Text } from '../native';
import { RadioButton } from './RadioButton';

export interface RadioButtonItemProps extends SelectorItem {
  selectTextColor?: string;
  /** Where `selectTextColor` is missing. */
  selectColor?: string;
  unselectTextColor?: string;
  /** Where `unselectTextColor` is missing. */
  unselectColor?: string;
  backgroundColor?: string;
  itemStyle?: StyleProp<ViewStyle>;
}

/**
 * Tries the text colour, then the general colour, then a grey of the theme, within the set that
 * fits `selected`. A selected row given only `selectColor` skips the missing `selectTextColor` and
 * uses `selectColor`; its unselect colours play no part.
 */
const labelColor = ({ selected, ...colors }: RadioButtonItemProps) =>
  selected
    ? (colors.selectTextColor ?? colors.selectColor ?? Color.Grayscale_8)
    : (colors.unselectTextColor ?? colors.unselectColor ?? Color.Grayscale_6);

export function RadioButtonItem(props: RadioButtonItemProps) {
  // `itemStyle` is applied after `backgroundColor`, so a background set in both places comes from
  // `itemStyle`.
  const { name, selected, disabled, backgroundColor = Color.White, itemStyle } = props;
  return (
    <View style={[styles.row, { backgroundColor }, itemStyle]}>
      <RadioButton selected={selected} disabled={disabled} />
      <Text style={[styles.label, { color: labelColor(props) }]}>{name}</Text>
    </View>
  );
}

export interface RadioButtonItemWithDescProps extends RadioButtonItemProps {
  /** After the label. */
  titleIcon?: ReactNode;
  /** Below the label. */
  desc?: ReactNode;
  /** At the bottom of the box, from edge to edge. */
  bottomDesc?: ReactNode;
  /** Makes the row of the label the control, where the description holds one of its own. */
  onPress?: () => void;
}

export function RadioButtonItemWithDesc(props: RadioButtonItemWithDescProps) {
  const { name, selected, disabled, backgroundColor = Color.White, itemStyle, onPress } = props;
  // Undefined without `onPress`, and spreading that adds no properties, so the title row has no
  // role of its own. With `onPress`, `!!` turns a missing `selected` into false, so that the row
  // still states that it is unchecked.
  const control = onPress && ({ role: 'radio', 'aria-checked': !!selected, onPress } as const);
  return (
    <View style={[styles.box, { backgroundColor }, itemStyle]}>
      <View style={styles.block}>
        <Row {...control} style={styles.title}>
          <RadioButton selected={selected} disabled={disabled} />
          <Text style={[styles.titleText, { color: labelColor(props) }]}>{name}</Text>
          {props.titleIcon}
        </Row>
        {props.desc}
      </View>
      {props.bottomDesc}
    </View>
  );
}

const styles = {
  row: Style({ layout: ['row'], p: Space.lg, r: Radius.md }),
  label: Style({ layout: ['fit'], t: 'b1-r', ml: 10 }),
  box: { borderRadius: Radius.md },
  block: Style({ m: 20 }),
  title: { alignItems: 'stretch' },
  titleText: Style({ t: 'b1-r', mt: -2, ml: 8, shrink: 1 }),
} as const;
