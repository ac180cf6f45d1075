/** How many page numbers have room. */
const WIDTH = 5;

/** The numbers to choose from: the current page with those around it. */
export function pagesAround(page: number, total: number): number[] {
  const first = Math.max(1, Math.min(page - 2, total - WIDTH + 1));
  return Array.from({ length: Math.min(WIDTH, total) }, (_, index) => first + index);
}

/** Where all numbers have room there is nothing to step over. */
export const stepsFrom = (page: number, total: number) => ({
  back: total > WIDTH && page > 1,
  forward: total > WIDTH && page < total,
});
