import type { City, State } from '@/records/codes';
import type { RegionSelection } from '@/records/selection';

import { find, isWholeState, type Member, other, withCities } from './selection';

// The rules of the picker whose deepest regions are cities.

const named = ({ id, name, shortName }: State) => ({ id, name, shortName });
const cityOf = ({ id, name }: City) => ({ id, name });

/** With one way of saying that a state is whole. */
export const opened = (selection: RegionSelection): RegionSelection =>
  selection.map(({ cities, ...state }) => (cities?.length ? { ...state, cities } : state));

export function toggleState(selection: RegionSelection, state: State): RegionSelection {
  const isWhole = isWholeState(find(selection, state));
  return withCities(selection, named(state), isWhole ? [] : undefined, 'last');
}

export function isCityTicked(selection: RegionSelection, state: State, city: City): boolean {
  const entry = find(selection, state);
  return isWholeState(entry) || !!find(entry?.cities, city);
}

/** The city just ticked stands first; with the last one the state becomes whole. */
export function toggleCity(selection: RegionSelection, state: State, city: City): RegionSelection {
  const ticked = state.cities.filter((one) => isCityTicked(selection, state, one));
  const next = isCityTicked(selection, state, city) ? other(ticked, city) : [city, ...ticked];
  const isWhole = next.length === state.cities.length;
  return withCities(selection, named(state), isWhole ? undefined : next.map(cityOf), 'last');
}

/** The chosen regions, with the towns that another picker chose under the name of their city. */
export const cityMembersOf = (selection: RegionSelection): Member[] =>
  selection.flatMap(({ id: state, name, shortName = name, cities }) =>
    cities?.length
      ? cities.map((city) => ({ name: `${shortName} ${city.name}`, state, city: city.id }))
      : { name: `${shortName} 전체`, state },
  );
