/*
 * Turns a completeness percentage into a number of filled bars and their colours.
 */
import { Color } from '@/theme';

export const BARS = 5;

export interface Completeness {
  bars: number;
  color: string;
  badge: string;
}

const orange = { color: Color.VelmosOrange, badge: Color.VelmosOrange_L3 };
const green = { color: Color.ZuzodiRizuz, badge: Color.ZuzodiRizuz_L2 };
const blue = { color: Color.VelmosBlue, badge: Color.VelmosBlue_L3 };

/**
 * The position of a level equals its `bars`, since `levelOf` looks it up by index. A degree of 41
 * gives 41 / 20 = 2.05, rounded up to 3, the green level. Changing `BARS` means changing this list
 * too: it needs one entry more than there are bars.
 */
export const levels: readonly Completeness[] = [
  { bars: 0, color: Color.Grayscale_6, badge: Color.Grayscale_1 },
  { bars: 1, ...orange },
  { bars: 2, ...orange },
  { bars: 3, ...green },
  { bars: 4, ...blue },
  { bars: 5, ...blue },
];

/** A bar for each 20 percent that have begun; nothing for what is no share. */
export const levelOf = (degree: number | undefined): Completeness | undefined =>
  degree !== undefined && degree >= 0 && degree <= 100
    ? levels[Math.ceil(degree / (100 / BARS))]
    : undefined;
