/**
 * A score from 0 to 10 as stars with one or two decimals: 9 is 4.5, 8.5 is 4.25, nothing is 0.0.
 */
export const scoreText = (score: number | string | undefined) =>
  (Number(score || 0) / 2).toFixed(2).replace(/0$/, '');
