import type { State } from '@/records/codes';
import type { RegionSelection, SelectedCity, SelectedState } from '@/records/selection';
import type { Id } from '@/utils/ids';
import { sameId } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

/** No rule changes a selection in place: it may still be the caller's. */

export const find = <Row extends { id: Id }>(
  rows: readonly Row[] | undefined,
  { id }: { id: Id },
) => rows?.find((row) => sameId(row.id, id));

export const other = <Row extends { id: Id }>(rows: readonly Row[], { id }: { id: Id }): Row[] =>
  rows.filter((row) => !sameId(row.id, id));

/** What the row that stands for all of a state says. */
export const wholeStateName = ({ name, shortName }: State) => `${shortName || name} 전체`;

export const isWholeState = (entry?: SelectedState) => !!entry && !entry.cities?.length;

/**
 * The selection with other cities in the entry of a state. Without a list the state is whole, an
 * empty one takes it out. `add` says where a new entry stands.
 */
export function withCities(
  selection: RegionSelection,
  state: SelectedState,
  cities: SelectedCity[] | undefined,
  add: 'first' | 'last',
): RegionSelection {
  if (cities?.length === 0) return other(selection, state);
  if (find(selection, state))
    return selection.map((entry) => (sameId(entry.id, state.id) ? { ...entry, cities } : entry));
  const entry = { ...state, cities };
  return add === 'first' ? [entry, ...selection] : [...selection, entry];
}

/** A chosen region: a whole state, a city of it or a town of that. */
export interface Member {
  name: string;
  state: Id;
  city?: Id;
  town?: Id;
}

/** The chosen regions, as they are named. */
export function membersOf(selection: RegionSelection): Member[] {
  const names = Parser.selectedStatesToName(selection);
  return selection
    .flatMap(({ id: state, cities }): Omit<Member, 'name'>[] =>
      cities?.length
        ? cities.flatMap(({ id: city, towns }) =>
            towns?.length ? towns.map(({ id: town }) => ({ state, city, town })) : { state, city },
          )
        : [{ state }],
    )
    .map((member, index) => ({ ...member, name: names[index] }));
}

const withoutId = <Row extends { id: Id }>(
  rows: readonly Row[] | undefined,
  id: Id,
  change: (row: Row) => Row | undefined,
): Row[] => (rows ?? []).flatMap((row) => (sameId(row.id, id) ? (change(row) ?? []) : row));

/** Takes a region out, and with it the city and the state in which nothing is left. */
export const withoutMember = (
  selection: RegionSelection,
  { state, city, town }: Omit<Member, 'name'>,
): RegionSelection =>
  withoutId(selection, state, (entry) => {
    if (city === undefined) return undefined;
    const cities = withoutId(entry.cities, city, (cityEntry) => {
      if (town === undefined) return undefined;
      const towns = other(cityEntry.towns ?? [], { id: town });
      return towns.length ? { ...cityEntry, towns } : undefined;
    });
    return cities.length ? { ...entry, cities } : undefined;
  });
