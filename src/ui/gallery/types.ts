/*
 * Describes a gallery section: a title and named items drawn on demand.
 */
import type { ReactNode } from 'react';

export interface GallerySection {
  title: string;
  items: { name: string; render: () => ReactNode }[];
}
