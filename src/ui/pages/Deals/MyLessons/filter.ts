/*
 * Decides which deals a chosen filter lists, with the filter codes typed from the list itself, so
 * a code added there widens the type too.
 */
import type { LessonMatching } from '@/records/matching';

export const filters = [
  { code: 'all', name: '전체' },
  { code: 'matching_ing', name: '성사등록 진행중' },
  { code: 'normal', name: '정규' },
  { code: 'short_term', name: '단기' },
  { code: 'demo_class', name: '시범' },
] as const;

export type Filter = (typeof filters)[number]['code'];

/** The type of a deal counts once it is complete. */
export function passes({ completedAt, lessonType }: LessonMatching, filter: Filter): boolean {
  // Skips both fields, so a deal without a type is still listed here.
  if (filter === 'all') return true;
  return filter === 'matching_ing' ? !completedAt : !!completedAt && lessonType === filter;
}
