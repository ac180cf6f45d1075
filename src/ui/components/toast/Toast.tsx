/*
 * Draws a message in a box that lies over its parent, at given distances from the edges.
 * `duration` is not read here: how long the toast stays is up to whoever mounts it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Color, Font } from '@/theme';

import { Text } from '../native';

export interface ToastMessage {
  message: string;
  /** Milliseconds. */
  duration: number;
  /** `Scrim_70` when missing. */
  bgColor?: string;
}

/**
 * Distances from the bottom, left and right edges, 0 when missing. `style` is applied after them
 * and can override them.
 */
export interface ToastPosition {
  b?: number;
  l?: number;
  r?: number;
  style?: StyleProp<ViewStyle>;
}

interface Props extends ToastPosition {
  toast: ToastMessage;
}

/**
 * Touches pass through to what lies beneath, as `pointerEvents` is `none`.
 */
export function Toast({ toast, b = 0, l = 0, r = 0, style }: Props) {
  return (
    <View
      style={[styles.place, { bottom: b, left: l, right: r }, style]}
      role="alert"
      pointerEvents="none"
    >
      <View style={[styles.box, { backgroundColor: toast.bgColor ?? Color.Scrim_70 }]}>
        <Text style={styles.message}>{toast.message}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', padding: 16, zIndex: 2 },
  box: { width: '100%', paddingHorizontal: 14, paddingVertical: 12, borderRadius: 8 },
  message: { ...Font.style.Caption1_R, color: Color.White, textAlign: 'center' },
});
