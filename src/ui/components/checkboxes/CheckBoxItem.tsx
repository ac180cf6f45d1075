/*
 * Draws one choice of a list in four looks: a plain row, a bordered row, a square box before the
 * name, and a filled chip. None of them keeps state or handles a press; `selected` and the colours
 * come in as props, and whatever surrounds the item reacts to the press. The first three share
 * `nameStyle`, so a chosen name looks alike in them, while the chip colours its name and its
 * ground separately.
 */
import { memo } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import type { SelectorItem } from '@/records/selection';
import { Color, Layout, Radius, Space, Style } from '@/theme';

import { Text } from '../native';
import { SelectorIcon } from '../selectors/SelectorIcon';
import { CheckBox } from './CheckBox';

export interface CheckBoxItemProps extends SelectorItem {
  selectColor?: string;
  unselectColor?: string;
}

/**
 * A chosen name changes its text style from `b1-r` to `b1-m` as well as its colour. The colours
 * fall back only when null or undefined.
 */
const nameStyle = ({ selected, selectColor, unselectColor }: CheckBoxItemProps) =>
  selected
    ? [styles.chosen, { color: selectColor ?? Color.Grayscale_8 }]
    : [styles.name, { color: unselectColor ?? Color.Grayscale_6 }];

/**
 * Is not drawn again while its props are shallowly equal, so a changed item has to arrive with
 * changed props.
 */
export const CheckBoxItem = memo(function CheckBoxItem(props: CheckBoxItemProps) {
  return (
    <View style={styles.row}>
      <Text style={[Layout.fit, nameStyle(props)]}>{props.name}</Text>
      <CheckBox selected={props.selected} selectColor={props.selectColor} />
    </View>
  );
});

export function BorderedCheckBoxItem(props: CheckBoxItemProps) {
  const { selected, selectColor, unselectColor } = props;
  // A given `selectColor` tints border, name and check mark together. Without it they part: the
  // border turns ZuzodiRizuz, while name and mark take Grayscale_8. `unselectColor` reaches the
  // border and the name, but not the mark.
  const borderColor = selected
    ? (selectColor ?? Color.ZuzodiRizuz)
    : (unselectColor ?? Color.Grayscale_3);
  return (
    <View style={[styles.row, styles.bordered, { borderColor }]}>
      <Text style={[Layout.fit, nameStyle(props)]}>{props.name}</Text>
      <CheckBox selected={selected} selectColor={selectColor} />
    </View>
  );
}

interface DefaultCheckBoxItemProps extends CheckBoxItemProps {
  size?: number;
  /** The name. */
  style?: StyleProp<TextStyle>;
}

/** A square box before the name, which may wrap beside it. */
export const DefaultCheckBoxItem = ({ style, size, ...item }: DefaultCheckBoxItemProps) => (
  <View style={styles.boxRow}>
    <SelectorIcon
      icon="md-square-outline"
      selectIcon="md-checkbox"
      selected={item.selected}
      selectColor={item.selectColor}
      unselectColor={item.unselectColor}
      size={size}
    />
    <Text style={[nameStyle(item), styles.beside, style]}>{item.name}</Text>
  </View>
);

/**
 * Here `selectColor` and `unselectColor` colour the name, and the two label colours fill the chip
 * behind it.
 */
interface LabelCheckBoxItemProps extends CheckBoxItemProps {
  selectLabelColor?: string;
  unselectLabelColor?: string;
  /** A text style such as "b2-r". */
  tStyle?: string;
  style?: StyleProp<ViewStyle>;
}

/** A filled chip. */
export function LabelCheckBoxItem({
  name,
  selected,
  selectColor = Color.White,
  unselectColor = Color.Grayscale_6,
  selectLabelColor = Color.ZuzodiRizuz,
  unselectLabelColor = Color.Grayscale_1,
  tStyle = 'b2-r',
  style,
}: LabelCheckBoxItemProps) {
  // By default a chosen chip is white on ZuzodiRizuz and any other is Grayscale_6 on Grayscale_1.
  // The caller's `style` comes after this fill and can replace it.
  const backgroundColor = selected ? selectLabelColor : unselectLabelColor;
  const tColor = selected ? selectColor : unselectColor;
  return (
    <View style={[styles.chip, { backgroundColor }, style]}>
      <Text style={Style({ t: tStyle, my: Space.xxs, mx: Space.xs, tColor })}>{name}</Text>
    </View>
  );
}

/**
 * `as const` keeps values such as `'row'` as literal types, which the style props demand instead
 * of a plain string.
 */
const styles = {
  row: Style({ layout: ['row'], py: 13, px: Space.xl }),
  bordered: Style({ r: 8, b: 1 }),
  boxRow: { flexDirection: 'row', alignItems: 'flex-start' },
  name: Style({ t: 'b1-r' }),
  chosen: Style({ t: 'b1-m' }),
  // As wide as its words: the row may be no wider than its content.
  beside: { flexShrink: 1, textAlignVertical: 'top' },
  chip: Style({ my: 6, mx: 5, py: 5, px: 14, r: Radius.xl }),
} as const;
