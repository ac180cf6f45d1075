/*
 * Draws a consent row: a checkbox with its title and, if there is something to read, a link to
 * view it. The tick is not kept here, so the row changes only when the parent passes a new
 * selected value.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Color, Font, Layout, Style } from '@/theme';
import { UnderlineTextButton } from '@/ui/components/buttons/UnderlineTextButton';
import { CustomIcon } from '@/ui/components/icons/CustomIcon';
import { CheckBoxOffIcon, CheckBoxOnIcon } from '@/ui/components/icons/pictures';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  title: string;
  selected: boolean;
  /**
   * Gets the wanted new value, the opposite of selected, not the current one.
   */
  onChange: (selected: boolean) => void;
  /** Adds the link to what is agreed to. */
  onViewPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Checkbox and link are siblings, so pressing the link does not tick the box. textStyle comes last
 * in the title's styles and so overrides the grey of an unticked row.
 */
export const SelectableItem = ({
  title,
  selected,
  onChange,
  onViewPress,
  style,
  textStyle,
}: Props) => (
  <Row style={style}>
    <Row
      role="checkbox"
      aria-checked={selected}
      aria-label={title}
      style={styles.item}
      onPress={() => onChange(!selected)}
    >
      <CustomIcon
        icon={selected ? CheckBoxOnIcon : CheckBoxOffIcon}
        size={22}
        color={selected ? Color.ZuzodiRizuz : Color.Grayscale_4}
      />
      <Text style={[styles.title, !selected && { color: Color.Grayscale_6 }, textStyle]}>
        {title}
      </Text>
    </Row>
    {onViewPress && (
      <UnderlineTextButton
        title="보기"
        label={`${title} 보기`}
        color={Color.Grayscale_6}
        textStyle={Font.style.Caption1_R}
        onPress={onViewPress}
      />
    )}
  </Row>
);

const styles = {
  item: [Layout.fit, Style({ item: 'start', g: 8, py: 8 })],
  title: [Font.style.Body2_R, Layout.fit, Style({ mt: 1 })],
};
