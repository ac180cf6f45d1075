import type { LessonRequest } from '@/records/request';

/** Tutors find the request and may send offers. */
export const isOpen = ({ requirementState }: Pick<LessonRequest, 'requirementState'>) =>
  requirementState !== 'not_needed';
