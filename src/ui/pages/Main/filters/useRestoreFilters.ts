import { useEffect } from 'react';

import type { LoginUser } from '@/records/user';
import { useSystemCode } from '@/state/codes';

import { restoreFilters } from './restoreFilters';

export function useRestoreFilters(user: LoginUser) {
  const codes = useSystemCode(user.userRole);
  // The tables of the filters arrive together; the long ones are not built just to be counted.
  const { lessonGrades } = codes;
  useEffect(() => {
    if (lessonGrades.length > 0) void restoreFilters(user, codes);
    // Another picture or name of the member must not put a filter back.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [user.id, user.userRole, lessonGrades]);
}
