/*
 * Shows the dropdown parts in the gallery in their main states: chosen, empty and disabled.
 */
import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Picker } from './Picker';
import { PickerButton } from './PickerButton';

const list = Style({ g: 8 });
/**
 * Built once, so Picker sees the same array on every render and has no reason to check its choice
 * again.
 */
const days = Array.from({ length: 31 }, (_, index) => ({
  code: index + 1,
  name: `${index + 1}일`,
}));

export default {
  title: '펼침 목록',
  items: [
    {
      name: 'Picker',
      // The first picker starts at '3일', and its 31 options have to scroll within a height of 200.
      render: () => (
        <Row style={list}>
          <Picker
            items={days}
            initialItemCode={3}
            containerStyle={{ width: 110 }}
            wrapperStyle={{ maxHeight: 200 }}
          />
          <Picker items={days} placeholder="날짜" containerStyle={{ width: 110 }} />
          <Picker items={[]} disabled />
        </Row>
      ),
    },
    {
      name: 'PickerButton',
      // The empty handlers make the first two pressable; the last has none and is a plain view.
      render: () => (
        <Column style={list}>
          <PickerButton placeholder="은행을 선택해주세요" onPress={() => {}} />
          <PickerButton value="신한은행" onPress={() => {}} />
          <PickerButton value="신한은행" disabled />
        </Column>
      ),
    },
  ],
} satisfies GallerySection;
