/*
 * Draws a chip as a bordered box around its name, with colours picked by `selected` and
 * `disabled`. It keeps no state and handles no presses, so both are left to whatever stands around
 * it. The badge variant passes a dot as `children`, which lands after the label in the same box.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import type { SelectorItem } from '@/records/selection';
import { Color, Font, Style } from '@/theme';

import { Text } from '../native';
import { Dot } from '../text/Dot';

/** The colours of a chip. */
export interface LabelStyle {
  selectLabelColor?: string;
  unselectLabelColor?: string;
  selectBorderColor?: string;
  unselectBorderColor?: string;
  selectColor?: string;
  unselectColor?: string;
  disabledTextColor?: string;
}

export interface LabelSelectorItemProps extends SelectorItem, LabelStyle {
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A chip. Being disabled shows in its label only. */
export function LabelSelectorItem({
  name,
  selected,
  disabled,
  selectLabelColor = Color.ZuzodiRizuz_L2,
  unselectLabelColor = Color.White,
  selectBorderColor = Color.ZuzodiRizuz,
  unselectBorderColor = Color.Grayscale_3,
  selectColor = Color.ZuzodiRizuz,
  unselectColor = Color.Grayscale_6,
  disabledTextColor = Color.Grayscale_3,
  textStyle,
  style,
  children,
}: LabelSelectorItemProps) {
  // The caller's `style` follows this in the array, so a background or border colour given there
  // wins over both looks.
  const look = {
    backgroundColor: selected ? selectLabelColor : unselectLabelColor,
    borderColor: selected ? selectBorderColor : unselectBorderColor,
  };
  // `disabled` outranks this for the label: a chip both selected and disabled keeps its selected
  // background and border, but its text takes `disabledTextColor`. As the colour stands last in
  // the text's styles, one set in `textStyle` has no effect.
  const color = selected ? selectColor : unselectColor;
  return (
    <View style={[chip, look, style]}>
      <Text
        style={[Font.style.Body2_R, textStyle, { color: disabled ? disabledTextColor : color }]}
      >
        {name}
      </Text>
      {children}
    </View>
  );
}

export const LabelSelectorItemWithBadge = ({
  badgeEnabled,
  ...props
}: LabelSelectorItemProps & { badgeEnabled?: boolean }) => (
  <LabelSelectorItem {...props}>
    {badgeEnabled === true && <Dot size={3} color={Color.ZidudiVov} style={badge} />}
  </LabelSelectorItem>
);

const chip = Style({ mx: 5, my: 6, px: 14, py: 5, r: 20, b: 1 });
const badge = Style({ position: { t: 5, r: 8 } });
