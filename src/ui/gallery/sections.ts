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
  () => import('../components/text/text.gallery'),
  () => import('../components/images/images.gallery'),
  () => import('../components/images/pictures.gallery'),
  () => import('../components/photos/photos.gallery'),
  () => import('../components/labels/labels.gallery'),
  () => import('../components/toggles/toggles.gallery'),
  () => import('../components/loaders/loaders.gallery'),
  () => import('../components/dropdown/dropdown.gallery'),
  () => import('../components/tooltip/tooltip.gallery'),
  () => import('../layouts/TabView/tabs.gallery'),
  () => import('../components/selectors/selectors.gallery'),
  () => import('../components/checkboxes/checkboxes.gallery'),
  () => import('../components/sheets/sheets.gallery'),
  () => import('../components/sheets/choices.gallery'),
  () => import('../components/forms/forms.gallery'),
  () => import('./pickers.gallery'),
];
