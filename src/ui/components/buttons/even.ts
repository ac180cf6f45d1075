import { Layout, Style } from '@/theme';

/** A row of buttons that are equally wide, and as high as the one whose title takes most lines. */
export const evenRow = Style({ item: 'stretch', g: 8 });

/** Each button of such a row. */
export const even = { style: Layout.fit, buttonStyle: { flexGrow: 1 } };
