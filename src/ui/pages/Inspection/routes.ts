/*
 * Registers the renewal notice as a modal that loads on demand.
 */
import { screen } from '@/platform/navigation';

export const inspectionRoutes = {
  InspectionPage: screen('modal', () => import('./InspectionPage'), { needsOpener: false }),
};
