import type { GallerySection } from './types';

/** Each loader imports a group's pictures; the gallery page shows them in this order. */
export const sections: (() => Promise<{ default: GallerySection }>)[] = [];
