import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import { LessonRequestSearchFilterData, LessonRequestSearchFilterState } from '@/state/atoms';
import { useLoginUser } from '@/state/session/useLoginUser';
import { ViewModeButton } from '@/ui/components/search/BarButtons';
import { FilterBar } from '@/ui/components/search/FilterBar';

import { useRequestFilterPickers } from './useRequestFilterPickers';
import { LessonRequestSearchFilterValue } from './values';

/** The filters of the request search. A keyword stays beside them until it is cleared. */
export function LessonRequestSearchFilterBar({ gridMode }: { gridMode: boolean }) {
  const navigation = useAppNavigation();
  const { isTutor } = useLoginUser();
  const [filter, setFilter] = useAtom(LessonRequestSearchFilterData);
  const values = useAtomValue(LessonRequestSearchFilterValue);
  const change = (changes: Partial<LessonRequestSearchFilter>) =>
    setFilter((held) => ({ ...held, ...changes }));
  const open = useRequestFilterPickers({ filter, change, subjectsFor: 'tutee' });

  const { gridView } = filter;
  useEffect(() => {
    if (gridMode && gridView === undefined) setFilter((held) => ({ ...held, gridView: true }));
  }, [gridMode, gridView, setFilter]);

  // The filter page can end the search for a keyword, too.
  const { keyword } = filter;
  const lastKeyword = useRef(keyword);
  const setBar = useSetAtom(LessonRequestSearchFilterState);
  useEffect(() => {
    if (lastKeyword.current && !keyword) setBar((bar) => ({ ...bar, keyword: '' }));
    lastKeyword.current = keyword;
  }, [keyword, setBar]);

  return (
    <FilterBar
      barAtom={LessonRequestSearchFilterState}
      first={
        gridMode && (
          <ViewModeButton
            isGridView={gridView ?? true}
            onPress={() => change({ gridView: !(gridView ?? true) })}
          />
        )
      }
      onFilterPress={() =>
        navigation.navigate('SearchLessonRequestFilterPage', {
          initialValue: filter,
          onComplete: setFilter,
        })
      }
      hint={{
        key: 'searchFilter_lessonRequest',
        text: '나에게 맞는 학생을 빠르게 찾아보세요',
        isShown: isTutor,
      }}
      placeholder="닉네임 또는 키워드 입력"
      onSearch={(keyword) => change({ keyword })}
      chips={[
        { name: values.subjectValue, selected: !!filter.subjects?.length, onPress: open.subjects },
        {
          name: values.addressValue,
          selected: !!filter.addresses?.length,
          disabled: filter.lessonMethod?.code === 'online',
          onPress: open.addresses,
        },
        {
          name: values.lessonMethodValue,
          selected: !!filter.lessonMethod?.code,
          onPress: open.lessonMethod,
        },
        {
          name: values.budgetPriceValue,
          selected: !!filter.budgetPrice,
          onPress: open.budgetPrice,
        },
        {
          name: values.requirementStateValue,
          selected: !!filter.requirementState?.code,
          onPress: open.requirementState,
        },
        {
          name: values.temperatureStateValue,
          selected: !!(filter.temperatureChat?.code || filter.temperatureLesson?.code),
          onPress: open.temperature,
        },
        {
          name: values.lessonGradeValue,
          selected: !!filter.lessonGrades?.length,
          onPress: open.lessonGrades,
        },
        { name: values.genderValue, selected: !!filter.gender, onPress: open.gender },
        { name: values.placeValue, selected: !!filter.places?.length, onPress: open.places },
        {
          name: values.authValue,
          selected: !!(filter.authChild || filter.authSchool),
          onPress: open.auth,
        },
        { name: values.searchOrderValue, selected: true, onPress: open.searchOrder },
      ]}
    />
  );
}
