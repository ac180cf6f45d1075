import type { Address } from '@/records/codes';

/**
 * The towns whose name or whose city's name holds the keyword: first those with it in their own
 * name, and each kind by how early it stands there.
 */
export function searchTowns(addresses: readonly Address[], keyword: string): Address[] {
  const byTown: Address[][] = [];
  const byCity: Address[][] = [];
  for (const address of addresses) {
    const inTown = address.town.name.indexOf(keyword);
    const place = inTown < 0 ? address.city.name.indexOf(keyword) : inTown;
    if (place >= 0) ((inTown < 0 ? byCity : byTown)[place] ??= []).push(address);
  }
  // `flat` leaves out the places at which nothing stands.
  return [...byTown.flat(), ...byCity.flat()];
}
