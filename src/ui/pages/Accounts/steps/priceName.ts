/** The ends of a price list stand for all that lies beyond them. */
const suffixes = new Map([
  [100, ' 이상'],
  [20, ' 이하'],
]);

export const priceName = ({ id, name }: { id: number; name: string }): string =>
  `${name}${suffixes.get(id) ?? ''}`;
