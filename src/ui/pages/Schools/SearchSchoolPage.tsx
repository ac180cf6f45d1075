/*
 * Lets the user search a school by name among the high schools or the middle schools and answers
 * the opener with the one chosen. Where the opener allows it, a user without a match can go on
 * with a placeholder school instead. Both ways end in `choose`, which answers and closes the page.
 */
import { useCallback } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { Color } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { NameSearch } from '@/ui/components/search/NameSearch';
import { NothingFound } from '@/ui/components/search/NothingFound';

import type { School } from './params';
import { searchSchools } from './search/searchSchools';
import { UnlistedRow } from './search/Unlisted';

/**
 * Stands for a school outside the lists; receivers recognise it by the id 0.
 */
const unlisted: School = { id: 0, name: '목록에 없음' };

export default function SearchSchoolPage() {
  const { type, needNotInList, onComplete } = useCheckedParams<'SearchSchoolPage'>('type');
  const codes = useSystemCode();
  const { answerAndClose } = useAnswer();
  const isHigh = type === 'highschool';
  const schools = isHigh ? codes.highschools : codes.middleschools;
  const kind = isHigh ? '고등학교' : '중학교';
  // Keeps its identity until the list of schools changes, so a render alone does not hand the
  // search a new function.
  const search = useCallback((keyword: string) => searchSchools(schools, keyword), [schools]);
  const choose = (school: School) => answerAndClose(() => onComplete?.(school));

  // Shared by the row under the results and the button shown when nothing matches, so both carry
  // the same title and do the same.
  const wayOn = { title: '목록에 없어요', onPress: () => choose(unlisted) };
  return (
    <NameSearch
      title={`${kind} 검색`}
      placeholder={`${kind}명으로 입력`}
      search={search}
      markColor={Color.ZuzodiRizuz_D1}
      onChosen={choose}
      footer={needNotInList ? <UnlistedRow {...wayOn} /> : undefined}
      nothing={
        <NothingFound
          title="일치하는 학교가 없어요."
          text={
            needNotInList
              ? '검색어를 다시 입력하시거나\n[목록에 없어요]를 선택해주세요.'
              : undefined
          }
        >
          {needNotInList && <TextButton {...outline} {...wayOn} icon="ban" />}
        </NothingFound>
      }
    />
  );
}
