import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { HttpError } from './http';
import { pack, wayOf } from './packing';
import type { Pictures } from './pictures';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

const isFile = (path: string) =>
  stat(path).then(
    (found) => found.isFile(),
    () => false,
  );

/** Pictures, films and the typeface's pieces are small already. */
const canBePacked = (type: string) => /^text|json$|svg|wasm|[ot]tf$/.test(type);

async function send(response: ServerResponse, path: string, cache: string) {
  const type = types[extname(path)] ?? 'application/octet-stream';
  const headers = {
    'Content-Type': type,
    'Cache-Control': cache,
    'X-Content-Type-Options': 'nosniff',
    ...(canBePacked(type) && { Vary: 'Accept-Encoding' }),
  };
  const way = canBePacked(type) && wayOf(response.req.headers['accept-encoding']);
  if (way) {
    // A new build may have the same names.
    const { mtimeMs } = await stat(path);
    const bytes = await pack(`${path} ${mtimeMs}`, way, () => readFile(path));
    response.writeHead(200, {
      ...headers,
      'Content-Encoding': way,
      'Content-Length': bytes.length,
    });
    return void response.end(bytes);
  }
  response.writeHead(200, headers);
  // A browser that goes away in the middle is no fault.
  await pipeline(createReadStream(path), response).catch(() => response.destroy());
}

/** All that was announced, or only half of it before the line breaks. */
export function sendBytes(
  response: ServerResponse,
  { bytes, type }: { bytes: Buffer; type: string },
  isHalf = false,
) {
  response.writeHead(200, {
    'Content-Type': type,
    'Content-Length': bytes.length,
    'X-Content-Type-Options': 'nosniff',
  });
  if (!isHalf) return void response.end(bytes);
  response.write(bytes.subarray(0, bytes.length / 2), () => response.destroy());
}

/** Resolved below the root, so that no path leads out of the folder. */
const below = (root: string, path: string) => join(root, normalize(`/${path}`));

export async function sendFile(response: ServerResponse, name: string, pictures: Pictures) {
  const sent = pictures.get(name);
  if (sent) return sendBytes(response, sent);
  const path = below(join(__dirname, 'files'), name);
  if (!(await isFile(path))) throw new HttpError(404, `No file ${name}`);
  return send(response, path, 'max-age=3600');
}

/** Addresses of screens, which are no files, open the app. */
export async function sendWebBuild(response: ServerResponse, root: string, path: string) {
  const file = below(root, path);
  if (await isFile(file)) {
    // A new build gives what has changed another name.
    const isNamedByContent = /^\/(_expo|assets)\//.test(path);
    return send(response, file, isNamedByContent ? 'max-age=31536000' : 'no-cache');
  }
  const index = join(root, 'index.html');
  if (extname(path) || !(await isFile(index))) throw new HttpError(404, `No file ${path}`);
  return send(response, index, 'no-cache');
}
