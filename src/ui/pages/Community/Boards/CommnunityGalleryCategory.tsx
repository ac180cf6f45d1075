/*
 * Draws the topics of a board as a line of chips and reports the id of the one that is chosen. It
 * keeps no choice of its own: the mark comes from `selectedCategoryId`, which the parent has to
 * update.
 */
import { useMemo } from 'react';

import { Style } from '@/theme';
import { ChipLine } from '@/ui/components/selectors/ChipLine';
import { LabelSelectorItem } from '@/ui/components/selectors/LabelSelectorItem';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';

interface Props {
  commnunityCategory: readonly { id: number; name?: string }[];
  selectedCategoryId: number;
  onPressCategory: (id: number) => void;
}

/** One topic of a board, or all. */
export function CommnunityGalleryCategory({
  commnunityCategory,
  selectedCategoryId,
  onPressCategory,
}: Props) {
  // The id goes to the selector as `code` and comes back under that name. A missing or empty name
  // gets the fallback label.
  const items = useMemo(
    () =>
      commnunityCategory.map(({ id, name }) => ({
        code: id,
        name: name || '노카테고리',
        selected: id === selectedCategoryId,
      })),
    [commnunityCategory, selectedCategoryId],
  );
  return (
    <ChipLine contentContainerStyle={styles.chips}>
      <RadioButtonContainer
        items={items}
        itemProvider={LabelSelectorItem}
        itemContainerStyle={styles.line}
        onItemSelected={({ code }) => onPressCategory(code)}
      />
    </ChipLine>
  );
}

const styles = { chips: Style({ px: 11, py: 2 }), line: Style({ layout: ['row'] }) };
