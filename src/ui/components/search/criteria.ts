import type { FunctionComponent } from 'react';

export interface FilterChoice<Filter> {
  filter: Filter;
  /** Gets what a picker answered, and nothing from one that was closed. */
  change: (changes: Partial<Filter>) => void;
}

/** Chooses by itself, without a picker. */
export type OwnRow<Filter> = FunctionComponent<FilterChoice<Filter>>;

interface Face<Filter> {
  title: string;
  /** What was chosen; nothing while all is let through. */
  text: (filter: Filter) => string | undefined;
}

/** Something to filter by: a chip above the list, and a row on the page of all filters. */
export interface Criterion<Filter, More = unknown> extends Face<Filter> {
  /** Returns what opens its picker. */
  usePicker: (choice: FilterChoice<Filter> & More) => () => void;
  /** Whether it has no effect beside the others. */
  isIdle?: (filter: Filter) => boolean;
  /** It only sorts: there is always an order, and it hides nothing. */
  isOrder?: boolean;
  /** Where the chip says something else. */
  chip?: Partial<Face<Filter>>;
  /** Where the row says something else, also in place of "전체"; `Below` stands under it. */
  row?: Partial<Face<Filter>> & { all?: string; Below?: OwnRow<Filter> };
}

/**
 * Names for each member of a filter its criterion, its own row, or the member that it is chosen
 * with; `null` is chosen elsewhere. One that is forgotten is an error.
 */
export type Criteria<Filter, More = unknown> = {
  [Name in keyof Filter]-?:
    Criterion<Filter, More> | OwnRow<Filter> | (Exclude<keyof Filter, Name> & string) | null;
};

type Entry<Filter, More> = Criterion<Filter, More> | OwnRow<Filter> | string | null;

/** The members that have a row, in the order of the table. */
export const rowsIn = <Filter, More>(criteria: Criteria<Filter, More>) =>
  (Object.entries(criteria) as [keyof Filter & string, Entry<Filter, More>][]).flatMap(
    ([name, entry]) => (entry === null || typeof entry === 'string' ? [] : [{ name, entry }]),
  );

/** The members that have a chip, too. */
export const chipsIn = <Filter, More>(criteria: Criteria<Filter, More>) =>
  rowsIn(criteria).flatMap(({ name, entry }) =>
    typeof entry === 'function' ? [] : [{ name, ...entry }],
  );

type Texts<Filter> = Partial<Record<keyof Filter, string>>;

/** What was chosen, or else what can be. */
export const chipTexts = <Filter, More>(criteria: Criteria<Filter, More>, filter: Filter) =>
  Object.fromEntries(
    chipsIn(criteria).map(({ name, title, text, chip }) => [
      name,
      (chip?.text ?? text)(filter) ?? chip?.title ?? title,
    ]),
  ) as Texts<Filter>;

/** What was chosen, for the page that names each criterion anyway. */
export const rowTexts = <Filter, More>(criteria: Criteria<Filter, More>, filter: Filter) =>
  Object.fromEntries(
    chipsIn(criteria).map(({ name, text, row }) => [
      name,
      (row?.text ?? text)(filter) ?? row?.all ?? '전체',
    ]),
  ) as Texts<Filter>;
