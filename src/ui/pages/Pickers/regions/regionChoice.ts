/*
 * Lists the rows of a picker that takes a single region, and tells whether a row is the one
 * chosen. Each row carries its finished choice, so nothing is looked up after a press.
 */
import type { City, State } from '@/records/codes';
import type { RegionChoice } from '@/records/selection';
import { sameId } from '@/utils/ids';

import { wholeStateName } from './selection';

/**
 * Both must end at the same level: 서울 with 강남구 differs from 서울 alone, whichever comes first.
 */
export const isSameChoice = (a: RegionChoice | undefined, b: RegionChoice) =>
  !!a &&
  sameId(a.state.id, b.state.id) &&
  (a.city ? sameId(a.city.id, b.city?.id) : !b.city) &&
  (a.town ? sameId(a.town.id, b.town?.id) : !b.town);

interface ChoiceRow {
  name: string;
  choice: RegionChoice;
}

/** What can be chosen in a city, or in a state while no city is current. */
export function choiceRows(state: State, city?: City): ChoiceRow[] {
  const ofState: RegionChoice = {
    state: { id: state.id, name: state.name, shortName: state.shortName ?? '' },
  };
  if (!city) return [{ name: wholeStateName(state), choice: ofState }];

  // Each town's choice builds on this one, so it names its state and city too.
  const ofCity = { ...ofState, city: { id: city.id, name: city.name } };
  return [
    { name: `${city.name} 전체`, choice: ofCity },
    ...city.towns.map(({ id, name }) => ({ name, choice: { ...ofCity, town: { id, name } } })),
  ];
}
