/*
 * Draws the toast that `toastStore` holds, or nothing. The store's timer decides when a toast
 * leaves; the animation here only fits its fades into the same duration. When `keyboardTop` is
 * given, the layer ends at that height, so distances from the bottom are counted from there.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

import { Color, Radius, Style } from '@/theme';

import { keyboard } from '../keyboard';
import { toastStore } from './toast';
import type { ShownToast } from './types';

const FADE = 200;

const styles = StyleSheet.create({
  layer: {
    ...Style({ position: { t: 0, b: 0, l: 0, r: 0 }, item: 'center', flex: 'center', z: 100 }),
    pointerEvents: 'none',
  },
  box: Style({ position: {}, maxW: '90%', px: 14, py: 12, r: Radius.md }),
  text: Style({ t: 'c1-r', tColor: Color.White, tx: 'center' }),
});

const place = (position: number) => {
  // The sign picks the edge: -42 gives `bottom: 42` and 30 gives `top: 30`, while 0 leaves the box
  // to the layer's own layout.
  if (position < 0) return { bottom: -position };
  return position > 0 ? { top: position } : undefined;
};

function ToastBox({ options, position, duration }: ShownToast) {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: FADE,
        useNativeDriver: Platform.OS !== 'web',
      });
    // The fades are part of the duration: 2000 ms become 200 in, 1600 still and 200 out. Below 400
    // ms the delay is 0 and the toast is taken away before the last fade ends.
    const animation = Animated.sequence([
      fade(1),
      Animated.delay(Math.max(0, duration - 2 * FADE)),
      fade(0),
    ]);
    animation.start();
    return () => animation.stop();
  }, [opacity, duration]);

  return (
    <Animated.View
      accessibilityLiveRegion="polite"
      style={[
        styles.box,
        { backgroundColor: options.backgroundColor ?? Color.Scrim_70 },
        options.style,
        place(position),
        { opacity },
      ]}
    >
      <Animated.Text
        allowFontScaling={false}
        lineBreakStrategyIOS="hangul-word"
        style={[styles.text, options.textStyle]}
      >
        {options.text}
      </Animated.Text>
    </Animated.View>
  );
}

/** Drawn once, by the app's root, above all screens. */
export function ToastOverlay() {
  const shown = useSyncExternalStore(toastStore.subscribe, toastStore.get, toastStore.get);
  const keyboardTop = keyboard.useTop();
  if (!shown) return null;
  // With the handle as key, a toast that directly replaces another gets a new box, whose opacity
  // starts at 0 again.
  return (
    <View
      style={[styles.layer, keyboardTop !== undefined && { bottom: 'auto', height: keyboardTop }]}
    >
      <ToastBox key={shown.handle} {...shown} />
    </View>
  );
}
