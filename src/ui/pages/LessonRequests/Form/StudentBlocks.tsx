/*
 * Asks for the state of the request, the student's gender, grade and track, and the way lessons
 * are held. Answers go straight to the form through `change`, and what is shown as chosen is
 * derived from the form again. Grade and track depend on each other: the grade's entry in the
 * system codes supplies the tracks on offer.
 */
import type { RequestRequirementState } from '@/records/request';
import type { SelectorItem } from '@/records/selection';
import type { LessonMethodCode } from '@/records/tutor';
import type { Gender } from '@/records/user';
import { useSystemCode } from '@/state/codes';
import { Style } from '@/theme';
import { CheckBoxContainer } from '@/ui/components/checkboxes/CheckBoxContainer';
import { DefaultCheckBoxItem } from '@/ui/components/checkboxes/CheckBoxItem';
import { FormSection } from '@/ui/components/forms/FormSection';
import {
  useLessonGradeDepartmentBottomSheet,
  useSingleLessonGradeBottomSheet,
} from '@/ui/components/sheets/lessonSheets';

import { PickerRow } from './FieldRow';
import type { BlockProps } from './RequestFormView';
import { RadioRow } from './RadioRow';

/**
 * A stored request can also be `not_needed`, which has no button here: none is then selected, and
 * the value stays until one is pressed.
 */
const states: SelectorItem<RequestRequirementState>[] = [
  { code: 'needed', name: '과외 급함' },
  { code: 'thinking', name: '과외 생각 중' },
];
const genders: SelectorItem<Gender>[] = [
  { code: 'F', name: '여자' },
  { code: 'M', name: '남자' },
];

export const StateBlock = ({ form, change }: BlockProps) => (
  <FormSection title="기본 정보" isRequired>
    <RadioRow
      label="상태"
      items={states}
      chosen={form.requirementState}
      onChosen={(requirementState) => change({ requirementState })}
    />
  </FormSection>
);

export function StudentBlock({ form, change }: BlockProps) {
  const { lessonGrades } = useSystemCode();
  const grade = lessonGrades.find(({ id }) => id === form.lessonGradeId);
  // Empty while no grade is chosen or the grade has no tracks. The track row is then hidden, and
  // `checkTrack` does not ask for one.
  const tracks = grade?.departments ?? [];
  const openGrades = useSingleLessonGradeBottomSheet({
    selectedItemCode: form.lessonGradeId,
    // Tracks belong to a grade, so the old one is cleared in the same change. If it stayed,
    // `checkTrack` would accept it, since it only looks for an id and not whether the grade has
    // it. Picking the same grade again clears it too.
    onItemSelected: ({ id }) => change({ lessonGradeId: id, lessonGradeDepartmentId: undefined }),
  });
  const openTracks = useLessonGradeDepartmentBottomSheet({
    selectedItemCode: form.lessonGradeDepartmentId,
    onItemSelected: ({ id }) => change({ lessonGradeDepartmentId: id }),
  });
  return (
    <FormSection title="학생 정보" isRequired style={styles.rows}>
      <RadioRow
        label="성별"
        items={genders}
        chosen={form.gender}
        onChosen={(gender) => change({ gender })}
      />
      <PickerRow label="학년" value={grade?.name} onPress={openGrades} />
      {tracks.length > 0 && (
        <PickerRow
          label="계열"
          value={tracks.find(({ id }) => id === form.lessonGradeDepartmentId)?.name}
          onPress={() => openTracks(tracks)}
        />
      )}
    </FormSection>
  );
}

export function MethodBlock({ form, change }: BlockProps) {
  // Rebuilt on each render, so the ticks follow the two flags in the form.
  const methods: SelectorItem<LessonMethodCode>[] = [
    { code: 'offline', name: '대면과외', selected: form.canOfflineClass },
    { code: 'online', name: '화상과외', selected: form.canOnlineClass },
  ];
  // Takes `chosen` as the whole selection and writes both flags, so a method that was unticked
  // becomes false. With online alone the result is offline false and online true; with an empty
  // list both are false, and `checkForm` asks for a method.
  const choose = (chosen: SelectorItem<LessonMethodCode>[]) =>
    change({
      canOfflineClass: chosen.some(({ code }) => code === 'offline'),
      canOnlineClass: chosen.some(({ code }) => code === 'online'),
    });
  return (
    <FormSection title="과외 방식" isRequired description="다중선택 가능">
      <CheckBoxContainer
        items={methods}
        itemProvider={DefaultCheckBoxItem}
        itemContainerStyle={styles.methods}
        itemWrapperStyle={styles.method}
        onItemSelected={choose}
      />
    </FormSection>
  );
}

const styles = {
  rows: Style({ g: 12 }),
  methods: Style({ layout: ['row'] }),
  method: { width: 120 },
};
