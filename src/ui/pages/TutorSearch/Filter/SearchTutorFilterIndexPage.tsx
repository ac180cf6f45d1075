import { View } from 'react-native';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import { Style } from '@/theme';
import { CheckRow } from '@/ui/components/checkboxes/CheckRow';
import { ListButton } from '@/ui/components/forms/ListButton';
import { FilterPage } from '@/ui/components/search/FilterPage';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { useParsableState } from '@/ui/hooks/useParsableState';

import { BubbleBox } from './BubbleBox';
import { universityBubbles } from './universityTexts';
import { useTutorFilterPickers } from './useTutorFilterPickers';
import { getTutorFilterIndexValues } from './values';

/** All filters of the tutor search. Nothing applies before the main button. */
export default function SearchTutorFilterIndexPage() {
  const { initialValue = {}, onComplete } = useCheckedParams<'SearchLessonTutorFilterPage'>();
  const { answerAndClose } = useAnswer();
  const { toast, showToast } = usePageToast();
  const [filter, values, setFilter] = useParsableState(initialValue, getTutorFilterIndexValues);

  const change = (changes: Partial<LessonTutorSearchFilter>) =>
    setFilter((held) => ({ ...held, ...changes }));
  const open = useTutorFilterPickers({
    filter,
    change,
    onOnlineChosen: () => showToast('화상과외는 모든 지역의 선생님이 노출됩니다.'),
  });
  const isOnline = filter.lessonMethod?.code === 'online';

  return (
    <FilterPage
      toast={toast}
      onReset={() => setFilter({})}
      onComplete={() => answerAndClose(() => onComplete?.({ ...filter, keyword: undefined }))}
    >
      <ListButton title="성별" description={values.genderValue} onPress={open.gender} />
      <ListButton title="수업료" description={values.payPriceValue} onPress={open.payPrice}>
        <CheckRow
          name="시범과외비 무료인 선생님만"
          isChecked={filter.onlyFreeDemoClass}
          style={styles.check}
          onPress={() => change({ onlyFreeDemoClass: !filter.onlyFreeDemoClass })}
        />
        <CheckRow
          name="현금영수증 발급가능 선생님만"
          isChecked={filter.onlyCashReceipt}
          style={styles.lastCheck}
          onPress={() => change({ onlyCashReceipt: !filter.onlyCashReceipt })}
        />
      </ListButton>
      <ListButton title="나이" description={values.ageValue} onPress={open.age} />
      <ListButton title="과목" description={values.subjectValue} onPress={open.subjects} />
      <ListButton
        title="과외방식"
        description={values.lessonMethodValue}
        onPress={open.lessonMethod}
      />
      <ListButton
        title="지역"
        description={values.addressValue}
        disabled={isOnline}
        onPress={isOnline ? undefined : open.addresses}
      />
      <ListButton title="대학정보" onPress={open.university}>
        <Bubbles
          bubbles={universityBubbles(filter)}
          onRemove={(members) =>
            change(Object.fromEntries(members.map((member) => [member, undefined])))
          }
        />
      </ListButton>
      <ListButton
        title="학번"
        description={values.universityGradeValue}
        onPress={open.universityGrades}
      />
      {schools.map(({ member, title }) => (
        <ListButton
          key={member}
          title={title}
          description={filter[member]?.name}
          onPress={open[member]}
        >
          <Bubbles
            bubbles={filter[member] ? [{ name: filter[member].name ?? '', members: [member] }] : []}
            onRemove={() => change({ [member]: undefined })}
          />
        </ListButton>
      ))}
    </FilterPage>
  );
}

const schools = [
  { member: 'highschool', title: '고등학교' },
  { member: 'middleschool', title: '중학교' },
] as const;

interface BubblesProps {
  bubbles: ReturnType<typeof universityBubbles>;
  onRemove: (members: (keyof LessonTutorSearchFilter)[]) => void;
}

const Bubbles = ({ bubbles, onRemove }: BubblesProps) =>
  bubbles.length > 0 && (
    <View style={styles.bubbles}>
      <BubbleBox bubbles={bubbles} onRemove={({ members }) => onRemove(members)} />
    </View>
  );

const styles = {
  check: Style({ px: 15, pb: 12 }),
  lastCheck: Style({ px: 15, pb: 20 }),
  bubbles: Style({ mx: 15, mb: 20 }),
};
