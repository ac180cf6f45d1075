/**
 * Writes down which letters each piece of the typeface holds: `npx tsx scripts/typeface/build.ts`
 */
import { readFileSync, writeFileSync } from 'node:fs';

export const TARGET = 'src/platform/typeface/pieces.ts';
const FOLDER = 'pretendard/dist/web/variable';

export function piecesFile() {
  const css = readFileSync(`node_modules/${FOLDER}/pretendardvariable-dynamic-subset.css`, 'utf8');
  // Each match pairs a file name with its unicode-range; `[^}]*` stays inside one rule, so a file
  // cannot take the range of the next face.
  const faces = css.matchAll(/url\(\.\/(\S+)\)[^}]*unicode-range: ([^;]+);/g);
  const rows = [...faces].flatMap(([, file, letters]) => [
    '  [',
    `    require('${FOLDER}/${file}'),`,
    `    '${letters.replaceAll(' ', '')}',`,
    '  ],',
  ]);
  return [
    '// Written by `scripts/typeface/build.ts`.',
    'export const pieces: [address: string, letters: string][] = [',
    ...rows,
    '];',
    '',
  ].join('\n');
}

// Writes only when started as a script, so the test can import `piecesFile` without overwriting
// the file it compares.
if (require.main === module) writeFileSync(TARGET, piecesFile());
