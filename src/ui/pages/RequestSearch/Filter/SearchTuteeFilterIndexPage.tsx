import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import { useLoginUser } from '@/state/session/useLoginUser';
import { ListButton } from '@/ui/components/forms/ListButton';
import { FilterPage } from '@/ui/components/search/FilterPage';
import { useParsableState } from '@/ui/hooks/useParsableState';

import { useRequestFilterPickers } from './useRequestFilterPickers';
import { rowValues } from './values';
import { ViewModeRow } from './ViewModeRow';

const rows = [
  { title: '과목', name: 'subjects' },
  { title: '지역', name: 'addresses' },
  { title: '과외방식', name: 'lessonMethod' },
  { title: '수업료', name: 'budgetPrice' },
  { title: '과외구함 상태', name: 'requirementState' },
  { title: '평판온도', name: 'temperature' },
  { title: '학년', name: 'lessonGrades' },
  { title: '학생성별', name: 'gender' },
  { title: '원하는 과외 장소', name: 'places' },
  { title: '인증 정보', name: 'auth' },
  { title: '정렬 기준', name: 'searchOrder' },
] as const;

/** All filters of the request search. Nothing applies before the main button. */
export default function SearchTuteeFilterIndexPage() {
  const { initialValue = {}, onComplete } = useCheckedParams<'SearchLessonRequestFilterPage'>();
  const { isTutor } = useLoginUser();
  const { answerAndClose } = useAnswer();
  const [filter, values, setFilter] = useParsableState(initialValue, rowValues);
  const change = (changes: Partial<LessonRequestSearchFilter>) =>
    setFilter((held) => ({ ...held, ...changes }));
  const open = useRequestFilterPickers({ filter, change, subjectsFor: 'tutor' });
  const isOnline = filter.lessonMethod?.code === 'online';

  return (
    <FilterPage
      onReset={() => setFilter({})}
      onComplete={() => answerAndClose(() => onComplete?.(filter))}
    >
      {rows.map(({ title, name }) => {
        const isInert = name === 'addresses' && isOnline;
        return (
          <ListButton
            key={name}
            title={title}
            description={values[name]}
            disabled={isInert}
            onPress={isInert ? undefined : open[name]}
          />
        );
      })}
      {isTutor && (
        <ViewModeRow
          isGridView={filter.gridView ?? true}
          onChange={(gridView) => change({ gridView })}
        />
      )}
    </FilterPage>
  );
}
