/*
 * Asks for the student's school and, once its region is chosen, for the authentication of it. Each
 * field goes straight into the shared extra profile through change, so the button has nothing left
 * to store and only checks whether the step may be left.
 */
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { Divider } from '@/ui/components/labels/Divider';
import { Text } from '@/ui/components/native';
import type { StepProps } from '@/ui/components/steps/StepView';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { schoolStateOf } from '../ExtraProfile/rules';
import { SchoolAuthForm } from '../ExtraProfile/SchoolAuthForm';
import { SchoolForm } from '../ExtraProfile/SchoolForm';
import { useExtraProfileStep } from './useExtraProfileStep';
import { WizardStep } from './WizardStep';

export function Step2SchoolView({ step, goNext, showToast }: StepProps & { showToast: ShowToast }) {
  // A name field that is emptied is stored as undefined, the same as a name never given.
  const { extraProfile, change } = useExtraProfileStep();
  const { schoolName, authSchool } = extraProfile;
  // Worked out from the profile on each render and not kept as state of its own, so it can't drift
  // from the stored region.
  const schoolState = schoolStateOf(extraProfile);
  const next = () => {
    // One case is held back: a school name without a region. With both empty the step can be
    // passed over, and a region alone is enough as well.
    if (schoolState || !schoolName) goNext();
    else showToast('학교가 위치한 지역을 선택해주세요.');
  };
  return (
    <WizardStep
      step={step}
      title="수업받을 학생이 다니는 학교를 알려주세요"
      description="같은 학교의 선생님이 제안할 확률이 높아져요."
      onNext={next}
    >
      <SchoolForm
        schoolState={schoolState}
        onStateChange={({ id, name }) => change({ schoolStateId: id, schoolStateName: name })}
        schoolName={schoolName}
        onSchoolNameChange={(name) => change({ schoolName: name || undefined })}
      />
      {schoolState && (
        <View style={styles.authentication}>
          <Divider width="100%" color={Color.Grayscale_2} />
          <Text role="heading" aria-level={3} style={styles.heading}>
            다니는 학교 인증
          </Text>
          <SchoolAuthForm
            authSchool={authSchool}
            onChange={(school) => change({ authSchool: school })}
          />
        </View>
      )}
    </WizardStep>
  );
}

const styles = {
  authentication: Style({ g: 16, mt: 32 }),
  heading: Style({ t: 'h3-m', tColor: Color.Grayscale_8 }),
};
