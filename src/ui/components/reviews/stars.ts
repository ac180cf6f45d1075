export type StarFill = 'full' | 'half' | 'empty';

export const STARS = [1, 2, 3, 4, 5] as const;

export const clampStars = (value: number) => Math.min(Math.max(value, 0), STARS.length);

export function fillOf(star: number, value: number): StarFill {
  if (value >= star) return 'full';
  return value > star - 1 ? 'half' : 'empty';
}

/** Pressing the last lit star again and again takes it down by halves, and then lights it anew. */
export function starsAfterPress(star: number, value: number, disableZero = false): number {
  if (star === 1 && disableZero) return 1;
  const fill = fillOf(star, value);
  if (value === star) return star - 0.5;
  return fill === 'half' ? star - 1 : star;
}
