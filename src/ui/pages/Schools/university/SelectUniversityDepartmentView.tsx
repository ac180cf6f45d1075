/*
 * Searches a list of departments by name, both as a page of its own and as a step of the
 * university picker. It keeps no choice itself and passes the department on to `onSelected`.
 */
import { useCallback } from 'react';

import type { UniversityDepartment } from '@/records/codes';
import { NameSearch } from '@/ui/components/search/NameSearch';
import { searchByName } from '@/utils/codes';

import { NothingListed, UnlistedRow } from '../search/Unlisted';

interface Props {
  departments?: readonly UniversityDepartment[];
  onSelected: (department: UniversityDepartment) => void;
  onRegisterPress?: () => void;
}

const none: readonly UniversityDepartment[] = [];

/**
 * Absent departments differ from an empty list: with none given, no message about a missing match
 * is passed on, while an empty list does get one. The row for typing a name depends on the handler
 * alone.
 */
export function SelectUniversityDepartmentView({
  departments,
  onSelected,
  onRegisterPress,
}: Props) {
  // Changes only with the list, so a new list brings a new search function.
  const search = useCallback(
    (keyword: string) => searchByName(departments ?? none, keyword),
    [departments],
  );
  return (
    <NameSearch
      title="학과 검색"
      placeholder="학과명으로 검색"
      search={search}
      initial={departments}
      onChosen={onSelected}
      footer={
        onRegisterPress && <UnlistedRow title="일치하는 학과가 없어요" onPress={onRegisterPress} />
      }
      nothing={
        departments && (
          <NothingListed
            title="일치하는 학과가 없어요!"
            button="직접 입력"
            onRegisterPress={onRegisterPress}
          />
        )
      }
    />
  );
}
