/*
 * Draws items as pressable rows and reports a press as a copy of the item with `selected` turned
 * round. The two containers differ in the view they put around `Items`, which gives its rows one
 * lasting press handler and a shared `look`, so that unchanged rows can skip a draw. A press shows
 * only once the caller passes changed items. Inside a `ChipLine`, a selected row also reports its
 * place in order to be scrolled into view.
 */
import { memo, type ReactNode, useCallback, useLayoutEffect, useRef } from 'react';
import { type Role, type StyleProp, View, type ViewStyle } from 'react-native';

import { Pressable } from '@/platform/pressable';
import type { SelectorItem } from '@/records/selection';
import { Color, Style } from '@/theme';

import { Divider } from '../labels/Divider';
import { ScrollView, Text } from '../native';
import { useInView } from './ChipLine';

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

type Look<Item extends SelectorItem> = Omit<
  SelectorProps<Item>,
  'items' | 'onItemSelected' | 'itemContainerStyle'
>;

interface RowProps<Item extends SelectorItem> {
  item: Item;
  look: Look<Item>;
  onPress: (item: Item) => void;
}

/**
 * Compares one level deep. `{ code: 1, name: 'A' }` built twice counts as the same, but a field
 * holding a newly made function, array or element counts as a change and redraws the row.
 */
const hasSameFields = (a: object, b: object) => {
  const fields = Object.entries(b);
  return (
    fields.length === Object.keys(a).length &&
    fields.every(([key, value]) => Object.is(value, (a as Record<string, unknown>)[key]))
  );
};

/** Callers build their lists afresh for each drawing: what counts is what the items say. */
const Row = memo(
  function Row<Item extends SelectorItem>({ item, look, onPress }: RowProps<Item>) {
    // `itemProvider` is rendered as a component type, so a function written anew on each draw
    // mounts the item's content again and loses any state in it.
    const { itemProvider: ItemView = PlainItem, itemRole = 'checkbox' } = look;
    const onLayout = useInView(!!item.selected);
    return (
      <Pressable
        role={itemRole}
        aria-label={item.name}
        aria-checked={!!item.selected}
        aria-disabled={!!item.disabled}
        style={look.itemWrapperStyle}
        onLayout={onLayout}
        onPress={() => !item.disabled && onPress({ ...item, selected: !item.selected })}
      >
        <ItemView {...item} />
        {look.dividerVisible && <Divider width="100%" color={Color.Grayscale_2} style={divider} />}
      </Pressable>
    );
  },
  (before, next) =>
    hasSameFields(before.item, next.item) &&
    hasSameFields(before.look, next.look) &&
    before.onPress === next.onPress,
) as <Item extends SelectorItem>(props: RowProps<Item>) => ReactNode;

function Items<Item extends SelectorItem>({
  items,
  onItemSelected,
  itemProvider,
  itemWrapperStyle,
  dividerVisible,
  itemRole,
}: SelectorProps<Item>) {
  // Lets `press` stay the same function while the caller's handler changes. Rows that skipped a
  // draw still reach the newest handler this way, not the one from when they were last drawn.
  const latest = useRef(onItemSelected);
  useLayoutEffect(() => {
    latest.current = onItemSelected;
  });
  const press = useCallback((item: Item) => latest.current(item), []);
  // A new object each time, yet equal for the rows, which compare its fields.
  const look = { itemProvider, itemWrapperStyle, dividerVisible, itemRole };
  // Keys are positions, so missing or repeated codes do not clash. After a reordering, a row's
  // state stays with the position and not with the item.
  return items.map((item, index) => <Row key={index} item={item} look={look} onPress={press} />);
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
