/*
 * Builds a filter page from a description of its criteria. The page edits its own copy of the
 * filter, and the caller gets that copy through onComplete when the main button answers and
 * closes. Entries that are functions render themselves; the others become a row that opens a
 * picker and shows its current choice as text.
 */
import { useCallback } from 'react';

import { useAnswer } from '@/platform/navigation';
import { useParsableState } from '@/ui/components/search/useParsableState';

import { ListButton } from '../forms/ListButton';
import { type Criteria, type Criterion, type FilterChoice, rowsIn, rowTexts } from './criteria';
import { FilterPage, type FilterPageProps } from './FilterPage';

interface Props<Filter, More> extends Pick<FilterPageProps, 'action' | 'toast'> {
  criteria: Criteria<Filter, More>;
  initialValue?: Filter;
  onComplete?: (filter: Filter) => void;
  /** What "초기화" leaves. */
  reset?: (filter: Filter) => Filter;
  /** What the pickers need beside the filter. */
  more: More;
}

/** All filters of a search. Nothing applies before the main button. */
export function CriteriaPage<Filter extends object, More>({
  criteria,
  initialValue = {} as Filter,
  onComplete,
  reset = () => ({}) as Filter,
  more,
  ...page
}: Props<Filter, More>) {
  const { answerAndClose } = useAnswer();
  // Kept stable while the criteria are the same, since the state hook receives it as an argument.
  const parse = useCallback((value: Filter) => rowTexts(criteria, value), [criteria]);
  const [filter, texts, setFilter] = useParsableState(initialValue, parse);
  // Merges into the filter held at that moment, so two changes in a row both count.
  const change = (changes: Partial<Filter>) => setFilter((held) => ({ ...held, ...changes }));
  // The filter and change come after the extra values, so a key of the same name in more can't
  // replace them.
  const choice = { ...more, filter, change };
  // The reset function is passed as an updater and gets the held filter, so it can keep part of
  // it. The default clears everything.
  return (
    <FilterPage
      {...page}
      onReset={() => setFilter(reset)}
      onComplete={() => answerAndClose(() => onComplete?.(filter))}
    >
      {rowsIn(criteria).map(({ name, entry: Entry }) =>
        typeof Entry === 'function' ? (
          <Entry key={name} filter={filter} change={change} />
        ) : (
          <CriterionRow key={name} criterion={Entry} choice={choice} text={texts[name]} />
        ),
      )}
    </FilterPage>
  );
}

interface RowProps<Filter, More> {
  criterion: Criterion<Filter, More>;
  choice: FilterChoice<Filter> & More;
  text?: string;
}

/**
 * A component of its own because usePicker is a hook: each row then keeps its own hook order,
 * however many rows there are.
 */
function CriterionRow<Filter, More>({ criterion, choice, text }: RowProps<Filter, More>) {
  const { title, isIdle, row, usePicker } = criterion;
  const open = usePicker(choice);
  // An idle criterion can still show its text, but the row is disabled and gets no press handler.
  const isInert = isIdle?.(choice.filter);
  return (
    <ListButton
      title={row?.title ?? title}
      description={text}
      disabled={isInert}
      onPress={isInert ? undefined : open}
    >
      {row?.Below && <row.Below filter={choice.filter} change={choice.change} />}
    </ListButton>
  );
}
