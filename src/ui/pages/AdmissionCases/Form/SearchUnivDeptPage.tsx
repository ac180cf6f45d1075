/*
 * Lets the user search a given list of departments by name and hands the chosen one to the opener.
 * The list comes whole with the route params, and filtering is left to searchByName.
 */
import { useCallback } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { UniversityDepartment } from '@/records/codes';
import { NameSearch } from '@/ui/components/search/NameSearch';
import { NothingFound } from '@/ui/components/search/NothingFound';
import { searchByName } from '@/utils/codes';

/**
 * One shared array, since a new [] in each render would change the search callback each time.
 */
const none: readonly UniversityDepartment[] = [];

export default function SearchUnivDeptPage() {
  const { departList = none, onComplete } = useCheckedParams<'SearchUnivDeptPage'>();
  const { answerAndClose } = useAnswer();
  const search = useCallback((keyword: string) => searchByName(departList, keyword), [departList]);
  return (
    <NameSearch
      title="학과 검색"
      placeholder="학과명으로 검색"
      search={search}
      onChosen={(department) => answerAndClose(() => onComplete?.(department))}
      nothing={<NothingFound title="일치하는 학과가 없습니다." />}
    />
  );
}
