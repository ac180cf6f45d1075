/*
 * Draws a box with a title, a switch and a description, plus a button for more where a handler for
 * it is given. It reports presses and leaves the state to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { PressArea } from '@/ui/components/buttons/PressArea';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';
import { SimpleToggleSwitch } from '@/ui/components/toggles/SimpleToggleSwitch';

interface Props {
  labelTitle: string;
  desc: string;
  /**
   * Not flipped here on a press, so the handler is free to ask a question first, as
   * `SafePaymentSwitch` does, and the switch stays put until a new value comes in.
   */
  toggleState?: boolean;
  onPressToggle: () => void;
  /** With it a button leads to more about the setting. */
  onPressBtn?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The row and the switch share one handler, so a press on the title does the same as one on the
 * switch.
 */
export const SwitchItem = ({
  labelTitle,
  desc,
  toggleState,
  onPressToggle,
  onPressBtn,
  containerStyle,
}: Props) => (
  <View style={[styles.box, containerStyle]}>
    <PressArea style={Layout.row} onPress={onPressToggle}>
      <Text style={styles.title}>{labelTitle}</Text>
      <SimpleToggleSwitch
        aria-label={labelTitle}
        toggleState={toggleState}
        onPress={onPressToggle}
      />
    </PressArea>
    <Text style={styles.text}>{desc}</Text>
    {onPressBtn && (
      <TextButton
        {...outline}
        isSmall
        title="자세히 알아보기"
        endIcon="chevron-forward"
        style={styles.more}
        onPress={onPressBtn}
      />
    )}
  </View>
);

/**
 * `self` keeps the button at the start of the column instead of across its full width.
 */
const styles = {
  box: Style({ g: 12, px: 16, py: 15, b: 1, r: 8, bgColor: Color.White }),
  title: [Layout.fit, Style({ t: 'b1-r', tColor: Color.Grayscale_8 })],
  text: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  more: Style({ self: 'start' }),
};
