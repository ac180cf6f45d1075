/*
 * Holds the rules for choosing regions as a list of entries. A state is held either as single
 * cities or as one entry without a city, and both toggles work out the new city ids and let
 * withCities rebuild that state's entries. The lists passed in are not changed.
 */
import type { State } from '@/records/codes';
import { type Id, sameId } from '@/utils/ids';

interface Named<RegionId extends Id> {
  id: RegionId;
  name: string;
}

/** A city, or without one a whole state. */
export interface RegionEntry {
  state: Named<string>;
  city?: Named<number>;
}

const isOf =
  ({ id }: Pick<State, 'id'>) =>
  (entry: RegionEntry) =>
    sameId(entry.state.id, id);

export const isWholeChosen = (entries: RegionEntry[], state: Pick<State, 'id'>) =>
  entries.filter(isOf(state)).some(({ city }) => !city);

/**
 * A whole state counts as having each of its cities chosen.
 */
export const isCityChosen = (entries: RegionEntry[], state: Pick<State, 'id'>, cityId: Id) =>
  entries.filter(isOf(state)).some(({ city }) => !city || sameId(city.id, cityId));

/** The entries once the state holds these cities; all of them are the state itself. */
function withCities(entries: RegionEntry[], state: State, cityIds: readonly Id[]): RegionEntry[] {
  const others = entries.filter((entry) => !isOf(state)(entry));
  const { id, name, cities } = state;
  if (cityIds.length === cities.length) return [...others, { state: { id, name: `${name} 전체` } }];
  // Filtering the state's own cities keeps their order, whatever the order of the presses.
  const chosen = cities.filter((city) => cityIds.includes(city.id));
  const entryOf = ({ id: cityId, name: cityName }: (typeof cities)[number]) => ({
    state: { id, name },
    city: { id: cityId, name: cityName },
  });
  return [...others, ...chosen.map(entryOf)];
}

export const toggleWhole = (entries: RegionEntry[], state: State) =>
  withCities(entries, state, isWholeChosen(entries, state) ? [] : state.cities.map(({ id }) => id));

export function toggleCity(entries: RegionEntry[], state: State, cityId: Id) {
  const wasChosen = isCityChosen(entries, state, cityId);
  const ids = state.cities.map(({ id }) => id);
  // From a whole state with cities 1 and 2, pressing 1 leaves [2], so the single entry is split up
  // again.
  return withCities(
    entries,
    state,
    ids.filter((id) => (sameId(id, cityId) ? !wasChosen : isCityChosen(entries, state, id))),
  );
}
