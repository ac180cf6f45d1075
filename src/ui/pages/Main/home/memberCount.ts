/** "12만" for 123,456; nothing for a count that would not impress. */
export function memberCountText(count: number): string | undefined {
  const thousands = Math.floor(count / 1000) * 1000;
  return thousands > 10_000 ? `${Math.floor(thousands / 10_000)}만` : undefined;
}
