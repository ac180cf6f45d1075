/*
 * Lets the user tick several subjects and hands them back as pairs of code and name. The list
 * comes from the loaded subject codes and the ticks from the local choice, which starts with what
 * the opener passed. Ticks and the reset change only this local choice; the opener gets it when
 * the button closes the page.
 */
import { useMemo, useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import { useAcademySubjects } from '@/state/codes';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CheckBoxContainer } from '@/ui/components/checkboxes/CheckBoxContainer';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView } from '@/ui/components/native';

const none: SelectorItem<string>[] = [];
const DELAY_OF_ANSWER = 150;

/** What is taught at academies, which name their subjects in a way of their own. */
export default function SelectMultipleAcademySubjectPage() {
  const { initialValue = none, onComplete } =
    useCheckedParams<'SelectMultipleAcademySubjectPage'>();
  const { closeAndAnswerLater } = useAnswer();
  // When the subjects could not be loaded, a notice is shown from this value in place of the list.
  const { academySubjects, missing } = useAcademySubjects();
  const [chosen, setChosen] = useState(initialValue);
  // Stays undefined without subjects, so no empty list is drawn. Ticks are matched by code,
  // because the opener's entries are other objects than the loaded subjects.
  const items = useMemo(
    () =>
      academySubjects?.map(({ id, name }) => ({
        code: id,
        name,
        selected: chosen.some(({ code }) => code === id),
      })),
    [academySubjects, chosen],
  );
  // Ticked items are cut back to code and name, which keeps the selected flag of the list out of
  // the search filter.
  return (
    <PageView title="과목 선택" style={styles.page}>
      <HeaderAction name="초기화" onPress={() => setChosen(none)} />
      <ScrollView style={Layout.fit}>
        {missing && <NotLoaded {...missing} title="과목을 불러오지 못했어요" />}
        {items && (
          <CheckBoxContainer
            items={items}
            itemContainerStyle={styles.list}
            itemWrapperStyle={styles.row}
            onItemSelected={(ticked) => setChosen(ticked.map(({ code, name }) => ({ code, name })))}
          />
        )}
      </ScrollView>
      <TextButton
        title="선택 완료"
        style={styles.button}
        onPress={() => closeAndAnswerLater(() => onComplete?.(chosen), DELAY_OF_ANSWER)}
      />
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  list: Style({ mx: 15 }),
  row: Style({ bb: 1, bColor: Color.Grayscale_1 }),
  button: Style({ px: 15, py: 12 }),
};
