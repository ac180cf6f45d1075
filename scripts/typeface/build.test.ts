/*
 * Fails when the written list of typeface pieces no longer matches what the installed package
 * yields.
 */
import { readFileSync } from 'node:fs';

import { piecesFile, TARGET } from './build';

test('the pieces of the typeface are those of the installed package', () => {
  const written = readFileSync(TARGET, 'utf8');
  expect(written).toContain('woff2');
  expect(written).toBe(piecesFile());
});
