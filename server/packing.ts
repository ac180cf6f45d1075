import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const brotli = promisify(brotliCompress);

/** By the names that browsers ask with, the best first. */
const ways = {
  // As small as a quick way gets: the best one takes seconds for the app's first script.
  br: (bytes: Buffer) => brotli(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify(gzip),
};
type Way = keyof typeof ways;

/** The way in which a browser wants texts packed, by its `Accept-Encoding`. */
export function wayOf(accepted: string | string[] = ''): Way | undefined {
  const names = String(accepted).split(/\s*,\s*/);
  return (Object.keys(ways) as Way[]).find((name) => names.includes(name));
}

const packed = new Map<string, Promise<Buffer>>();

/** Packs what goes by `name` once, however often it is asked for. */
export function pack(name: string, way: Way, read: () => Promise<Buffer>) {
  const key = `${way} ${name}`;
  let bytes = packed.get(key);
  if (!bytes) {
    bytes = read().then(ways[way]);
    packed.set(key, bytes);
    bytes.catch(() => packed.delete(key));
  }
  return bytes;
}
