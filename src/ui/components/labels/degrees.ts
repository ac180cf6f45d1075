/**
 * Sorts a temperature into a band and places it on the bar; 36.5 is `middle` at a rate of 0.55.
 */
const startingDegrees = 36.5;

export type Band = 'high' | 'middle' | 'low';

export function degreesOf(value?: number | null): { degrees: number; band: Band } {
  // `||` makes 0 count as missing too.
  const degrees = value || startingDegrees;
  if (degrees >= 40) return { degrees, band: 'high' };
  return { degrees, band: degrees >= startingDegrees ? 'middle' : 'low' };
}

/** The bar reaches from 20 to 50 degrees. */
export const degreeRate = (degrees: number) => (degrees - 20) / 30;
