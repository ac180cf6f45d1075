/*
 * Registers the tutor detail as a standard page, identified by the tutor's id, and as a modal
 * closed to links; both load their modules by dynamic import.
 */
import { screen } from '@/platform/navigation';

import type { LessonTutorDetailParams } from './params';

export const tutorDetailRoutes = {
  LessonTutorDetailPage: screen<LessonTutorDetailParams>(
    'standard',
    () => import('./Page/LessonTutorDetailPage'),
    { getId: ({ params }) => params?.lessonTutor?.id?.toString(), needsOpener: false },
  ),
  LessonTutorDetailModal: screen<Pick<LessonTutorDetailParams, 'lessonTutor'>>(
    'modal',
    () => import('./Page/LessonTutorDetailModal'),
    { closedToLinks: true },
  ),
};
