/*
 * Draws a switch from a bar and a round knob, which takes its side and color from `toggleState`.
 * It keeps no state: a press reports the drawn value, and nothing moves until the caller passes
 * another one. `ToggleSwitch` wraps it with state of its own.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Color } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { Dot } from '../text/Dot';

/**
 * `ToggleSwitch` takes the same looks and hands them on untouched, so a new one here reaches both.
 */
export interface ToggleLook {
  activeColor?: string;
  inactiveColor?: string;
  activeBarColor?: string;
  inactiveBarColor?: string;
  width?: number;
  /** The knob's diameter and the control's height. */
  size?: number;
  barHeight?: number;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
}

interface Props extends ToggleLook {
  toggleState?: boolean;
  /** Told the state that is drawn; the caller hands back the next one. */
  onPress?: (toggleState: boolean) => void;
}

const styles = StyleSheet.create({
  control: { justifyContent: 'center' },
  bar: { position: 'absolute', left: 0, right: 0 },
  on: { alignSelf: 'flex-end' },
  off: { alignSelf: 'flex-start' },
});

/** A switch that its caller drives. */
export function SimpleToggleSwitch({
  toggleState = false,
  onPress,
  activeColor = Color.ZuzodiRizuz,
  inactiveColor = Color.Grayscale_5,
  activeBarColor = Color.ZuzodiRizuz_L1,
  inactiveBarColor = Color.Grayscale_3,
  width = 28,
  size = 18,
  barHeight = 12,
  style,
  'aria-label': label,
}: Props) {
  // Half the height rounds the ends fully: 12 gives a radius of 6.
  const bar = {
    height: barHeight,
    borderRadius: barHeight / 2,
    backgroundColor: toggleState ? activeBarColor : inactiveBarColor,
  };
  // With the defaults the knob has 28 - 18 = 10 to travel. It comes after the bar, so it is drawn
  // over it.
  return (
    <View style={style}>
      <ThrottledPressable
        role="switch"
        aria-checked={toggleState}
        aria-label={label}
        hitSlop={10}
        style={[styles.control, { width, height: size }]}
        onPress={() => onPress?.(toggleState)}
      >
        <View style={[styles.bar, bar]} />
        <Dot
          size={size}
          color={toggleState ? activeColor : inactiveColor}
          style={toggleState ? styles.on : styles.off}
        />
      </ThrottledPressable>
    </View>
  );
}
