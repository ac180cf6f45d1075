/*
 * Opens a menu in the app's overlay, next to the button that asked for it. `usePopUp` measures the
 * button in the window and shows a `PopUp` there; that one draws its box unseen, measures it and
 * its layer, and asks `place` for the position. A press outside, the back key or a chosen
 * `MenuEntry` hides the overlay again.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  Pressable as Backdrop,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { backKey } from '@/platform/backKey';
import { focusOn } from '@/platform/focus';
import { overlay } from '@/platform/overlay';
import { Pressable } from '@/platform/pressable';
import { Text } from '@/ui/components/native';

import type { Frame, Place } from './place';

interface Options {
  place: Place;
  /** The box: as wide as the button, unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
}

function PopUp({
  button,
  place,
  style,
  children,
}: Options & { button: Frame; children: ReactNode }) {
  const layer = useRef<ViewInstance>(null);
  const list = useRef<ViewInstance>(null);
  const { bottom } = useSafeAreaInsets();
  // Stays undefined until the box has been measured; until then `unplaced` hides the box and lets
  // no touch reach it.
  const [position, setPosition] = useState<ViewStyle>();

  // The back key closes the menu, not the page beneath.
  const close = useEffectEvent(() => {
    overlay.hide();
    return true;
  });
  useEffect(() => backKey.listen(close), []);
  useEffect(() => focusOn(list.current), []);

  // Places the box once. The position may bring a `maxHeight` that changes the layout again, and
  // the early return keeps that from starting another round.
  function putInPlace({ nativeEvent }: LayoutChangeEvent) {
    const { layout } = nativeEvent;
    if (position) return;
    // The layer is measured too, as its origin need not be the window's. The bottom inset is taken
    // off: a height of 800 with an inset of 34 leaves 766 for the menu.
    layer.current?.measureInWindow((x, y, width, height) =>
      setPosition(place(button, layout, { x, y, width, height: height - bottom })),
    );
  }

  return (
    <View ref={layer} style={StyleSheet.absoluteFill}>
      <Backdrop
        testID="menu-outside"
        aria-hidden
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
        onPress={overlay.hide}
      />
      <View
        ref={list}
        role="menu"
        tabIndex={-1}
        onLayout={putInPlace}
        style={[styles.box, { width: button.width }, style, position ?? styles.unplaced]}
      >
        {children}
      </View>
    </View>
  );
}

/** The ref of a button, and what opens a menu there. */
export function usePopUp() {
  const button = useRef<ViewInstance>(null);
  const close = useRef(() => {});
  // Takes an open menu away together with the page that owns its button. Before the first opening
  // `close` does nothing.
  useEffect(() => () => close.current(), []);

  // Measures at each opening, since the button may have moved by scrolling. Without a mounted
  // button nothing opens.
  const open = (entries: ReactNode, options: Options) =>
    button.current?.measureInWindow((x, y, width, height) => {
      close.current = overlay.show(
        <PopUp {...options} button={{ x, y, width, height }}>
          {entries}
        </PopUp>,
      );
    });
  return [button, open] as const;
}

interface EntryProps {
  name: string;
  onSelect: () => void;
  style?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** An entry of an open menu: choosing it closes the menu. */
export const MenuEntry = ({ name, onSelect, style, textStyle }: EntryProps) => (
  <Pressable
    role="menuitem"
    style={style}
    onPress={() => {
      // Hides first: if `onSelect` shows something in the same overlay, hiding afterwards would
      // take that away.
      overlay.hide();
      onSelect();
    }}
  >
    <Text style={textStyle}>{name}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  box: { position: 'absolute', outlineWidth: 0 },
  // A touch on what is not seen yet would choose blindly.
  unplaced: { opacity: 0, pointerEvents: 'none' },
});
