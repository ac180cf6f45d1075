/*
 * Draws a trigger, three dots unless `button` is given, and on a press opens a box of entries over
 * the page. The items become elements while the trigger renders; the press hands them to
 * `usePopUp`, which measures the trigger and lets `placeMenu` find the spot. Choosing a default
 * entry closes the menu through `MenuEntry` and then calls the item's `onPress`.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Pressable } from '@/platform/pressable';
import { Color, Font, Style } from '@/theme';

import { CustomIcon } from '../icons/CustomIcon';
import { KebabIcon } from '../icons/pictures';
import { ScrollView } from '../native';
import { placeMenu } from './place';
import { MenuEntry, usePopUp } from './PopUp';

export interface ContextMenuItem {
  name: string;
  onPress?: () => void;
  /** Only greys the entry: its `onPress` may tell why the action is off. */
  disabled?: boolean;
}

interface Props<Item extends ContextMenuItem> {
  menus: Item[];
  /** The trigger, instead of three dots. */
  button?: ReactNode;
  buttonSize?: number;
  triggerSize?: number;
  scrollable?: boolean;
  /** Draws one entry. */
  menuProvider?: ComponentType<Item>;
  /**
   * Styles the view around the trigger, while `triggerStyle` goes to the pressable itself, which
   * is what gets measured.
   */
  containerStyle?: StyleProp<ViewStyle>;
  triggerStyle?: StyleProp<ViewStyle>;
  /** The options box; callers set its width. */
  wrapperStyle?: StyleProp<ViewStyle>;
  menuStyle?: StyleProp<TextStyle>;
}

function DefaultItem({
  name,
  onPress,
  disabled,
  style,
}: ContextMenuItem & { style?: StyleProp<TextStyle> }) {
  // The colour is all that `disabled` changes: the entry still closes the menu and calls
  // `onPress`.
  const tColor = disabled ? Color.Grayscale_4 : Color.Grayscale_8;
  return (
    <MenuEntry
      name={name}
      onSelect={() => void onPress?.()}
      style={[styles.option, style]}
      textStyle={[Font.style.Body2_R, Style({ tColor })]}
    />
  );
}

export function ContextMenu<Item extends ContextMenuItem>({
  menus,
  button,
  buttonSize = 18,
  triggerSize = 24,
  scrollable,
  menuProvider: Entry,
  containerStyle,
  triggerStyle,
  wrapperStyle,
  menuStyle,
}: Props<Item>) {
  const [trigger, openMenu] = usePopUp();
  // A `menuProvider` gets the item's fields but not `menuStyle`. It also has to close the menu
  // itself, for instance by drawing a `MenuEntry`, since the closing happens there.
  const entries = menus.map((item, index) =>
    Entry ? (
      <Entry key={index} {...item} />
    ) : (
      <DefaultItem key={index} {...item} style={menuStyle} />
    ),
  );
  // The menu gets the entries of the latest render before the press; later renders hand it no new
  // ones. With the default `buttonSize` the box opens 18 + 8 = 26 below the trigger's top.
  const open = () =>
    openMenu(scrollable ? <ScrollView>{entries}</ScrollView> : entries, {
      place: placeMenu(buttonSize + 8),
      style: [styles.box, wrapperStyle],
    });
  return (
    <View style={containerStyle}>
      <Pressable
        ref={trigger}
        role="button"
        aria-label="더보기"
        style={[styles.trigger, triggerStyle]}
        onPress={open}
      >
        {button ?? <CustomIcon icon={KebabIcon} size={triggerSize} />}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  trigger: { padding: 2 },
  box: {
    ...Style({ w: 200, py: 6, b: 1, r: 8, bgColor: Color.White }),
    boxShadow: '3px 3px 4px rgba(0, 0, 0, 0.08)',
  },
  option: Style({ px: 16, py: 10, t: 'b2-r' }),
});
