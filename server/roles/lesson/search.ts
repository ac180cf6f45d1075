import type { UserAddress } from '@/records/user';
import type { Id } from '@/utils/ids';
import type { Query } from '../../http';

/** An empty list asks for nothing. */
export const oneOf = (wanted: string[], value: Id | undefined) =>
  !wanted.length || wanted.includes(String(value));

export const mentions = (keyword = '', ...texts: unknown[]) =>
  texts.some((text) =>
    String(text ?? '')
      .toLowerCase()
      .includes(keyword.toLowerCase()),
  );

/** Whole states, whole cities and single towns stand side by side in one search. */
export function regionFits(query: Query, address: UserAddress | undefined): boolean {
  const [states, cities, towns] = ['stateIds', 'cityIds', 'townIds'].map((name) =>
    query.list(name),
  );
  if (!states.length && !cities.length && !towns.length) return true;
  return (
    states.includes(String(address?.state?.id)) ||
    cities.includes(String(address?.city?.id)) ||
    towns.includes(String(address?.town?.id))
  );
}
