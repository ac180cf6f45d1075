/*
 * Lets a tutor choose whether a trial lesson is paid, free or not offered. The chosen state is
 * read from the class info and a press saves it at once, with no copy kept in this component.
 */
import type { SelectorItem } from '@/records/selection';
import type { DemoClassState } from '@/records/tutor';
import { saveClassInfo } from '@/state/changes/tutors';
import { Layout, Style } from '@/theme';
import { FormHeader } from '@/ui/components/forms/FormHeader';
import { Section } from '@/ui/components/layout/Section';
import {
  RadioButtonItem,
  type RadioButtonItemProps,
} from '@/ui/components/selectors/RadioButtonItem';
import { SelectorContainer } from '@/ui/components/selectors/SelectorContainer';

import { useClassInfo } from '../shared/introduction';

const states: SelectorItem<DemoClassState>[] = [
  { code: 'pay', name: '유료' },
  { code: 'free', name: '무료' },
  { code: 'impossible', name: '불가능' },
];

/**
 * Defined outside the component, so its identity stays the same between renders and React doesn't
 * mount the buttons anew each time.
 */
const Item = (item: RadioButtonItemProps) => <RadioButtonItem {...item} itemStyle={styles.item} />;

export function DemoClassSection() {
  // Marks the item whose code matches; while the state is undefined, none is selected. A press
  // sends this single field.
  const { demoClassState } = useClassInfo();
  return (
    <Section>
      <FormHeader label="시범 과외" />
      <SelectorContainer
        itemRole="radio"
        items={states.map((item) => ({ ...item, selected: item.code === demoClassState }))}
        itemProvider={Item}
        itemContainerStyle={styles.row}
        itemWrapperStyle={Layout.fit}
        onItemSelected={({ code }) => void saveClassInfo({ demoClassState: code })}
      />
    </Section>
  );
}

const styles = {
  row: Style({ layout: ['row'] }),
  item: { padding: 0 },
};
