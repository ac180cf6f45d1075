/*
 * Lets the user tick several subjects and hands the ticked ones to the opener. There are two ways
 * out, the bottom button and the link to other subjects; both go through `closeAndAnswer` and pass
 * the same `chosen` list, so nothing ticked is lost by taking the link. Dismissing the sheet in
 * another way calls neither callback from here.
 */
import { useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { useScreenSize } from '@/platform/screen';
import type { NamedSubject } from '@/records/request';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CheckBoxContainer } from '@/ui/components/checkboxes/CheckBoxContainer';
import { Text } from '@/ui/components/native';
import { LabelSelectorItem } from '@/ui/components/selectors/LabelSelectorItem';
import { ScrollBottomSheet } from '@/ui/components/sheets/ScrollBottomSheet';
import { sameId } from '@/utils/ids';

/**
 * Sits outside the component so that a missing list is the same array on each render, not a new
 * one.
 */
const none: NamedSubject[] = [];

/** Which of the subjects the consultation is about. */
export default function SelectLessonSubjectModal() {
  const { closeAndAnswer } = useAnswer();
  const {
    title,
    subjects = none,
    selectedSubjects = none,
    disabledSubjects,
    canAddOtherSubject,
    onAddOtherSubject,
    buttonName = '선택',
    onComplete,
  } = useCheckedParams<'SelectLessonSubjectModal'>('title', 'buttonName');
  const { height } = useScreenSize();
  // Starts from the given selection, so with two subjects selected beforehand the button is
  // enabled before any tap. Each change replaces the whole list with what the container reports,
  // and unticking everything disables the button again.
  const [chosen, setChosen] = useState(selectedSubjects);
  // Built once, as these are just the starting marks; the container reports later ticks through
  // `onItemSelected`. Each item carries its `subject`, so picked items map back to full records
  // without a search by id.
  const [items] = useState(() =>
    subjects.map((subject) => ({
      code: subject.id,
      name: subject.name,
      selected: selectedSubjects.some(({ id }) => sameId(id, subject.id)),
      disabled: disabledSubjects?.some((id) => sameId(id, subject.id)),
      subject,
    })),
  );

  return (
    <ScrollBottomSheet
      title={title}
      modalHeight={height * 0.7}
      contentContainerStyle={styles.body}
      bottomButton={
        <TextButton
          title={buttonName}
          disabled={!chosen.length}
          style={styles.button}
          onPress={() => closeAndAnswer(() => onComplete?.(chosen))}
        />
      }
    >
      <CheckBoxContainer
        items={items}
        itemProvider={LabelSelectorItem}
        itemContainerStyle={styles.chips}
        onItemSelected={(picked) => setChosen(picked.map(({ subject }) => subject))}
      />
      {canAddOtherSubject && (
        <Text
          role="link"
          style={styles.others}
          onPress={() => closeAndAnswer(() => onAddOtherSubject?.(chosen))}
        >
          다른 과목 추가
        </Text>
      )}
    </ScrollBottomSheet>
  );
}

const styles = {
  body: Style({ px: 16, mt: 20 }),
  chips: Style({ layout: ['row'], flex: 'center', wrap: true }),
  others: Style({
    t: 'b2-r',
    tx: 'center',
    mt: 12,
    tColor: Color.ZuzodiRizuz_D1,
    tLine: 'underline',
  }),
  button: Style({ mx: 16, mt: 24, mb: 16 }),
};
