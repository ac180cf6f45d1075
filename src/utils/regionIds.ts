import type { RegionSelection } from '@/records/selection';

const isSet = <Value>(id: Value | undefined): id is Value => !!id;

/**
 * The regions of a search by their ids, each at the depth to which it was chosen: a state without
 * cities is a whole state. With `toTowns`, a city gives the towns that were chosen in it.
 */
export function regionIds(regions: RegionSelection = [], toTowns = false) {
  const states = regions.filter(({ cities }) => !cities?.length);
  const cities = regions.flatMap((state) => state.cities ?? []);
  const hasTowns = ({ towns }: (typeof cities)[number]) => toTowns && !!towns?.length;
  return {
    stateIds: states.map(({ id }) => id).filter(isSet),
    cityIds: cities
      .filter((city) => !hasTowns(city))
      .map(({ id }) => id)
      .filter(isSet),
    townIds: cities
      .filter(hasTowns)
      .flatMap(({ towns = [] }) => towns.map(({ id }) => id))
      .filter(isSet),
  };
}

/**
 * The cities of a search, and the states that were chosen as a whole. A search that began with an
 * own request holds a nameless region where that had none.
 */
export const regionNames = (regions: RegionSelection = []): { name: string }[] =>
  regions
    .flatMap(({ name, shortName = name, cities }) =>
      cities?.length ? cities : { name: `${shortName} 전체` },
    )
    .filter(({ name }) => name);
