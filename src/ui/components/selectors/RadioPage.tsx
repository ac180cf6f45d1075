/*
 * Shows a titled page with a scrolling list of framed radio rows. A press moves the mark within
 * the list and then calls `onChosen`, whose handler has to do the leaving.
 */
import type { SelectorItem } from '@/records/selection';
import { Color, Layout } from '@/theme';
import type { Id } from '@/utils/ids';

import { PageView } from '../layout/PageView';
import { ScrollView } from '../native';
import { RadioButtonContainer } from './RadioButtonContainer';
import { RadioButtonItem } from './RadioButtonItem';
import { SelectorStyles } from './SelectorStyles';

interface Props<Code extends Id> {
  title: string;
  items: SelectorItem<Code>[];
  onChosen: (item: SelectorItem<Code>) => void;
}

/**
 * Kept outside the page because it is used as a component: a new function on each draw would mount
 * the rows afresh.
 */
const FramedItem = (item: SelectorItem) => (
  <RadioButtonItem
    {...item}
    selectTextColor={Color.ZuzodiRizuz}
    itemStyle={[SelectorStyles.roundedItem, item.selected && { borderColor: Color.ZuzodiRizuz }]}
  />
);

/** A page that asks for one of a few, and is left by the answer. */
export const RadioPage = <Code extends Id>({ title, items, onChosen }: Props<Code>) => (
  <PageView title={title}>
    <ScrollView style={Layout.fit}>
      <RadioButtonContainer items={items} itemProvider={FramedItem} onItemSelected={onChosen} />
    </ScrollView>
  </PageView>
);
