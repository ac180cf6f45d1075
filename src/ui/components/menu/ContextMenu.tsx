import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Menu, MenuOption, MenuOptions, MenuTrigger } from 'react-native-popup-menu';

import { Pressable } from '@/platform/pressable';
import { Color, Font, Style } from '@/theme';

import { CustomIcon } from '../icons/CustomIcon';
import { KebabIcon } from '../icons/pictures';
import { ScrollView, Text } from '../native';
import { MenuList } from './MenuList';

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
  const tColor = disabled ? Color.Grayscale_4 : Color.Grayscale_8;
  return (
    <MenuOption
      onSelect={() => void onPress?.()}
      customStyles={{ OptionTouchableComponent: Pressable }}
      accessibilityRole="menuitem"
      style={[styles.option, style]}
    >
      <Text style={[Font.style.Body2_R, Style({ tColor })]}>{name}</Text>
    </MenuOption>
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
  const entries = menus.map((item, index) =>
    Entry ? (
      <Entry key={index} {...item} />
    ) : (
      <DefaultItem key={index} {...item} style={menuStyle} />
    ),
  );
  return (
    <Menu style={containerStyle}>
      <MenuTrigger
        style={[styles.trigger, triggerStyle]}
        customStyles={{ TriggerTouchableComponent: Pressable }}
        accessibilityRole="button"
        accessibilityLabel="더보기"
      >
        {button ?? <CustomIcon icon={KebabIcon} size={triggerSize} />}
      </MenuTrigger>
      <MenuOptions
        optionsContainerStyle={[styles.box, { marginTop: buttonSize + 8 }, wrapperStyle]}
        customStyles={{ optionsWrapper: styles.shrink }}
      >
        <MenuList>{scrollable ? <ScrollView>{entries}</ScrollView> : entries}</MenuList>
      </MenuOptions>
    </Menu>
  );
}

const styles = StyleSheet.create({
  trigger: { padding: 2 },
  box: {
    ...Style({ py: 6, b: 1, r: 8, bgColor: Color.White }),
    shadowOpacity: 0.08,
    elevation: 2,
  },
  shrink: { flexShrink: 1 },
  option: Style({ px: 16, py: 10, t: 'b2-r' }),
});
