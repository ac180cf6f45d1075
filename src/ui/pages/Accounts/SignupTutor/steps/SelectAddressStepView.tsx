/*
 * Shows one button that opens the region page, starting from the addresses already in the signup
 * data. The selection comes back through onComplete, which stores it and moves on. The step
 * therefore has no next button of its own.
 */
import { useAppNavigation } from '@/platform/navigation';
import { TextButton } from '@/ui/components/buttons/TextButton';
import type { StepProps } from '@/ui/components/steps/StepView';

import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';

export function SelectAddressStepView({ step, stepSize, goNext }: StepProps) {
  const navigation = useAppNavigation();
  const [{ addresses }, change] = useSignupData();
  const pick = () =>
    navigation.navigate('SelectMultipleCityAddressPage', {
      title: '지역 선택',
      initialValue: addresses,
      isRequired: true,
      // Until this is called, the stored addresses and the current step stay as they are.
      onComplete: (selection) => {
        change({ addresses: selection });
        goNext();
      },
    });
  return (
    <StepPage title="대면과외가 가능한 지역을 알려주세요" counter={{ step, stepSize }}>
      <TextButton title="지역 선택" isOutline style={{ marginTop: 24 }} onPress={pick} />
    </StepPage>
  );
}
