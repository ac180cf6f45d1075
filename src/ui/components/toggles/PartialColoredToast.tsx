/*
 * Shows a bar with one text and a second, pressable one, and fades it as `isVisible` changes. The
 * opacity follows the prop through an animation, while a second state keeps the bar mounted until
 * the fade out has ended. No timer hides it: the caller must turn `isVisible` off.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { Color, Radius, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  isVisible: boolean;
  text1?: string;
  /** A second text, which can be pressed. */
  text2?: string;
  text2Style?: StyleProp<TextStyle>;
  onText2Press?: () => void;
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 15, right: 15, bottom: 110 },
  box: Style({ bgColor: Color.Scrim_70, r: Radius.md, py: 12, px: 14 }),
  text1: Style({ layout: ['fit'], t: 'c1-r', tColor: Color.White, tx: 'left' }),
  text2: { textAlign: 'right' },
});

const FADE = 200;

/** Lies over the page that draws it, which can be used beside its box. */
export function PartialColoredToast({ isVisible, text1, text2, text2Style, onText2Press }: Props) {
  // Starts at 0, so a toast that is visible from the first render fades in too.
  const [opacity] = useState(() => new Animated.Value(0));
  const [isThere, setThere] = useState(isVisible);

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isVisible ? 1 : 0,
      duration: FADE,
      useNativeDriver: Platform.OS !== 'web',
    });
    // A stopped fade reports `finished` as false, so after a quick change of `isVisible` the old
    // fade can't unmount the bar that the new one is showing.
    fade.start(({ finished }) => finished && setThere(isVisible));
    return () => fade.stop();
  }, [isVisible, opacity]);

  if (!isVisible && !isThere) return null;
  return (
    <Animated.View style={[styles.place, { opacity }]}>
      <Row style={styles.box}>
        <Text style={styles.text1} role="status">
          {text1}
        </Text>
        <ThrottledPressable hitSlop={12} onPress={() => onText2Press?.()}>
          <Text style={[styles.text2, text2Style]}>{text2}</Text>
        </ThrottledPressable>
      </Row>
    </Animated.View>
  );
}
