/**
 * Ids may be text or number, so `1 === '1'` fails.
 */
export type Id = string | number;
