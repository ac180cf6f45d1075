/*
 * Edits the subject part of the tutor filter as a local choice. openedWith turns the params into
 * that choice, the helpers of subjectFilter produce each next one, and answerOf turns it back for
 * the caller on completion. Subjects are added on a separate selection page and removed by
 * pressing their bubbles.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAnswer, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { CheckRow } from '@/ui/components/checkboxes/CheckRow';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { FilterPage } from '@/ui/components/search/FilterPage';
import { popularGroups } from '@/utils/subjectGroups';

import { BubbleBox } from './BubbleBox';
import { SpecialistChoice } from './SpecialistChoice';
import { answerOf, openedWith, reset, toggleAll, withSubjects } from './subjectFilter';

/**
 * Groups that the selection page is told to leave out.
 */
const hiddenGroups = ['추천 과목', ...popularGroups];

export default function SearchLessonTutorSubjectPage() {
  const navigation = useAppNavigation();
  // Taking onComplete out leaves only filter fields for openedWith.
  const { onComplete, ...filter } = useCheckedParams<'SearchLessonTutorSubjectPage'>();
  const { answerAndClose } = useAnswer();
  // The initializer runs once, so later edits are not overwritten by the params.
  const [choice, setChoice] = useState(() => openedWith(filter));
  const { subjects } = choice;

  const choose = () =>
    navigation.navigate('SelectMultipleSubjectPage', {
      userRole: 'tutee',
      initialValue: subjects,
      excludeSubjectGroupNames: hiddenGroups,
      // Keeps only code and name, so other fields of a chosen subject stay out of the filter.
      // Building on held applies the subjects to the newest choice, not to the one from when the
      // selection page was opened.
      onComplete: (chosen) =>
        setChoice((held) =>
          withSubjects(
            held,
            chosen.map(({ code, name }) => ({ code, name })),
          ),
        ),
    });

  // The bubbles and the options about them need at least one subject, so removing the last bubble
  // hides that whole section. Removal compares codes: with subjects A and B, pressing B passes
  // only A to withSubjects. Reset and toggleAll are given to setChoice as functions and so receive
  // the current choice.
  return (
    <FilterPage
      title="과목 필터"
      action="선택 완료"
      onReset={() => setChoice(reset)}
      onComplete={() => answerAndClose(() => onComplete?.(answerOf(choice)))}
    >
      <View style={styles.body}>
        <Row style={styles.picker} onPress={choose}>
          <Text style={styles.pickerText}>과목 선택</Text>
          <VectorIcon name="chevron-forward" size={16} color={Color.Grayscale_7} />
        </Row>
        {subjects.length > 0 && (
          <>
            <Text style={styles.heading}>선택된 과목</Text>
            <BubbleBox
              bubbles={subjects}
              onRemove={({ code }) =>
                setChoice((held) =>
                  withSubjects(
                    held,
                    held.subjects.filter((subject) => subject.code !== code),
                  ),
                )
              }
            />
            <CheckRow
              name="위 과목들이 모두 가능한 선생님만 보기"
              isChecked={choice.onlyAllSubject}
              style={styles.check}
              onPress={() => setChoice(toggleAll)}
            />
            <SpecialistChoice choice={choice} onChange={setChoice} />
          </>
        )}
      </View>
    </FilterPage>
  );
}

const styles = {
  body: Style({ p: 16 }),
  picker: Style({ h: 48, px: 16, r: 8, b: 1, bColor: Color.Grayscale_3 }),
  pickerText: [Layout.fit, Style({ t: 'b1-r' })],
  heading: Style({ t: 'b1-m', mt: 24, mb: 8 }),
  check: Style({ mt: 20 }),
};
