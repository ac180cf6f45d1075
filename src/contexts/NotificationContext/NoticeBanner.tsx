import { useRef } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { links } from '@/platform/links';
import { Pressable } from '@/platform/pressable';
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Text } from '@/ui/components/native';

import { isSwipeUp, isTap, type Notice } from './notice';

interface Props {
  notice: Notice;
  top: Animated.Value;
  onDismiss: () => void;
}

/** Lies over every screen. A swipe up puts it away, a tap follows it. */
export function NoticeBanner({ notice, top, onDismiss }: Props) {
  const insets = useSafeAreaInsets();
  const start = useRef<number>(undefined);

  const onPressIn = ({ nativeEvent }: GestureResponderEvent) => {
    start.current = nativeEvent.pageY;
  };
  const onPressMove = ({ nativeEvent }: GestureResponderEvent) => {
    if (start.current !== undefined && isSwipeUp(start.current, nativeEvent.pageY)) onDismiss();
  };
  const onPress = ({ nativeEvent }: GestureResponderEvent) => {
    const from = start.current;
    start.current = undefined;
    // A press by keyboard or screen reader has no place.
    const isTapped = from === undefined || isTap(from, nativeEvent.pageY ?? from);
    if (!notice.link || !isTapped) return;
    onDismiss();
    void links.openUrl(notice.link);
  };

  return (
    <Animated.View
      style={[styles.layer, { top: insets.top, marginTop: top }]}
      pointerEvents="box-none"
      role="alert"
    >
      <Pressable
        style={styles.row}
        role="button"
        aria-label={`${notice.title}, ${notice.description}`}
        onPressIn={onPressIn}
        onPressMove={onPressMove}
        onPress={onPress}
      >
        <View style={styles.icon}>
          <VectorIcon name="chatbubble-ellipses" size={24} color={Color.ZuzodiRizuz_D1} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.title} numberOfLines={1}>
            {notice.title}
          </Text>
          <Text style={styles.description} numberOfLines={1}>
            {notice.description}
          </Text>
        </View>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: Style({ position: { l: 0, r: 0 }, z: 10 }),
  row: {
    ...Style({ layout: ['row'], mx: 15, px: 10, py: 6, g: 8, r: 100 }),
    backgroundColor: Color.ZuzodiRizuz_L3,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.12)',
  },
  icon: Style({ p: 6, r: 100, bgColor: Color.White }),
  texts: Style({ layout: ['fit'], pr: 6 }),
  title: Style({ t: 'b2-m' }),
  description: Style({ t: 'c1-r', tColor: Color.Grayscale_7 }),
});
