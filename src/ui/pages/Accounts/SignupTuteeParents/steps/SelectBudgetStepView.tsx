/*
 * Budget step: lists the budget prices from the system codes, stores the id of the tapped one in
 * the signup data and moves on at once, without a button to confirm. The stored id marks the
 * chosen row.
 */
import { useSystemCode } from '@/state/codes';
import type { StepProps } from '@/ui/components/steps/StepView';

import { ChoiceList } from '../../steps/ChoiceList';
import { priceName } from '../../steps/priceName';
import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';

export function SelectBudgetStepView({ goNext }: StepProps) {
  const { lessonBudgetPrices } = useSystemCode();
  const [{ budget }, change] = useSignupData();
  const choose = (id: number) => {
    change({ budget: id });
    goNext();
  };
  return (
    <StepPage title={'1개월 기준의 수업료\n최대예산을 알려주세요'}>
      <ChoiceList
        items={lessonBudgetPrices.map((price) => ({ code: price.id, name: priceName(price) }))}
        chosen={budget}
        onChosen={choose}
      />
    </StepPage>
  );
}
