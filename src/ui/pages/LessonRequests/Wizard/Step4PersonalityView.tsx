/*
 * Lets the member choose up to two traits of the student from the system codes. The container
 * reports all ticked items, choosePersonalities weighs them against the earlier choice, and its
 * list goes into the extra profile, from which the chips are drawn again.
 */
import type { SelectorItem } from '@/records/selection';
import { useSystemCode } from '@/state/codes';
import { Style } from '@/theme';
import { CheckBoxContainer } from '@/ui/components/checkboxes/CheckBoxContainer';
import { LabelCheckBoxItem } from '@/ui/components/checkboxes/CheckBoxItem';
import type { StepProps } from '@/ui/components/steps/StepView';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { choosePersonalities, rowItems } from '../ExtraProfile/rules';
import { useExtraProfileStep } from './useExtraProfileStep';
import { WizardStep } from './WizardStep';

/**
 * Defined outside the step so that it is the same component on each render; made anew inside, it
 * would have React remount the chips each time.
 */
const Chip = (item: SelectorItem) => (
  <LabelCheckBoxItem {...item} tStyle="c1-r" style={styles.chip} />
);

export function Step4PersonalityView({
  step,
  goNext,
  showToast,
}: StepProps & { showToast: ShowToast }) {
  const { personalities } = useSystemCode();
  const { extraProfile, change } = useExtraProfileStep();
  return (
    <WizardStep
      step={step}
      title="학생의 성격을 알려주세요"
      description="최대 2개까지 선택할 수 있어요."
      onNext={goNext}
    >
      <CheckBoxContainer
        items={rowItems(personalities, extraProfile.listPersonality)}
        itemProvider={Chip}
        itemContainerStyle={styles.chips}
        onItemSelected={(items) => {
          const chosen = items.map(({ data }) => data);
          // Needs the earlier list besides the new one, so this must run before change replaces
          // it.
          const { list, isRefused } = choosePersonalities(extraProfile.listPersonality, chosen);
          if (isRefused) showToast('2개 이하로 선택해주세요.');
          // The returned list is stored after a refusal too, so the chips follow the rule's answer
          // and not the raw ticks.
          change({ listPersonality: list });
        }}
      />
    </WizardStep>
  );
}

const styles = {
  chips: Style({ layout: ['row'], flex: 'center', wrap: true, g: 10 }),
  chip: { marginHorizontal: 0, marginVertical: 0 },
};
