import { useAtom, useAtomValue } from 'jotai';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import { LessonTutorSearchFilterData, LessonTutorSearchFilterState } from '@/state/atoms';
import { useLoginUser } from '@/state/session/useLoginUser';
import { FilterBar } from '@/ui/components/search/FilterBar';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { isAnyAge } from './ages';
import { useTutorFilterPickers } from './useTutorFilterPickers';
import { chipMarks, LessonTutorSearchFilterValue } from './values';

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
  const open = useTutorFilterPickers({
    filter,
    change,
    onOnlineChosen: () => showToast('화상과외를 선택한 경우 모든 지역의 선생님이 노출됩니다.'),
  });

  const values = useAtomValue(LessonTutorSearchFilterValue);
  const marks = chipMarks(filter);
  const isOnline = filter.lessonMethod?.code === 'online';
  return (
    <FilterBar
      barAtom={LessonTutorSearchFilterState}
      hasFilters={marks.more}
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
      chips={[
        { name: values.genderValue, selected: marks.gender, onPress: open.gender },
        { name: values.payPriceValue, selected: marks.payPrice, onPress: open.payPrice },
        { name: values.ageValue, selected: marks.age, onPress: open.age },
        { name: values.subjectValue, selected: marks.subjects, onPress: open.subjects },
        {
          name: values.lessonMethodValue,
          selected: marks.lessonMethod,
          onPress: open.lessonMethod,
        },
        {
          name: values.addressValue,
          selected: marks.addresses,
          disabled: isOnline,
          onPress: open.addresses,
        },
        { name: values.universityValue, selected: marks.university, onPress: open.university },
        {
          name: values.universityGradeValue,
          selected: marks.universityGrades,
          onPress: open.universityGrades,
        },
        { name: values.highschoolValue, selected: marks.highschool, onPress: open.highschool },
        {
          name: values.middleschoolValue,
          selected: marks.middleschool,
          onPress: open.middleschool,
        },
      ]}
    />
  );
}
