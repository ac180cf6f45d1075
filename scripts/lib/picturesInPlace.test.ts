/*
 * Runs short snippets through the Babel plugin and checks the code that comes out: a known picture
 * becomes a `require` of its file and the import of the registry goes, while an unknown key path
 * keeps that import.
 */
import { transformSync } from '@babel/core';

import picturesInPlace from './picturesInPlace';

/**
 * Without the project's own Babel config, this plugin alone shapes the output, so that the
 * expected texts can be compared literally.
 */
const bundled = (code: string) =>
  transformSync(`import { AppAssets } from '@/theme/assets';\n${code}`, {
    configFile: false,
    parserOpts: { plugins: ['typescript'] },
    plugins: [picturesInPlace],
  })!.code!;

const file = (name: string) => `require("@/assets/images/${name}.png")`;
const book = file('illustration/book');

test.each([
  ['show(AppAssets.images.illustration.book);', `show(${book});`],
  ['const { illustration } = AppAssets.images;\nshow(illustration.book);', `show(${book});`],
  ['const { book: picture } = AppAssets.images.illustration;\nshow({ picture });', book],
  [
    'const { book } = AppAssets.images.illustration;\nlet one: typeof book;\nshow(book);',
    `show(${book});`,
  ],
  ['show(AppAssets.images.icons.ic12[face]);', `smile: ${file('icons/ic12/smile')}`],
  ['show(AppAssets.images.illustration.QandA);', file('illustration/qanda')],
])('a page that says "%s" brings its own pictures alone', (code, expected) => {
  // The file has to be there and the registry gone: a leftover import would still bring every
  // picture.
  const written = bundled(code);
  expect(written).toContain(expected);
  expect(written).not.toContain('AppAssets');
  expect(written).not.toContain('@/theme/assets');
});

test('what is not there stays as it was written', () => {
  expect(bundled('show(AppAssets.images.illustration.none);')).toContain('@/theme/assets');
});
