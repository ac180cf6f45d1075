import type { GallerySection } from './types';

/** Each loader imports a group's pictures; the gallery page shows them in this order. */
export const sections: (() => Promise<{ default: GallerySection }>)[] = [
  () => import('../components/layout/layout.gallery'),
  () => import('../components/buttons/buttons.gallery'),
  () => import('../components/icons/icons.gallery'),
  () => import('../components/header/header.gallery'),
  () => import('../components/menu/menu.gallery'),
  () => import('../components/dialogs/dialogs.gallery'),
  () => import('../components/steps/steps.gallery'),
  () => import('../components/web/web.gallery'),
];
