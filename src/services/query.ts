export type QueryValues = object;

/**
 * The pairs of one member: a list gives a pair for each element, a record one for each member, and
 * what is unset, null or empty of both gives none. An empty text is a value.
 */
function pairsOf(name: string, value: unknown): string[] {
  if (value === undefined || value === null) return [];
  if (Array.isArray(value)) return value.flatMap((element) => pairsOf(`${name}[]`, element));
  if (typeof value === 'object') {
    return Object.entries(value).flatMap(([key, member]) => pairsOf(`${name}[${key}]`, member));
  }
  return [`${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`];
}

/** Appends the values to an address that may hold some already. */
export function addQuery(address: string, query?: QueryValues): string {
  if (!query) return address;
  // Through JSON, so that dates travel as their ISO text.
  const values = JSON.parse(JSON.stringify(query)) as Record<string, unknown>;
  const pairs = Object.entries(values).flatMap(([name, value]) => pairsOf(name, value));
  if (pairs.length === 0) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${pairs.join('&')}`;
}

/** Addresses drop a segment of one or two dots, even an encoded one; encoded twice it stays. */
const encodeSegment = (value: unknown) =>
  encodeURIComponent(String(value)).replace(/^\.{1,2}$/, (dots) => '%252E'.repeat(dots.length));

/** A path whose inserted values are encoded: path`/api/lesson/request/${userId}`. */
export function path(texts: TemplateStringsArray, ...values: unknown[]): string {
  return String.raw({ raw: texts }, ...values.map(encodeSegment));
}
