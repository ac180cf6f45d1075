/*
 * Searches the majors of the system codes by name and answers with the one chosen, wrapped as
 * universityMajor so that the caller can merge it into a filter.
 */
import { useCallback } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { Color } from '@/theme';
import { NameSearch } from '@/ui/components/search/NameSearch';
import { NothingFound } from '@/ui/components/search/NothingFound';
import { searchByName } from '@/utils/codes';

export default function SearchMajorFilterPage() {
  const { onComplete } = useCheckedParams<'SearchMajorFilterPage'>();
  const { universityMajors } = useSystemCode();
  const { answerAndClose } = useAnswer();
  // The search function keeps its identity until the majors change. Its useCallback sits inside
  // the JSX, so this return must stay unconditional.
  return (
    <NameSearch
      title="학과검색"
      placeholder="학과명 입력"
      markColor={Color.ZuzodiRizuz_D1}
      search={useCallback(
        (keyword: string) => searchByName(universityMajors, keyword),
        [universityMajors],
      )}
      onChosen={(universityMajor) => answerAndClose(() => onComplete?.({ universityMajor }))}
      nothing={<NothingFound title="일치하는 학과가 없습니다." />}
    />
  );
}
