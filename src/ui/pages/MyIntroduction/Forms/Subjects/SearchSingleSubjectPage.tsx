/*
 * Gives the name search a lookup over the subjects of the system codes, and answers the opener
 * with the id and name of the chosen subject, leaving out its other fields.
 */
import { useCallback } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { Color } from '@/theme';
import { NameSearch } from '@/ui/components/search/NameSearch';
import { NothingFound } from '@/ui/components/search/NothingFound';
import { searchByName } from '@/utils/codes';

/** Finds one subject by its name. */
export default function SearchSingleSubjectPage() {
  const { onComplete } = useCheckedParams<'SearchSingleSubjectPage'>();
  const { subjects } = useSystemCode();
  const { answerAndClose } = useAnswer();
  // Stays the same function until the subjects change, so hooks that depend on it don't run again
  // on each render.
  const search = useCallback((keyword: string) => searchByName(subjects, keyword), [subjects]);
  return (
    <NameSearch
      title="과목 검색"
      placeholder="과목명으로 검색"
      search={search}
      markColor={Color.ZuzodiRizuz_D1}
      onChosen={({ id, name }) => answerAndClose(() => onComplete?.({ id, name }))}
      nothing={<NothingFound title="일치하는 과목이 없어요!" />}
    />
  );
}
