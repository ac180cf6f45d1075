/*
 * Shows the check box lists, a single check row and the footer of chosen items with live state, so
 * that each can be tried by hand. `list` builds the entries that differ only in their props, while
 * the others spell out their own render. They share `places` as a starting point, and presses come
 * back through callbacks that set state local to the entry.
 */
import { useState } from 'react';

import type { SelectorItem } from '@/records/selection';
import type { GallerySection } from '@/ui/gallery/types';

import { Text } from '../native';
import {
  CheckBoxContainer,
  CheckBoxContainerWithExclusiveOption,
  type CheckBoxProps,
} from './CheckBoxContainer';
import { BorderedCheckBoxItem, DefaultCheckBoxItem, LabelCheckBoxItem } from './CheckBoxItem';
import { CheckBoxSelectedFooter } from './CheckBoxSelectedFooter';
import { CheckRow } from './CheckRow';

const places: SelectorItem[] = [
  { code: 'home', name: '학생 집' },
  { code: 'cafe', name: '스터디카페나 도서관처럼 조용히 공부할 수 있는 곳', selected: true },
  { code: 'online', name: '온라인' },
];

/**
 * `props` is spread last, so an entry can replace the items or callbacks set here as well as add
 * to them.
 */
const list = (name: string, props: Partial<CheckBoxProps<SelectorItem>>) => ({
  name,
  render: function List() {
    // Holds what the container last reported, such as "학생 집, 온라인", or the notice set by
    // `onItemNotChanged`.
    const [reported, setReported] = useState('');
    return (
      <>
        <CheckBoxContainer
          items={places}
          onItemSelected={(items) => setReported(items.map((item) => item.name).join(', '))}
          onItemNotChanged={() => setReported('최소 하나')}
          {...props}
        />
        <Text>{reported}</Text>
      </>
    );
  },
});

export default {
  title: '체크박스',
  items: [
    list('CheckBoxItem', { dividerVisible: true, atLeastOneSelected: true }),
    list('DefaultCheckBoxItem', { itemProvider: DefaultCheckBoxItem }),
    list('BorderedCheckBoxItem', {
      itemProvider: BorderedCheckBoxItem,
      itemWrapperStyle: { marginBottom: 8 },
    }),
    list('LabelCheckBoxItem', {
      itemProvider: LabelCheckBoxItem,
      itemContainerStyle: { flexDirection: 'row', flexWrap: 'wrap' },
    }),
    {
      name: 'CheckBoxContainerWithExclusiveOption',
      render: () => (
        <CheckBoxContainerWithExclusiveOption
          items={places}
          exclusiveItem={{ code: 'online', name: '온라인' }}
          onItemSelected={() => {}}
        />
      ),
    },
    {
      name: 'CheckRow',
      render: function Box() {
        const [isChecked, setChecked] = useState(false);
        return (
          <CheckRow name="온라인" isChecked={isChecked} onPress={() => setChecked(!isChecked)} />
        );
      },
    },
    {
      name: 'CheckBoxSelectedFooter, LabelBubble',
      render: function Footer() {
        // Begins with all three places although only one is marked `selected`: the list goes to
        // the footer unfiltered, and each cancel drops one item by its code.
        const [items, setItems] = useState(places);
        return (
          <CheckBoxSelectedFooter
            selectedItems={items}
            onItemCanceled={({ code }) => setItems(items.filter((item) => item.code !== code))}
          />
        );
      },
    },
  ],
} satisfies GallerySection;
