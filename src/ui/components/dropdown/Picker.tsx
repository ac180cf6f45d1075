/*
 * Lets the user pick one entry of a list from a pop-up menu and keeps that choice in its own
 * state. The first choice and each later change of the list go through choiceIn, while a press on
 * an entry sets the choice directly. Either way an effect on `chosen` reports it, so there is a
 * single path to `onItemSelected`. The parent can't set the choice afterwards except by what it
 * puts in the list.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/platform/pressable';
import type { SelectorItem } from '@/records/selection';
import { Color, Font, Radius, Style, ThemeDefaults } from '@/theme';
import type { Id } from '@/utils/ids';

import { placeList } from '../menu/place';
import { MenuEntry, usePopUp } from '../menu/PopUp';
import { ScrollView } from '../native';
import { choiceIn } from './choice';
import { PickerButton, type PickerButtonProps } from './PickerButton';

interface Props<Item extends SelectorItem> extends Pick<
  PickerButtonProps,
  'placeholder' | 'disabled' | 'textStyle' | 'iconColor'
> {
  items: Item[];
  initialItemCode?: Id;
  /**
   * Told every new choice, the first one included; a choice that the list drops is not reported.
   */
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
    overflow: 'hidden',
  },
  option: Style({ h: 50, px: 16, py: 0, flex: 'center', bb: 1, bColor: Color.Grayscale_2 }),
});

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
  const [trigger, openMenu] = usePopUp();
  const header = useSafeAreaInsets().top + ThemeDefaults.Size.HeaderHeight;
  // With no choice yet this looks for `initialItemCode`, so a list that loads late still works:
  // `[]` with code 3 chooses nothing, and the entry with code 3 is chosen once it arrives.
  const choose = (chosen?: Item) => choiceIn(items, chosen, initialItemCode, needValueInitialize);
  const [chosen, setChosen] = useState<Item | undefined>(() => choose());
  // The list that the choice was last checked against. Comparing it during render drops an
  // outdated choice before it is ever shown, which an effect would do one paint late. `setChecked`
  // is what ends the repeat; without it React would render again without end. A parent that builds
  // a new array on each render costs an extra pass, but a choice that stays keeps its record and
  // is not reported again.
  const [checked, setChecked] = useState(items);
  if (checked !== items) {
    setChecked(items);
    setChosen(choose(chosen));
  }

  // Runs by identity of the record: pressing the entry that is already chosen changes nothing and
  // reports nothing.
  useEffect(() => {
    if (chosen) onItemSelected?.(chosen);
    // Another handler is no new choice.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [chosen]);

  // The entries are built at the press, from the list of that render. A press on one only sets the
  // state; the effect above does the reporting.
  const open = () =>
    openMenu(
      <ScrollView>
        {items.map((item, index) => (
          <MenuEntry
            key={index}
            name={item.name}
            onSelect={() => setChosen(item)}
            style={styles.option}
            textStyle={Font.style.Caption1_R}
          />
        ))}
      </ScrollView>,
      { place: placeList(header), style: [styles.box, wrapperStyle] },
    );

  // PickerButton gets no `onPress`, so it draws a plain view and the outer Pressable, which also
  // anchors the menu, takes the press. `defaultValue` goes in as a value and so has the colour of
  // a real choice, unlike the placeholder.
  return (
    <View style={style}>
      <Pressable
        ref={trigger}
        role="button"
        disabled={disabled || items.length === 0}
        onPress={open}
      >
        <PickerButton
          value={chosen?.name ?? defaultValue}
          placeholder={placeholder}
          disabled={disabled}
          textStyle={textStyle}
          iconColor={iconColor}
          style={containerStyle}
        />
      </Pressable>
    </View>
  );
}
