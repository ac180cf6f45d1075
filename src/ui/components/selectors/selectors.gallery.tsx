/*
 * Gives the gallery its examples of the selectors, each a name with a function that draws it. The
 * list examples send one of the two arrays below through a container. Where the report of a press
 * matters, it is held in state as JSON and printed under the list, which shows how the containers
 * differ: `SelectorContainer` leaves its items as they were, while `RadioButtonContainer` also
 * moves the choice.
 */
import { useState } from 'react';

import type { SelectorItem } from '@/records/selection';
import { Color } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Row } from '../layout/Row';
import { Text } from '../native';
import { ChipLine } from './ChipLine';
import { LabelSelectorItem, LabelSelectorItemWithBadge } from './LabelSelectorItem';
import { RadioButton } from './RadioButton';
import { RadioButtonContainer } from './RadioButtonContainer';
import { RadioButtonItem, RadioButtonItemWithDesc } from './RadioButtonItem';
import { SelectorContainer } from './SelectorContainer';
import { SelectorIcon } from './SelectorIcon';
import { SelectorStyles } from './SelectorStyles';

/**
 * One item each that is chosen, free and disabled. Pressing the third reports nothing, because a
 * row checks `disabled` first.
 */
const grades: SelectorItem<number>[] = [
  { code: 1, name: '초등', selected: true },
  { code: 2, name: '중등' },
  { code: 3, name: '고등', disabled: true },
];

/**
 * Codes start at 0 and names at 1, so the chosen code 7 reads "8학년". That is far enough along for
 * a narrow screen to need scrolling.
 */
const years: SelectorItem<number>[] = Array.from({ length: 12 }, (_, code) => ({
  code,
  name: `${code + 1}학년`,
  selected: code === 7,
}));

export default {
  title: '선택 목록',
  items: [
    {
      name: 'ChipLine',
      // Without the row direction the chips would stand below one another, the default in React
      // Native.
      render: () => (
        <ChipLine>
          <RadioButtonContainer
            items={years}
            itemProvider={LabelSelectorItem}
            itemContainerStyle={{ flexDirection: 'row' }}
            onItemSelected={() => {}}
          />
        </ChipLine>
      ),
    },
    {
      name: 'SelectorContainer',
      // Pressing "초등" prints `selected` as false every time, since `grades` itself never changes.
      render: function Plain() {
        const [pressed, setPressed] = useState('');
        return (
          <>
            <SelectorContainer
              items={grades}
              dividerVisible
              onItemSelected={(item) => setPressed(JSON.stringify(item))}
            />
            <Text>{pressed}</Text>
          </>
        );
      },
    },
    {
      name: 'RadioButtonContainer',
      // The first press on "중등" moves the mark there and prints `selected` as true. A second press
      // prints false, although the mark stays.
      render: function Radio() {
        const [pressed, setPressed] = useState('');
        return (
          <>
            <RadioButtonContainer
              items={grades}
              onItemSelected={(item) => setPressed(JSON.stringify(item))}
            />
            <Text>{pressed}</Text>
          </>
        );
      },
    },
    {
      name: 'RadioButtonItemWithDesc, SelectorStyles',
      // The item gets no `onPress` of its own, so the row of the container remains the control.
      render: () => (
        <RadioButtonContainer
          items={grades}
          itemWrapperStyle={SelectorStyles.roundedItem}
          itemProvider={(item) => (
            <RadioButtonItemWithDesc {...item} desc={<Text>주 2회, 회당 2시간</Text>} />
          )}
          onItemSelected={() => {}}
        />
      ),
    },
    {
      name: 'LabelSelectorItem, LabelSelectorItemWithBadge',
      // These stand outside a container and so do not react to presses. The third shows a chosen
      // box with a disabled label.
      render: () => (
        <Row>
          <LabelSelectorItem name="월요일" />
          <LabelSelectorItem name="화요일" selected />
          <LabelSelectorItem name="수요일" selected disabled />
          <LabelSelectorItemWithBadge name="목요일" badgeEnabled />
        </Row>
      ),
    },
    {
      name: 'RadioButton, SelectorIcon',
      // The last icon has no `selectIcon` and keeps its glyph when selected.
      render: () => (
        <Row style={{ gap: 8 }}>
          <RadioButton />
          <RadioButton selected />
          <RadioButton selected disabled />
          <SelectorIcon icon="md-square-outline" selectIcon="md-checkbox" />
          <SelectorIcon icon="md-square-outline" selectIcon="md-checkbox" selected />
          <SelectorIcon icon="checkmark" selected selectColor={Color.ZidudiVov} />
        </Row>
      ),
    },
    {
      name: 'RadioButtonItem',
      render: () => (
        <RadioButtonItem name="직접 만날게요" selected backgroundColor={Color.Grayscale_1} />
      ),
    },
  ],
} satisfies GallerySection;
