/*
 * Draws the chips that stand for filters. `FilterSelector` is the plain chip, and works out its
 * colours from whether it is selected or disabled. `FilterButton` wraps it for filters that open a
 * sheet: it adds a chevron and the layout handler that `useInView` returns for a selected chip
 * that is no order.
 */
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Color, Space, Style } from '@/theme';

import { type GlyphName, VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { useInView } from '../selectors/ChipLine';

interface Props {
  name: string;
  selected?: boolean;
  disabled?: boolean;
  icon?: GlyphName;
  style?: StyleProp<ViewStyle>;
  /**
   * `FilterButton` sets this after the props that it passes on, so a handler given to that one has
   * no effect.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
  onPress?: () => void;
}

const styles = StyleSheet.create({
  chip: Style({ h: 32, mx: 4, px: 12, r: 8, g: Space.sm }),
  name: { ...Style({ t: 'c1-r' }), flexGrow: 1, flexShrink: 1 },
});

/**
 * Disabled goes before selected: a chip that is both gets `Grayscale_4`, and the background below
 * follows the same rule.
 */
const colorOf = ({ selected, disabled }: Props) => {
  if (disabled) return Color.Grayscale_4;
  return selected ? Color.ZuzodiRizuz_D1 : Color.Grayscale_7;
};

/** A chip that shows the value of one filter. */
export function FilterSelector(props: Props) {
  const { name, selected, disabled, icon, style, onLayout, onPress } = props;
  const color = colorOf(props);
  const backgroundColor = selected && !disabled ? Color.ZuzodiRizuz_L2 : Color.Grayscale_1;
  // The background comes after `style`, so a caller can move the chip but not recolour it. A
  // disabled chip gets no press handler.
  return (
    <Row
      aria-disabled={disabled}
      style={[styles.chip, style, { backgroundColor }]}
      onLayout={onLayout}
      onPress={disabled ? undefined : () => onPress?.()}
    >
      <Text numberOfLines={1} style={[styles.name, { color }]}>
        {name}
      </Text>
      {icon && <VectorIcon name={icon} size={16} color={color} />}
    </Row>
  );
}

/** The chip of a filter that opens a sheet. */
export const FilterButton = ({
  icon = 'md-chevron-down',
  isOrder,
  ...props
}: Props & { isOrder?: boolean }) => (
  <FilterSelector {...props} icon={icon} onLayout={useInView(!!props.selected && !isOrder)} />
);
