/** Operations by "METHOD /path", where a segment that starts with ":" takes any value. */
export type Routes<Handler> = Record<string, Handler>;

export interface Match<Handler> {
  handler: Handler;
  params: Record<string, string>;
}

const segmentsOf = (path: string) => path.split('/').filter(Boolean);

/** Decoded only after the split: an id may hold a slash of its own. */
const wordsOf = (path: string) => segmentsOf(path).map((word) => decodeURIComponent(word));

/** Fixed words win over ids, so that /request/lift is never taken for the request "lift". */
const rank = (pattern: string[]) =>
  pattern.map((segment) => (segment.startsWith(':') ? 1 : 0)).join('');

function matchSegments(pattern: string[], path: string[]) {
  if (pattern.length !== path.length) return undefined;
  const params: Record<string, string> = {};
  for (const [i, segment] of pattern.entries()) {
    if (segment.startsWith(':')) params[segment.slice(1)] = path[i];
    else if (segment !== path[i]) return undefined;
  }
  return params;
}

export const matchPath = (pattern: string, path: string) =>
  matchSegments(segmentsOf(pattern), wordsOf(path));

export function createRouter<Handler>(routes: Routes<Handler>) {
  const rows = Object.entries(routes)
    .map(([key, handler]) => {
      const [method, path] = key.split(' ');
      return { method, pattern: segmentsOf(path), handler };
    })
    .sort((a, b) => rank(a.pattern).localeCompare(rank(b.pattern)));

  return (method: string, path: string): Match<Handler> | undefined => {
    const segments = wordsOf(path);
    for (const row of rows) {
      const params = row.method === method && matchSegments(row.pattern, segments);
      if (params) return { handler: row.handler, params };
    }
    return undefined;
  };
}
