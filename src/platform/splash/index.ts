import type { Splash } from './types';

/** A browser page has no cover: it shows the screens as soon as they are drawn. */
export const splash = { keep() {}, hide() {} } satisfies Splash;
