/*
 * Provides two tabs that differ only in what is searched: campuses of universities or majors. Both
 * look names up in the system codes already held and leave the rest to DepartmentSearch.
 */
import { useCallback } from 'react';

import { useSystemCode } from '@/state/codes';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { searchByName } from '@/utils/codes';

import { DepartmentSearch } from './DepartmentSearch';

interface Props {
  showToast: ShowToast;
}

export function PassCaseByUnivTab({ showToast }: Props) {
  const { universities } = useSystemCode();
  // A university with two campuses gives two entries with the same name, told apart by `more`. The
  // id is that of the campus, not of the university.
  const search = useCallback(
    (keyword: string) =>
      searchByName(universities, keyword).flatMap(({ name, campuses }) =>
        campuses.map((campus) => ({ id: campus.id, name, more: campus.name })),
      ),
    [universities],
  );
  return (
    <DepartmentSearch
      type="UNIVERSITY"
      startId={150}
      placeholder="대학명 입력"
      search={search}
      nothing="선택하신 학교의 합격사례가 없어요!"
      showToast={showToast}
    />
  );
}

export function PassCaseByDeptTab({ showToast }: Props) {
  const { universityMajors } = useSystemCode();
  // A major already has the id and name that the search needs, so the matches go through
  // unchanged.
  const search = useCallback(
    (keyword: string) => searchByName(universityMajors, keyword),
    [universityMajors],
  );
  return (
    <DepartmentSearch
      type="DEPARTMENT"
      startId={5}
      placeholder="학과명 입력"
      search={search}
      nothing="선택하신 학과의 합격사례가 없어요!"
      showToast={showToast}
    />
  );
}
