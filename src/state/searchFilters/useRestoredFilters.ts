import { useEffect } from 'react';

import type { LessonGrade } from '@/records/codes';
import type { LoginUser } from '@/records/user';

import { useSystemCode } from '../codes';
import { sharedAtom } from '../sharedAtom';
import { store } from '../store';
import { restoreFilters } from './restoreFilters';

interface Restored extends Pick<LoginUser, 'userRole'> {
  userId: LoginUser['id'];
  lessonGrades: readonly LessonGrade[];
}

/**
 * For whom, and by which tables: a search that opens later must not have an old filter put back.
 */
const RestoredFiltersState = sharedAtom<Restored>('RestoredFiltersState');

/** Gives the searches their last filters again, once, whichever page needs them first. */
export function useRestoredFilters(user: LoginUser | undefined) {
  const codes = useSystemCode();
  // The tables of the filters arrive together; the long ones are not built just to be counted.
  const { lessonGrades } = codes;
  useEffect(() => {
    if (!user || lessonGrades.length === 0) return;
    const { id: userId, userRole } = user;
    const last = store.get(RestoredFiltersState);
    if (last?.userId === userId && last.userRole === userRole && last.lessonGrades === lessonGrades)
      return;
    store.set(RestoredFiltersState, { userId, userRole, lessonGrades });
    void restoreFilters(user, codes);
    // Another picture or name of the member must not put a filter back.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [user?.id, user?.userRole, lessonGrades]);
}
