/*
 * Asks how good the student is, in one of two forms: grades for those who go to school, a free
 * description of the level for the others. The grade of the request decides, and both forms write
 * into the same extra profile, though into different fields.
 */
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { Divider } from '@/ui/components/labels/Divider';
import { Text } from '@/ui/components/native';
import type { StepProps } from '@/ui/components/steps/StepView';
import { LineInput } from '@/ui/components/forms/LineInput';

import { goesToSchool } from '../ExtraProfile/rules';
import { useExtraProfileStep } from './useExtraProfileStep';
import { WizardStep } from './WizardStep';

export function Step3GradeOrLevelView(props: StepProps) {
  const { lessonGradeId } = useExtraProfileStep();
  // Both views take the same props, so the wizard needs just one step here and doesn't have to
  // know which form is shown.
  return goesToSchool(lessonGradeId) ? <GradeView {...props} /> : <LevelView {...props} />;
}

/**
 * Both texts are optional, as goNext runs without a check. Each input passes change only its own
 * field: clearing '23234' from the mock exam line sends mockExamGrade as undefined and doesn't
 * mention schoolGrade.
 */
function GradeView({ step, goNext }: StepProps) {
  const { extraProfile, change } = useExtraProfileStep();
  return (
    <WizardStep
      step={step}
      title="학생의 성적을 알려주세요"
      description="성적에 맞는 커리큘럼으로 제안받을 수 있어요."
      onNext={goNext}
    >
      <View style={styles.block}>
        <Text style={styles.heading}>내신 성적</Text>
        <LineInput
          label="내신 성적"
          placeholder="예: 반에서 5등, 평균 2.3등급, 평균 90점 등"
          value={extraProfile.schoolGrade}
          onChangeText={(text) => change({ schoolGrade: text || undefined })}
        />
      </View>
      <Divider width="100%" color={Color.Grayscale_2} style={styles.divider} />
      <View style={styles.block}>
        <Text style={styles.heading}>모의고사 성적</Text>
        <Text style={styles.note}>중학생 이하의 학생 회원은 입력하지 않아도 괜찮아요.</Text>
        <LineInput
          label="모의고사 성적"
          placeholder="국영수탐구 순서로 입력 (예: 23234)"
          value={extraProfile.mockExamGrade}
          onChangeText={(text) => change({ mockExamGrade: text || undefined })}
        />
      </View>
    </WizardStep>
  );
}

/**
 * Writes tuteeLevel, which the grade form doesn't touch. With a single input there is no doubt
 * where to start, so it takes the focus at once; here too the text may stay empty.
 */
function LevelView({ step, goNext }: StepProps) {
  const { extraProfile, change } = useExtraProfileStep();
  return (
    <WizardStep
      step={step}
      title="학생의 레벨(실력)을 알려주세요."
      description="수업받을 과목의 현재 레벨 또는 실력을 알려주세요."
      onNext={goNext}
    >
      <LineInput
        autoFocus
        label="학생의 레벨"
        placeholder="예: 토익 600점, 영유 1년차 등"
        value={extraProfile.tuteeLevel}
        onChangeText={(text) => change({ tuteeLevel: text || undefined })}
      />
    </WizardStep>
  );
}

const styles = {
  block: Style({ g: 8 }),
  heading: Style({ t: 'h3-m', tColor: Color.Grayscale_8 }),
  note: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  divider: { marginVertical: 32 },
};
