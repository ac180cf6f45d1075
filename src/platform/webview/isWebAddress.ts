/**
 * Tests only the scheme, in either case; undefined counts as no match.
 */
export const isWebAddress = (address: string | undefined): address is string =>
  /^https?:\/\//i.test(address ?? '');
