/*
 * Returns a function that flips a department's bookmark for the current user, with a toast and a
 * save.
 */
import { useAtomValue } from 'jotai';

import type { PassCaseDepartment } from '@/records/passCase';
import { LoginUserIDState } from '@/state/atoms/session';
import { saveDepartmentBookmark } from '@/state/changes/bookmarks';

/** Bookmarks a department, or no longer, and says so at once. */
export function useBookmark(showToast: (message: string) => void) {
  const userId = useAtomValue(LoginUserIDState) ?? '';
  return (department: PassCaseDepartment) => {
    // Callers pass the state before the press.
    const isBookmark = !department.isBookmark;
    showToast(isBookmark ? '찜한 학과에 추가되었습니다.' : '찜한 학과에서 삭제되었습니다.');
    // Not awaited, so the toast comes before the outcome of the save is known.
    void saveDepartmentBookmark(userId, department, isBookmark);
  };
}
