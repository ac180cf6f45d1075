import { chipsIn, chipTexts, type Criteria, type FilterChoice } from './criteria';
import type { FilterChip } from './FilterBar';

/** A chip for each criterion of a table, which must have the same ones on each draw. */
export function useChips<Filter, More>(
  criteria: Criteria<Filter, More>,
  choice: FilterChoice<Filter> & More,
): FilterChip[] {
  const { filter } = choice;
  const texts = chipTexts(criteria, filter);
  return chipsIn(criteria).map(({ name, text, isIdle, isOrder, usePicker }) => ({
    name: texts[name] ?? '',
    selected: text(filter) !== undefined,
    isOrder,
    disabled: isIdle?.(filter),
    // The same criteria are the same hooks.
    // eslint-disable-next-line react-hooks/rules-of-hooks
    onPress: usePicker(choice),
  }));
}
