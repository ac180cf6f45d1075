/*
 * Checks the joining of script files on a small made-up build: two screens, three shared files and
 * a main file that lists what each screen loads. The first test runs the joined main file and
 * follows its lists to the sources, the second compares file names between two builds.
 */
import * as bundling from './joinChunks';

const folder = '_expo/static/js/web';
/**
 * 32 hex digits, the form of hash that the joiner strips from a file's name.
 */
const hash = '0123456789abcdef0123456789abcdef';
const done = '(function(){"__expo_chunk_completion__"})();\n';
const file = (name: string, source: string, metadata = {}) => ({
  type: 'js',
  filename: `${folder}/${name}-${hash}.js`,
  source: `${source}\n${done}`,
  metadata: { chunkingStrategy: 'granular', modulePaths: [name], requires: [], ...metadata },
});
const address = (name: string) => `/${folder}/${name}-${hash}.js`;
const needs = (...names: string[]) => JSON.stringify(names.map(address));

const joinChunks = bundling.joinChunks as (files: File[]) => File[];
type File = ReturnType<typeof file>;

const screens = {
  Chat: ['Chat', '__shared-texts', '__shared-lists'],
  Search: ['Search', '__shared-lists', '__shared-large'],
};
/**
 * The two tiny shared files join first; their sum is still below the joiner's 15,000 bytes, so
 * they join the large one as well. Six files become four.
 */
const artifacts = [
  file(
    'index',
    `main({"0":7,"1":8,"paths":{"7":${needs(...screens.Chat)},"8":${needs(...screens.Search)}}});`,
  ),
  file('Chat', 'chat()'),
  file('Search', `search({"1":${needs(...screens.Chat)}})`),
  file('__shared-texts', 'texts()'),
  file('__shared-lists', 'lists()'),
  file('__shared-large', `large('${'x'.repeat(20_000)}')`),
];

test('every screen still brings all that it needs, in fewer files', () => {
  const joined = joinChunks(artifacts);
  const sources = new Map(joined.map(({ filename, source }) => [`/${filename}`, source]));
  const main = joined.find(({ source }) => source.includes('main('))!;
  const lists = jest.fn();
  // Runs the file with a mock as `main`, so the lists are read as the browser would get them,
  // however the source writes them.
  new Function('main', main.source)(lists);
  const [modules] = lists.mock.calls[0];
  // Goes from module to chunk id to addresses: module 0 has id 7, whose path list is that of Chat.
  const [chat, search]: string[][] = [modules.paths[modules[0]], modules.paths[modules[1]]];
  const loaded = (list: string[]) => list.map((name) => sources.get(name)).join();

  for (const part of ['chat()', 'texts()', 'lists()']) expect(loaded(chat)).toContain(part);
  for (const part of ['search(', 'lists()', 'large(']) expect(loaded(search)).toContain(part);
  expect(joined.length).toBeLessThan(artifacts.length);
  // Two pieces mean that the mark occurs exactly once, so a joined file reports completion once.
  for (const { source } of joined)
    expect(source.split('__expo_chunk_completion__')).toHaveLength(2);
});

test('a browser keeps no file that lists others than today', () => {
  const names = (all: typeof artifacts) => joinChunks(all).map(({ filename }) => filename);
  const before = names(artifacts);
  const after = names([...artifacts, file('__shared-new', 'news()')]);
  // One more shared file changes the build hash in every name, so no old name may return.
  expect(after.filter((name) => before.includes(name))).toEqual([]);
});
