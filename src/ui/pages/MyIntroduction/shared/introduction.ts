import { useAtomValue } from 'jotai';

import type { ClassInfo, LessonTutor } from '@/records/tutor';
import { MyLessonTutorDetailState } from '@/state/atoms/lessons';
import { UnsavedTutorState } from '@/state/changes/tutors';
import { store } from '@/state/store';

const empty: Partial<LessonTutor> = {};
const noClassInfo: ClassInfo = {};

/** The own introduction as it is on screen. */
export const useIntroduction = (): Partial<LessonTutor> =>
  useAtomValue(MyLessonTutorDetailState, { store }) ?? empty;

export const useClassInfo = () => useIntroduction().classInfo ?? noClassInfo;

/** With what forms start: the record, or the tutor's own words where they could not be saved. */
export function useWritten<Record extends object>(record: Record): Record {
  const unsaved = useAtomValue(UnsavedTutorState, { store });
  const own = Object.entries(unsaved).filter(([, value]) => value !== undefined);
  return own.length ? { ...record, ...Object.fromEntries(own) } : record;
}
