/*
 * Lets the user find a university campus by name and hands it back to whoever opened this page.
 * The keyword is matched against the universities from the system codes, each row stands for one
 * campus, and the chosen campus travels inside its university as a single value.
 */
import { useCallback } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { Color } from '@/theme';
import { NameSearch } from '@/ui/components/search/NameSearch';
import { NothingFound } from '@/ui/components/search/NothingFound';

import { searchCampuses } from './universitySearch';

export default function SearchUniversityFilterPage() {
  const { onComplete } = useCheckedParams<'SearchUniversityFilterPage'>();
  const { universities } = useSystemCode();
  const { answerAndClose } = useAnswer();
  return (
    <NameSearch
      title="대학검색"
      placeholder="대학명 입력"
      markColor={Color.ZuzodiRizuz_D1}
      search={useCallback((keyword) => searchCampuses(universities, keyword), [universities])}
      onChosen={({ university, campus }) =>
        answerAndClose(() => onComplete?.({ university: { ...university, campus } }))
      }
      nothing={<NothingFound title="일치하는 대학이 없습니다." />}
    />
  );
}
