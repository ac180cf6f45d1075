/*
 * Leaves the drawing of the pages to an iframe, whose title tells screen readers what it holds.
 */
import type { PdfPages as Pages } from './types';

/** The browser's own viewer. */
export const PdfPages = (({ address, title }) => (
  <iframe src={address} title={title} style={style} />
)) satisfies Pages as Pages;

/**
 * Browsers draw a border around an iframe unless it is set to none.
 */
const style = { flex: 1, border: 0 };
