/*
 * Registers the notice list as a standard screen, loaded on demand.
 */
import { screen } from '@/platform/navigation';

export const noticeRoutes = {
  NoticePage: screen('standard', () => import('./NoticePage')),
};
