/*
 * Loads pages of departments for one of three lists and, along the way, updates the shared count
 * of the member's own cases. The kind of list decides both the name it is kept under and the field
 * that carries the id.
 */
import { useSetAtom } from 'jotai';

import type { PassCaseListType } from '@/records/passCase';
import { PassCaseApiService } from '@/services/PassCaseApiService';
import { usePages } from '@/state/queries/usePages';
import { departments } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { Id } from '@/utils/ids';

import { PassCaseCountState } from '../caseCount';

/**
 * `member` names the query field for the id; undefined means that the list takes none.
 */
const lists = {
  UNIVERSITY: { name: 'PassCaseByUniv', member: 'campusId' },
  DEPARTMENT: { name: 'PassCaseByDept', member: 'majorId' },
  BOOKMARK: { name: 'PassCaseByBookmark', member: undefined },
} satisfies Record<PassCaseListType, { name: string; member?: string }>;

/** Departments with their cases: those of a campus, those of a major, or those bookmarked. */
export function useDepartments(type: PassCaseListType, id?: Id) {
  const { user } = useLoginUser();
  const setCount = useSetAtom(PassCaseCountState);
  const { name, member } = lists[type];
  return usePages(
    member ? [name, id] : [name],
    async (page, signal) => {
      // UNIVERSITY with id 150 adds campusId: 150, and BOOKMARK adds nothing, as spreading
      // undefined is harmless. The empty userId only satisfies the type, since the query is
      // enabled once the id is known.
      const query = { userId: user?.id ?? '', type, page, ...(member && { [member]: id }) };
      const answer = await PassCaseApiService.GetPassListbyId(query, signal);
      const { myPasscaseCount } = answer;
      // Only undefined is skipped, so a count of 0 is stored too.
      if (answer.isSuccess && myPasscaseCount !== undefined) setCount(myPasscaseCount);
      return answer;
    },
    { records: departments, enabled: user?.id !== undefined },
  );
}
