/** The place in `shown` behind its first `count` digits. */
export function placeBehind(count: number, shown: string): number {
  if (count === 0) return 0;
  const places = [...shown.matchAll(/\d/g)].map(({ index }) => index + 1);
  return places[count - 1] ?? shown.length;
}
