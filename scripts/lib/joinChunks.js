const { createHash } = require('node:crypto');
const { posix } = require('node:path');

const { listOnce } = require('./listOnce');

/** Bytes below which a file that several screens share is joined with another one. */
const LEAST = 15_000;

const LIST = /\["\/[^"\]]+\.js"(?:,"\/[^"\]]+\.js")*\]/g;
const MARK = '__expo_chunk_completion__';

const shortHash = (text) => createHash('sha256').update(text).digest('hex').slice(0, 8);
const unique = (values) => [...new Set(values)];

/** The home loads these by itself, so every start pays for what comes with them. */
const AT_EVERY_START = /\/(later|AfterHome|LiveChatFollower|SavedFilters|comforts)-/;

/** What the users of `a` would load without need if `b` came with it. */
function waste(a, b) {
  let sum = 0;
  for (const user of a.users)
    if (!b.users.has(user)) sum += AT_EVERY_START.test(user) ? 100 * b.size : b.size;
  return sum;
}

/** Joins small files with those that nearly the same screens need. */
function groupFiles(files) {
  const groups = files.map(({ file, users }) => ({
    files: [file],
    size: file.source.length,
    users,
  }));
  for (;;) {
    groups.sort((a, b) => a.size - b.size);
    const [small, ...others] = groups;
    if (!others.length || small.size >= LEAST) return groups;
    const costs = others.map((other) => waste(small, other) + waste(other, small));
    const other = others[costs.indexOf(Math.min(...costs))];
    other.files.push(...small.files);
    other.size += small.size;
    other.users = new Set([...other.users, ...small.users]);
    groups.shift();
  }
}

/** Each file tells at its end that it has run: of joined ones the last. */
function join(files) {
  const sources = files.map(({ source }) => source.trimEnd());
  return sources
    .map((source, index) => {
      const lines = source.split('\n');
      if (index < sources.length - 1 && lines.at(-1).includes(MARK)) lines.pop();
      return lines.join('\n');
    })
    .join('\n');
}

/**
 * The bundler makes a file of every set of modules that the same screens share: hundreds, which a
 * screen would load one by one, and whose addresses the first file lists for every screen.
 */
exports.joinChunks = (artifacts) => {
  const scripts = artifacts.filter(({ type }) => type === 'js');
  const isGranular = scripts.some(({ metadata }) => metadata.chunkingStrategy === 'granular');
  if (!isGranular || artifacts.some(({ type }) => type === 'map')) return artifacts;

  const users = new Map(scripts.map(({ filename }) => [`/${filename}`, new Set()]));
  for (const list of unique(scripts.flatMap(({ source }) => source.match(LIST) ?? [])))
    for (const address of JSON.parse(list)) users.get(address)?.add(list);

  const isShared = ({ filename }) => posix.basename(filename).startsWith('__shared-');
  const groups = groupFiles(
    scripts.filter(isShared).map((file) => ({ file, users: users.get(`/${file.filename}`) })),
  );

  const own = scripts.filter((file) => !isShared(file));
  const places = new Map();
  const place = (files, name = '') => {
    const short = [...places.values()].includes(name) || !name ? `${name}${places.size}` : name;
    for (const { filename } of files) places.set(filename, short);
  };
  for (const { files } of groups) place(files);
  for (const file of own)
    place([file], posix.basename(file.filename).replace(/-[0-9a-f]{32}\.js$/, ''));
  // What a file lists depends on all others, so a browser may keep none of them for longer.
  const build = shortHash([...places].join());
  const names = new Map([...places].map(([file, name]) => [file, `_expo/${name}-${build}.js`]));

  const renamed = (list) => unique(list.map((filename) => names.get(filename) ?? filename));
  const withNames = (source) =>
    source.replace(LIST, (list) =>
      JSON.stringify(
        renamed(JSON.parse(list).map((address) => address.slice(1))).map((n) => `/${n}`),
      ),
    );
  const joined = [...groups.map(({ files }) => files), ...own.map((file) => [file])];
  return [
    ...artifacts.filter(({ type }) => type !== 'js'),
    ...joined.map((files) => {
      const [{ metadata, ...first }] = files;
      const { entryChunks } = metadata;
      return {
        ...first,
        filename: names.get(first.filename),
        source: listOnce(withNames(join(files))),
        metadata: {
          ...metadata,
          modulePaths: files.flatMap((file) => file.metadata.modulePaths),
          requires: renamed(files.flatMap((file) => file.metadata.requires)),
          ...(entryChunks && {
            entryChunks: Object.fromEntries(
              Object.entries(entryChunks).map(([entry, list]) => [entry, renamed(list)]),
            ),
          }),
        },
      };
    }),
  ];
};
