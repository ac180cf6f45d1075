/*
 * Works out the next selection after a press on a state, a city or a town. A missing or empty list
 * means that all of the region is chosen, so a whole region has to be spelled out before a part
 * can be taken from it. The toggles find the state's entry, let a helper work out its new cities
 * and pass these to `withCities`, which replaces, adds or removes the entry.
 */
import type { City, State, Town } from '@/records/codes';
import type { RegionSelection, SelectedCity, SelectedState } from '@/records/selection';
import { sameId } from '@/utils/ids';

import { find, isWholeState, other, withCities } from './selection';

// The rules of the picker that goes down to towns. What is added comes first.

const stateOf = ({ id, name, shortName, orderSeq }: State) => ({ id, name, shortName, orderSeq });
/**
 * Leaves out the table's own `towns`, which in a selection would read as chosen towns.
 */
const regionOf = ({ id, name, orderSeq }: City | Town) => ({ id, name, orderSeq });

/**
 * The city keeps its place; only added ones go to the front.
 */
const replaceCity = (cities: readonly SelectedCity[], city: SelectedCity) =>
  cities.map((one) => (sameId(one.id, city.id) ? city : one));

export function isWholeCity(entry: SelectedState | undefined, city: City): boolean {
  const cityEntry = find(entry?.cities, city);
  return isWholeState(entry) || (!!cityEntry && !cityEntry.towns?.length);
}

export const isTownTicked = (entry: SelectedState | undefined, city: City, town: Town): boolean =>
  isWholeCity(entry, city) || !!find(find(entry?.cities, city)?.towns, town);

export function toggleState(selection: RegionSelection, state: State): RegionSelection {
  // A state with only some cities is not whole, so a press completes it and drops their list.
  const isWhole = isWholeState(find(selection, state));
  return withCities(selection, stateOf(state), isWhole ? [] : undefined, 'first');
}

/** The cities of the state's entry after a press on the whole city; none for the whole state. */
function citiesAfterCity(entry: SelectedState | undefined, state: State, city: City) {
  // A whole state lists no cities, so they come from the table: of three, the two not pressed
  // remain.
  if (isWholeState(entry)) return other(state.cities, city).map(regionOf);
  const cities = entry?.cities ?? [];
  if (isWholeCity(entry, city)) return other(cities, city);
  const cityEntry = find(cities, city);
  // A city with some towns becomes whole where it stands.
  if (cityEntry) return replaceCity(cities, { ...cityEntry, towns: undefined });
  // A listed city counts even with only some of its towns. With two of three listed, 2 + 1 equals
  // 3 and the state becomes whole.
  const isLast = !!entry && cities.length + 1 === state.cities.length;
  return isLast ? undefined : [regionOf(city), ...cities];
}

function citiesAfterTown(
  entry: SelectedState | undefined,
  state: State,
  city: City,
  town: Town,
): SelectedCity[] {
  // Spells out a whole state, so that one of its cities can be narrowed to towns.
  const cities = isWholeState(entry) ? state.cities.map(regionOf) : (entry?.cities ?? []);
  const cityEntry = find(cities, city);
  if (!cityEntry) return [{ ...regionOf(city), towns: [regionOf(town)] }, ...cities];

  // A whole city is spelled out in the same way, from the table's towns.
  const listed = isWholeCity(entry, city) ? city.towns.map(regionOf) : (cityEntry.towns ?? []);
  if (isTownTicked(entry, city, town)) {
    const towns = other(listed, town);
    // With its last town gone the city goes too, since an empty list would make it whole.
    return towns.length ? replaceCity(cities, { ...cityEntry, towns }) : other(cities, city);
  }
  const towns = [regionOf(town), ...listed];
  // With three of four towns listed, the fourth gives 1 + 3 = 4, and the list is dropped to mark
  // the city whole.
  const isWhole = towns.length === city.towns.length;
  return replaceCity(cities, { ...cityEntry, towns: isWhole ? undefined : towns });
}

export const toggleCity = (selection: RegionSelection, state: State, city: City) =>
  withCities(
    selection,
    stateOf(state),
    citiesAfterCity(find(selection, state), state, city),
    'first',
  );

export const toggleTown = (selection: RegionSelection, state: State, city: City, town: Town) =>
  withCities(
    selection,
    stateOf(state),
    citiesAfterTown(find(selection, state), state, city, town),
    'first',
  );

/**
 * Sorts a copy, as `sort` works in place. A row without `orderSeq` counts as 0, and equal rows
 * keep their order.
 */
const inOrder = <Row extends { orderSeq?: number }>(rows: readonly Row[]): Row[] =>
  [...rows].sort((a, b) => (a.orderSeq ?? 0) - (b.orderSeq ?? 0));

/** As the code table orders the regions. */
export const sorted = (selection: RegionSelection): RegionSelection =>
  inOrder(selection).map((state) => ({
    ...state,
    cities:
      state.cities &&
      inOrder(state.cities).map((city) => ({ ...city, towns: city.towns && inOrder(city.towns) })),
  }));
