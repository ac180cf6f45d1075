/*
 * Holds the chosen make-up category and builds the chips that change it. The caller passes its
 * lists under the category codes: their rows light the badges, and a switch reloads the list it
 * turns to.
 */
import { useState } from 'react';

import type { SelectorItem } from '@/records/selection';
import { Style } from '@/theme';
import { LabelSelectorItemWithBadge } from '@/ui/components/selectors/LabelSelectorItem';
import { SelectorContainer } from '@/ui/components/selectors/SelectorContainer';

import type { MakeUpFilter } from '../../params';
import { makeUpCategories } from './makeUpCategories';

interface List {
  rows?: readonly unknown[];
  reload: () => unknown;
}

interface ChipItem extends SelectorItem<MakeUpFilter> {
  badgeEnabled: boolean;
}

/** Which make-up lessons show, with the chips to choose by. */
export function useMakeUpCategory(
  isTutor: boolean,
  lists: Partial<Record<MakeUpFilter, List>>,
  landingSub?: MakeUpFilter,
) {
  const categories = makeUpCategories(isTutor);
  // A code of the other side isn't found and falls back to the first category: a tutor landing on
  // 'wait_payment' starts at 'before_settlement'. This runs on mount only, so a later landingSub
  // changes nothing.
  const [code, setCode] = useState(
    () => (categories.find((one) => one.code === landingSub) ?? categories[0]).code,
  );
  const show = (next: MakeUpFilter) => {
    if (next === code) return;
    setCode(next);
    void lists[next]?.reload();
  };
  // The category is looked up among this side's codes, so show must be given one of them.
  return {
    category: categories.find((one) => one.code === code)!,
    show,
    chips: (
      <SelectorContainer<ChipItem>
        items={categories.map((one) => ({
          code: one.code,
          name: one.name,
          selected: one.code === code,
          badgeEnabled: !!lists[one.code]?.rows?.length,
        }))}
        itemRole="radio"
        itemProvider={LabelSelectorItemWithBadge}
        itemContainerStyle={chipRow}
        onItemSelected={(item) => item.code && show(item.code)}
      />
    ),
  };
}

const chipRow = Style({ layout: ['row'], px: 11, pt: 10, pb: 4 });
