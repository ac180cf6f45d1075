/*
 * Joins the address table with map coordinates when the module loads, and finds the district
 * nearest to a point. The two maps must be filled before the lists of spots are built, as both
 * lists read them.
 */
import { districts, neighbourhoods } from '@/platform/map/land/names';
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';
import type { AddressIds } from './codes';

/**
 * Somewhere on the map that lies in a known region; a district's middle stands for any town of it.
 */
export interface Spot extends AddressIds {
  latitude: number;
  longitude: number;
}

const cities = new Map<number, { stateId: string; townIds: number[] }>();
const cityOfTown = new Map<number, number>();
for (const state of DefaultCommonCode.addresses) {
  for (const city of state.cities) {
    cities.set(city.id, { stateId: state.id, townIds: city.towns.map(({ id }) => id) });
    for (const town of city.towns) cityOfTown.set(town.id, city.id);
  }
}

export const towns: Spot[] = neighbourhoods.map(({ id, latitude, longitude }) => {
  // A neighbourhood that the address table lacks would throw on the next line, while the module
  // loads.
  const cityId = cityOfTown.get(id)!;
  return { latitude, longitude, stateId: cities.get(cityId)!.stateId, cityId, townId: id };
});

export const centres: Spot[] = districts.map(({ id, latitude, longitude }) => {
  const { stateId, townIds } = cities.get(id)!;
  return { latitude, longitude, stateId, cityId: id, townId: townIds[0] };
});

/** The district whose middle is nearest. */
export const districtAt = (latitude: number, longitude: number) =>
  centres.reduce((nearest, one) => {
    // Degrees of longitude are shorter than those of latitude away from the equator: 0.1 degrees
    // east counts as 0.08 here.
    const distance = (spot: Spot) =>
      Math.hypot(spot.latitude - latitude, (spot.longitude - longitude) * 0.8);
    // On a tie the earlier district stays.
    return distance(one) < distance(nearest) ? one : nearest;
  });
