import { useAtomValue } from 'jotai';
import { createContext, useContext } from 'react';

import type { LessonTutor } from '@/records/tutor';
import { MyLessonTutorDetailState } from '@/state/atoms/lessons';
import { store } from '@/state/store';

const empty: Partial<LessonTutor> = {};

/** The tutor of the page: pages lie on one another, each with its own. */
export const ShownTutor = createContext(empty);

/** With `isMyTutor` the signed-in tutor, whose own page has the same tabs. */
export function useShownTutor(isMyTutor = false): Partial<LessonTutor> {
  const own = useAtomValue(MyLessonTutorDetailState, { store });
  const shown = useContext(ShownTutor);
  return isMyTutor ? (own ?? empty) : shown;
}
