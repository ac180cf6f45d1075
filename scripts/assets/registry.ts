/*
 * Writes modules of nested require calls from the groups of pictures: tree sorts the file names by
 * key, and lines prints that tree level by level.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Group } from './tables';

const target = join(__dirname, '../../src/theme/assets');

type Tree = { [key: string]: string | Tree };

function tree(groups: Group[]): Tree {
  const root: Tree = {};
  for (const { path, folder, pictures } of groups) {
    let place = root;
    // Path a.b leads to root.a.b, and missing levels are made on the way, so groups can share a
    // branch. An empty path must skip the split, which would give one empty key instead of none.
    for (const step of path ? path.split('.') : []) place = (place[step] ??= {}) as Tree;
    for (const [key, drawing] of Object.entries(pictures)) {
      const name = drawing === 'film' ? `${key}.gif` : `${drawing.file ?? key}.png`;
      place[key] = [folder, name].filter(Boolean).join('/');
    }
  }
  return root;
}

const lines = (node: Tree, indent = '  '): string =>
  Object.entries(node)
    .map(([key, value]) =>
      typeof value === 'string'
        ? `${indent}${key}: () => require('@/assets/images/${value}'),\n`
        : `${indent}${key}: {\n${lines(value, `${indent}  `)}${indent}},\n`,
    )
    .join('');

/** The app's lists of files follow the tables, so that no key is without a picture. */
export const writeRegistry = (name: string, groups: Group[]) =>
  writeFileSync(
    join(target, `${name}.ts`),
    `// Written by scripts/assets/make.ts from its tables: change those, not this file.\n/* prettier-ignore */\nexport const ${name} = {\n${lines(tree(groups))}};\n`,
  );
