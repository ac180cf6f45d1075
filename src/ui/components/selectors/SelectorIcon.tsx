import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Color, Space } from '@/theme';

import { type GlyphName, VectorIcon } from '../icons/VectorIcon';

export interface SelectorIconProps {
  icon: GlyphName;
  /** `icon` when missing: then only the colour changes. */
  selectIcon?: GlyphName;
  selected?: boolean;
  selectColor?: string;
  unselectColor?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** The mark of a choice, such as "md-square-outline" and "md-checkbox". */
export function SelectorIcon({
  icon,
  selectIcon = icon,
  selected,
  selectColor = Color.ZuzodiRizuz,
  unselectColor = Color.Grayscale_4,
  size = 20,
  style,
}: SelectorIconProps) {
  return (
    <View style={[{ marginRight: Space.md }, style]}>
      <VectorIcon
        name={selected ? selectIcon : icon}
        size={size}
        color={selected ? selectColor : unselectColor}
      />
    </View>
  );
}
