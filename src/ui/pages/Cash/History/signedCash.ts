import { Parser } from '@/utils/Parser';

/**
 * "+ 500" among what comes in, "- 1,500" among what goes out. What doesn't belong there has no
 * sign.
 */
export function signedCash(cash: number | undefined, sign: '+' | '-'): string {
  if (cash === undefined) return '';
  const belongs = sign === '+' ? cash > 0 : cash < 0;
  return belongs ? `${sign} ${Parser.numberWithCommas(Math.abs(cash))}` : String(cash);
}
