import type { ReactNode } from 'react';
import { type Role, type StyleProp, View, type ViewStyle } from 'react-native';

import { Pressable } from '@/platform/pressable';
import type { SelectorItem } from '@/records/selection';
import { Color, Style } from '@/theme';

import { Divider } from '../labels/Divider';
import { ScrollView, Text } from '../native';

export type { SelectorItem };

/** Draws one item; gets all its fields as properties. */
export type ItemProvider<Item extends SelectorItem> = (item: Item) => ReactNode;

export interface SelectorProps<Item extends SelectorItem> {
  items: readonly Item[];
  /** Gets the pressed item with `selected` turned round. What is drawn next is up to the caller. */
  onItemSelected: (item: Item) => void;
  itemProvider?: ItemProvider<Item>;
  itemContainerStyle?: StyleProp<ViewStyle>;
  itemWrapperStyle?: StyleProp<ViewStyle>;
  dividerVisible?: boolean;
  /** What an item is to a screen reader. */
  itemRole?: Role;
}

const PlainItem = ({ name }: SelectorItem) => <Text style={plain}>{name}</Text>;

function Items<Item extends SelectorItem>({
  items,
  onItemSelected,
  itemProvider: ItemView = PlainItem,
  itemWrapperStyle,
  dividerVisible,
  itemRole = 'checkbox',
}: SelectorProps<Item>) {
  return items.map((item, index) => (
    <Pressable
      key={index}
      role={itemRole}
      aria-label={item.name}
      aria-checked={!!item.selected}
      aria-disabled={!!item.disabled}
      style={itemWrapperStyle}
      onPress={() => !item.disabled && onItemSelected({ ...item, selected: !item.selected })}
    >
      <ItemView {...item} />
      {dividerVisible && <Divider width="100%" color={Color.Grayscale_2} style={divider} />}
    </Pressable>
  ));
}

/** A list of choices that keeps no state: it draws the items and reports each press. */
export function SelectorContainer<Item extends SelectorItem>(props: SelectorProps<Item>) {
  return (
    <View role={groupOf(props)} style={props.itemContainerStyle}>
      <Items {...props} />
    </View>
  );
}

export function ScrollSelectorContainer<Item extends SelectorItem>(props: SelectorProps<Item>) {
  return (
    <ScrollView role={groupOf(props)} contentContainerStyle={props.itemContainerStyle}>
      <Items {...props} />
    </ScrollView>
  );
}

const groupOf = ({ itemRole }: { itemRole?: Role }) =>
  itemRole === 'radio' ? 'radiogroup' : undefined;

const plain = Style({ t: 'b1-r', w: '100%', p: 12 });
const divider = Style({ my: 5 });
