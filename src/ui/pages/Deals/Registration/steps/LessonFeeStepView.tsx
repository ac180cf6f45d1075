/*
 * Takes the total tuition, with wording that depends on whether the lessons are a trial, follow a
 * trial or are neither. The field keeps its own text, an effect copies each positive number into
 * the form, and the button follows the form's value rather than the text.
 */
import { useEffect, useState } from 'react';

import { Color, Style } from '@/theme';
import { FeeInput } from '@/ui/components/forms/FeeInput';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';

import { useRegistrationForm } from '../formState';
import { RegistrationStep, type RegistrationStepProps } from '../RegistrationStep';

const NOTE = '학부모님이 지불한 수업료의 총액을 입력해주세요.';

export function LessonFeeStepView({ step, stepSize, goNext, save }: RegistrationStepProps) {
  const { form, change } = useRegistrationForm();
  const { lessonFee, rewardLessonFee, lessonType, demoMatching, demoClassKey } = form.matching;
  // A fee already told comes first, then the reward fee. The || also passes over 0, so the field
  // starts empty instead of showing "0".
  const [text, setText] = useState(() => String(lessonFee || rewardLessonFee || ''));
  const isTrial = lessonType === 'demo_class';
  const isAfterTrial = !isTrial && !!(demoMatching || demoClassKey);

  // An empty field keeps what was told before.
  const fee = Number(text);
  useEffect(() => {
    // This also runs on mount: with no lessonFee and a rewardLessonFee of 300000, the form
    // receives 300000 before anything is typed. Empty text gives 0 and unreadable text NaN, and
    // neither is above 0.
    if (fee > 0 && fee !== lessonFee) change({ lessonFee: fee });
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [fee]);

  return (
    <RegistrationStep
      step={step}
      stepSize={stepSize}
      title={isTrial ? '총 수업료를 알려주세요' : '1개월 기준(4주)의 첫 달 수업료를 알려주세요'}
      description={isAfterTrial ? undefined : NOTE}
      button={{
        disabled: !lessonFee,
        onPress: async () => (await save(form)) && goNext(),
      }}
    >
      {isAfterTrial && (
        <Box style={styles.example}>
          {
            ' 예) 시범과외를 5만원에 진행한 후, 1개월 기준 40만원의 정규과외를 진행하기로 했다면 수업료는 40만원으로 입력해주세요.'
          }
        </Box>
      )}
      {!isTrial && <Text style={styles.label}>1개월 기준 수업료</Text>}
      <FeeInput label="수업료" value={text} onChangeText={setText} />
    </RegistrationStep>
  );
}

const styles = {
  example: Style({ mt: -16, mb: 24 }),
  label: Style({ t: 'b1-m', mb: 8, tColor: Color.Grayscale_8 }),
};
