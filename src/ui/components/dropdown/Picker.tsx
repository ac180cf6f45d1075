import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Menu, MenuOption, MenuOptions, MenuTrigger } from 'react-native-popup-menu';

import { Pressable } from '@/platform/pressable';
import type { SelectorItem } from '@/records/selection';
import { Color, Font, Radius, Style } from '@/theme';
import type { Id } from '@/utils/ids';

import { MenuList } from '../menu/MenuList';
import { ScrollView, Text } from '../native';
import { choiceIn } from './choice';
import { DropDownBox } from './DropDownBox';
import { PickerButton, type PickerButtonProps } from './PickerButton';

interface Props<Item extends SelectorItem> extends Pick<
  PickerButtonProps,
  'placeholder' | 'disabled' | 'textStyle' | 'iconColor'
> {
  items: Item[];
  initialItemCode?: Id;
  /** Told every new choice, the first one included; a choice that the list drops is not reported. */
  onItemSelected?: (item: Item) => void;
  /** The list must also mark the choice as `selected`. */
  needValueInitialize?: boolean;
  /** Shown while nothing is chosen. */
  defaultValue?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The options box. */
  wrapperStyle?: StyleProp<ViewStyle>;
  icon?: unknown;
  iconSize?: unknown;
}

const styles = StyleSheet.create({
  box: {
    ...Style({ py: 6, b: 1, bColor: Color.Grayscale_3, r: Radius.md, bgColor: Color.White }),
    maxHeight: '50%',
    overflow: 'hidden',
  },
  shrink: { flexShrink: 1 },
  option: Style({ h: 50, px: 16, py: 0, flex: 'center', bb: 1, bColor: Color.Grayscale_2 }),
});

const trigger = { TriggerTouchableComponent: Pressable };
const option = { OptionTouchableComponent: Pressable };

export function Picker<Item extends SelectorItem>({
  items,
  initialItemCode,
  onItemSelected,
  needValueInitialize = false,
  defaultValue,
  style,
  containerStyle,
  wrapperStyle,
  placeholder,
  disabled,
  textStyle,
  iconColor,
}: Props<Item>) {
  const choose = (chosen?: Item) => choiceIn(items, chosen, initialItemCode, needValueInitialize);
  const [chosen, setChosen] = useState<Item | undefined>(() => choose());
  const [checked, setChecked] = useState(items);
  if (checked !== items) {
    setChecked(items);
    setChosen(choose(chosen));
  }

  useEffect(() => {
    if (chosen) onItemSelected?.(chosen);
    // Another handler is no new choice.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [chosen]);

  return (
    <Menu style={style} renderer={DropDownBox}>
      <MenuTrigger
        disabled={disabled || items.length === 0}
        customStyles={trigger}
        accessibilityRole="button"
      >
        <PickerButton
          value={chosen?.name ?? defaultValue}
          placeholder={placeholder}
          disabled={disabled}
          textStyle={textStyle}
          iconColor={iconColor}
          style={containerStyle}
        />
      </MenuTrigger>
      <MenuOptions
        optionsContainerStyle={[styles.box, wrapperStyle]}
        customStyles={{ optionsWrapper: styles.shrink }}
      >
        <MenuList>
          <ScrollView>
            {items.map((item, index) => (
              <MenuOption
                key={index}
                customStyles={option}
                accessibilityRole="menuitem"
                style={styles.option}
                onSelect={() => setChosen(item)}
              >
                <Text style={Font.style.Caption1_R}>{item.name}</Text>
              </MenuOption>
            ))}
          </ScrollView>
        </MenuList>
      </MenuOptions>
    </Menu>
  );
}
