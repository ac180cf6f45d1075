import type { City, State } from '@/records/codes';
import type { RegionChoice } from '@/records/selection';
import { sameId } from '@/utils/ids';

const isSame = (a: RegionChoice | undefined, b: RegionChoice) =>
  !!a &&
  sameId(a.state.id, b.state.id) &&
  (a.city ? sameId(a.city.id, b.city?.id) : !b.city) &&
  (a.town ? sameId(a.town.id, b.town?.id) : !b.town);

/** What can be chosen in a city, or in a state while no city is current. */
export function choiceRows(value: RegionChoice | undefined, state: State, city?: City) {
  const ofState: RegionChoice = {
    state: { id: state.id, name: state.name, shortName: state.shortName ?? '' },
  };
  const row = (name: string, choice: RegionChoice) => ({
    name,
    choice,
    selected: isSame(value, choice),
  });
  if (!city) return [row(`${state.shortName || state.name} 전체`, ofState)];

  const ofCity = { ...ofState, city: { id: city.id, name: city.name } };
  return [
    row(`${city.name} 전체`, ofCity),
    ...city.towns.map(({ id, name }) => row(name, { ...ofCity, town: { id, name } })),
  ];
}
