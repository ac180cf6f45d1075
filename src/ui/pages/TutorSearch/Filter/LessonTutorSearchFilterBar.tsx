import { useAtom } from 'jotai';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import {
  LessonTutorSearchFilterData,
  LessonTutorSearchFilterState,
} from '@/state/atoms/searchFilters';
import { useLoginUser } from '@/state/session/useLoginUser';
import { FilterBar } from '@/ui/components/search/FilterBar';
import { useChips } from '@/ui/components/search/useChips';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { isAnyAge } from './ages';
import { tutorCriteria } from './criteria';

/**
 * The chip of all filters stands for those that are a mere yes; one of them shows with its
 * subjects.
 */
const hasFlags = ({ onlyAllSubject: _, ...others }: LessonTutorSearchFilter) =>
  Object.values(others).includes(true);

/** The filters of the tutor search. Each choice ends the search for a keyword. */
export function LessonTutorSearchFilterBar({ showToast }: { showToast: ShowToast }) {
  const navigation = useAppNavigation();
  const { isTuteeParent } = useLoginUser();
  const [filter, setFilter] = useAtom(LessonTutorSearchFilterData);

  const change = (changes: Partial<LessonTutorSearchFilter>) =>
    setFilter(({ keyword: _, ...held }) => ({
      ...held,
      ...changes,
      ...(isAnyAge(changes.age) && { age: { min: undefined, max: undefined } }),
    }));
  const chips = useChips(tutorCriteria, {
    filter,
    change,
    onOnlineChosen: () => showToast('화상과외를 선택한 경우 모든 지역의 선생님이 노출됩니다.'),
  });
  return (
    <FilterBar
      barAtom={LessonTutorSearchFilterState}
      keyword={filter.keyword}
      hasFilters={hasFlags(filter)}
      onFilterPress={() =>
        navigation.navigate('SearchLessonTutorFilterPage', {
          initialValue: filter,
          onComplete: ({ keyword: _, ...chosen }) => setFilter(chosen),
        })
      }
      hint={{
        key: 'searchFilter_lessonTutor',
        text: '나에게 맞는 선생님을 빠르게 찾아보세요',
        isShown: isTuteeParent,
      }}
      placeholder="닉네임 검색 (다른 검색들은 필터로 가능합니다)"
      onSearch={(keyword) => setFilter((held) => ({ ...held, keyword }))}
      // While a keyword applies, the others stand back.
      chips={filter.keyword ? chips.map((chip) => ({ ...chip, selected: false })) : chips}
    />
  );
}
