/*
 * Starts the choice of subjects with one button that opens the picker, and moves on by itself when
 * the choice is made.
 */
import { TextButton } from '@/ui/components/buttons/TextButton';
import type { StepProps } from '@/ui/components/steps/StepView';

import { StepPage } from '../../steps/StepPage';
import { useSubjectPicker } from './useSubjectPicker';

export function SelectSubjectStepView({ step, stepSize, goNext }: StepProps) {
  // The picker drops an empty result, so goNext runs only after subjects are stored.
  const pick = useSubjectPicker({
    excludeSubjectGroupNames: ['사회인 인기', '주요과목'],
    isRequired: true,
    onChosen: goNext,
  });
  return (
    <StepPage title="어떤 과목을 가르치시나요?" counter={{ step, stepSize }}>
      <TextButton title="과목 선택" isOutline style={{ marginTop: 24 }} onPress={pick} />
    </StepPage>
  );
}
