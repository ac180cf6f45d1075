/*
 * Asks for the date of the first lesson and the type of the lessons. The picker's date parts live
 * in local state, while the form receives a date only once the parts make one. One check serves
 * both the look of the button and the toast that explains a refusal. A valid form is saved before
 * the step moves on.
 */
import { useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonType } from '@/records/matching';
import { Color, Style } from '@/theme';
import { PickerButton } from '@/ui/components/dropdown/PickerButton';
import { useAgreeLessonTypeModal } from '@/ui/components/lessons/useAgreeLessonTypeModal';
import { Text } from '@/ui/components/native';
import { GetLessonType } from '@/utils/labels';
import { firstFailure } from '@/utils/validation';

import { checkDateParts, dateOfParts, datePartsOf } from '../../shared/lessonDate';
import { LessonDatePicker } from '../../shared/LessonDatePicker';
import { useRegistrationForm } from '../formState';
import { agreedType } from '../registration';
import { RegistrationStep, type RegistrationStepProps } from '../RegistrationStep';

/**
 * The order matters: chooseType cuts the list after two entries, which leaves out demo_class when
 * a trial is being turned into regular lessons.
 */
const allTypes: LessonType[] = ['normal', 'short_term', 'demo_class'];

export function FirstLessonDateStepView({
  step,
  stepSize,
  goNext,
  save,
  showToast,
}: RegistrationStepProps) {
  const navigation = useAppNavigation();
  const { form, change } = useRegistrationForm();
  const { showLessonTypeAgree } = useAgreeLessonTypeModal();
  const { firstLessonDate, lessonType } = form.matching;
  const [date, setDate] = useState(() => datePartsOf(firstLessonDate));

  const choose = (type: LessonType) => change(agreedType(type));
  const chooseType = () =>
    navigation.navigate('SelectLessonTypeBottomSheetModal', {
      lessonTypes: form.isChangeToNormal ? allTypes.slice(0, 2) : allTypes,
      selectedType: lessonType,
      // A normal type is taken at once. The other types are written only after the tutor agrees in
      // the modal, so the form keeps its former type until then. Closing without a code changes
      // nothing.
      onComplete({ code }) {
        if (code === 'normal') choose(code);
        else if (code) showLessonTypeAgree(navigation, code, () => choose(code));
      },
    });

  // The parts are judged before the form, because the form may still hold an earlier date while
  // the picker shows an incomplete one. Only valid parts let the test go on to the stored date and
  // the lesson type.
  const check = () => {
    const parts = checkDateParts(date);
    return parts.isSuccess
      ? firstFailure(
          [firstLessonDate, '날짜를 확인해주세요.'],
          [lessonType, '과외 유형을 확인해주세요.'],
        )
      : parts;
  };
  // The button stays pressable while it looks disabled, so a press can arrive with a failing
  // check. It then shows the message and saves nothing.
  const next = async () => {
    const { systemMessage } = check();
    if (systemMessage) showToast(systemMessage);
    else if (await save(form)) goNext();
  };

  return (
    <RegistrationStep
      step={step}
      stepSize={stepSize}
      title="수업 시작일을 알려주세요"
      button={{ disabled: !check().isSuccess, disabledButtonPressable: true, onPress: next }}
    >
      <Text style={styles.label}>첫 수업일</Text>
      <LessonDatePicker
        date={date}
        onChange={(chosen) => {
          setDate(chosen);
          // Parts that make no date leave the form's date untouched, and an unchanged date causes
          // no needless write.
          const written = dateOfParts(chosen);
          if (written && written !== firstLessonDate) change({ firstLessonDate: written });
        }}
      />
      <Text style={[styles.label, styles.next]}>과외 유형</Text>
      <PickerButton value={GetLessonType(lessonType)} onPress={chooseType} />
    </RegistrationStep>
  );
}

const styles = {
  label: Style({ t: 'b1-m', mb: 8, tColor: Color.Grayscale_8 }),
  next: { marginTop: 32 },
};
