/*
 * Checks the text for amounts that match the list's sign, oppose it, are zero or are missing.
 */
import { signedCash } from './signedCash';

test.each([
  [500, '+', '+ 500'],
  [-1500, '-', '- 1,500'],
  [1500, '-', '1500'],
  [0, '+', '0'],
  [undefined, '-', ''],
] as const)('%s cash among %s reads "%s"', (cash, sign, text) => {
  expect(signedCash(cash, sign)).toBe(text);
});
