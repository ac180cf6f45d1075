import { useSystemCode } from '@/state/codes';
import type { StepProps } from '@/ui/components/steps/StepView';

import { ChoiceList } from '../../steps/ChoiceList';
import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';

/** The ends of the list stand for all that lies beyond them. */
const suffixes = new Map([
  [100, ' 이상'],
  [20, ' 이하'],
]);

export function SelectBudgetStepView({ goNext }: StepProps) {
  const { lessonBudgetPrices } = useSystemCode();
  const [{ budget }, change] = useSignupData();
  const choose = (id: number) => {
    change({ budget: id });
    goNext();
  };
  return (
    <StepPage title="1개월 기준의 수업료 최대예산을 알려주세요">
      <ChoiceList
        items={lessonBudgetPrices.map(({ id, name }) => ({
          code: id,
          name: `${name}${suffixes.get(id) ?? ''}`,
        }))}
        chosen={budget}
        onChosen={choose}
      />
    </StepPage>
  );
}
