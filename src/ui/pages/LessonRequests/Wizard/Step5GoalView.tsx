/*
 * Asks in one line why the member looks for a tutor and stores the text as the profile's reason.
 */
import type { StepProps } from '@/ui/components/steps/StepView';
import { LineInput } from '@/ui/components/forms/LineInput';

import { useExtraProfileStep } from './useExtraProfileStep';
import { WizardStep } from './WizardStep';

export function Step5GoalView({ step, goNext }: StepProps) {
  // Nothing is required here: goNext runs unchecked, and an emptied field is stored as undefined,
  // not as ''.
  const { extraProfile, change } = useExtraProfileStep();
  return (
    <WizardStep
      step={step}
      title="과외를 찾고 계신 이유를 알려주세요"
      description="과외를 통해 달성하고 싶은 목표를 알려주시면 좋아요."
      onNext={goNext}
    >
      <LineInput
        autoFocus
        label="과외를 찾는 이유"
        placeholder="예: 중간고사 대비, 수능 대비, 수행평가 대비 등"
        value={extraProfile.reason}
        onChangeText={(text) => change({ reason: text || undefined })}
      />
    </WizardStep>
  );
}
