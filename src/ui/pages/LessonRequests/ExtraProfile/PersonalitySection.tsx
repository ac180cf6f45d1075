/*
 * Lets the member tick up to two personalities from the code table. The check boxes report all
 * ticked rows at once, `choosePersonalities` accepts or refuses them, and the outcome goes back to
 * the form through `change`.
 */
import { useSystemCode } from '@/state/codes';
import { Style } from '@/theme';
import { CheckBoxContainer } from '@/ui/components/checkboxes/CheckBoxContainer';
import { DefaultCheckBoxItem } from '@/ui/components/checkboxes/CheckBoxItem';
import { FormSection } from '@/ui/components/forms/FormSection';
import type { ShowToast } from '@/ui/components/toast/useToast';

import type { SectionProps } from './ExtraProfileForm';
import { choosePersonalities, rowItems } from './rules';

export function PersonalitySection({
  profile: { listPersonality },
  change,
  showToast,
}: SectionProps & { showToast: ShowToast }) {
  const { personalities } = useSystemCode();
  return (
    <FormSection title="학생의 성격" description="2개 선택 가능">
      <CheckBoxContainer
        items={rowItems(personalities, listPersonality)}
        itemProvider={DefaultCheckBoxItem}
        itemContainerStyle={styles.list}
        itemWrapperStyle={styles.item}
        onItemSelected={(items) => {
          // With a and b stored, ticking c may report [c, a, b]. Three is over the limit of two,
          // so the list stays [a, b] and `isRefused` is true.
          const { list, isRefused } = choosePersonalities(
            listPersonality,
            items.map(({ data }) => data),
          );
          if (isRefused) showToast('성격은 최대 2개까지 선택할 수 있어요.');
          // Runs after a refusal as well, since the check boxes must be drawn again without the
          // refused tick.
          change({ listPersonality: list });
        }}
      />
    </FormSection>
  );
}

const styles = {
  list: Style({ layout: ['row'], wrap: true, gy: 12 }),
  item: { width: '33.33%' },
} as const;
