/*
 * Asks for the student's gender, stores the tapped one and moves on. On iOS a header action leaves
 * the step without storing anything, so gender may still be undefined when the request is built.
 */
import { Platform } from 'react-native';

import type { Gender } from '@/records/user';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import type { StepProps } from '@/ui/components/steps/StepView';
import { GetGender } from '@/utils/labels';

import { ChoiceList } from '../../steps/ChoiceList';
import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';

/**
 * The const tuple keeps code typed as 'M' | 'F' instead of string.
 */
const genders = (['M', 'F'] as const).map((code) => ({ code, name: GetGender(code)! }));

export function SelectGenderStepView({ goNext }: StepProps) {
  const [{ gender }, change] = useSignupData();
  const choose = (chosen: Gender) => {
    change({ gender: chosen });
    goNext();
  };
  return (
    <StepPage title="학생의 성별을 선택해주세요">
      {Platform.OS === 'ios' && <HeaderAction name="건너뛰기" onPress={goNext} />}
      <ChoiceList items={genders} chosen={gender} onChosen={choose} />
    </StepPage>
  );
}
