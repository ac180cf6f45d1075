/*
 * Holds the spacing, text and field styles that the dialog screens share.
 */
import { Color, Style } from '@/theme';

export const content = Style({ px: 20, py: 24 });
export const title = Style({ t: 'h3-m' });
export const description = Style({ t: 'b2-r', tColor: Color.Grayscale_6 });
export const gap = { marginTop: 12 };
export const field = Style({ px: 16, py: 12, t: 'b1-r', r: 8, b: 1 });
