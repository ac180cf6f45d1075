/*
 * Draws up to two rows above a list of files: chips for the parts of a tab, and a button that
 * leads to a page for a finer filter. It holds no state of its own; both rows read the choice
 * passed in and write back through choose and setFilter. A row with nothing to offer is left out.
 */
import { useMemo } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { FilterButton } from '@/ui/components/search/FilterSelector';
import { ChipLine } from '@/ui/components/selectors/ChipLine';
import { LabelSelectorItem } from '@/ui/components/selectors/LabelSelectorItem';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';

import { type CategoryChoice, filterLabel } from './categoryChoice';

/** Narrows a tab down to a part of its category. */
export function CategoryBar({ chips, selected, filter, setFilter, choose }: CategoryChoice) {
  const navigation = useAppNavigation();
  // The selector works with codes, so the id of a category goes in as code and comes back to
  // choose.
  const items = useMemo(
    () => chips.map(({ id, name }) => ({ code: id, name, selected: id === selected.id })),
    [chips, selected.id],
  );
  // This is the chosen chip or, for a tab without chips, the tab itself, so the filter offers only
  // what lies below it.
  const { categories = [] } = selected;
  return (
    <Column>
      {items.length > 0 && (
        <ChipLine contentContainerStyle={styles.chips}>
          <RadioButtonContainer
            items={items}
            itemProvider={LabelSelectorItem}
            itemContainerStyle={styles.line}
            onItemSelected={({ code }) => choose(code)}
          />
        </ChipLine>
      )}
      {categories.length > 0 && (
        <Row style={styles.filter}>
          <FilterButton
            name={filterLabel(filter)}
            selected={filter.length > 0}
            style={styles.button}
            onPress={() =>
              navigation.navigate('SelectSingleLearningContentCategoryPage', {
                categories,
                initialValue: filter,
                onComplete: setFilter,
              })
            }
          />
        </Row>
      )}
    </Column>
  );
}

const styles = {
  chips: Style({ px: 11, pt: 8 }),
  line: Style({ layout: ['row'] }),
  filter: Style({ px: 12, py: 8 }),
  button: Style({ w: 100 }),
};
