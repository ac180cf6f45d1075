/*
 * Shows the years of university entry from the system codes as radio buttons and hands the pressed
 * one back to the opener. The codes become selector items, `GradeItem` draws them, and a press
 * runs through `answerAndClose` to the opener's `onComplete`. No choice is kept here, so nothing
 * has to be confirmed afterwards.
 */
import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import { useSystemCode } from '@/state/codes';
import { Color, Layout } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { RadioButtonItem } from '@/ui/components/selectors/RadioButtonItem';
import { SelectorStyles } from '@/ui/components/selectors/SelectorStyles';

/** The oldest years of entry are one choice. */
const AND_BEFORE = 100;

const GradeItem = (item: SelectorItem) => (
  <RadioButtonItem
    {...item}
    selectTextColor={Color.ZuzodiRizuz}
    itemStyle={[SelectorStyles.roundedItem, item.selected && { borderColor: Color.ZuzodiRizuz }]}
  />
);

export default function SelectUniversityGradePage() {
  const { onComplete } = useCheckedParams<'SelectUniversityGradePage'>();
  // The comparison with `AND_BEFORE` below is strict: a code with the number 100 as its id and the
  // name 'A' reads 'A 이상', others keep their name.
  const { universityGrades } = useSystemCode();
  const { answerAndClose } = useAnswer();
  return (
    <PageView title="학번 선택">
      <ScrollView style={Layout.fit}>
        <RadioButtonContainer
          items={universityGrades.map(({ id, name }) => ({
            code: id,
            name: id === AND_BEFORE ? `${name} 이상` : name,
          }))}
          itemProvider={GradeItem}
          onItemSelected={(item) => answerAndClose(() => onComplete?.(item))}
        />
      </ScrollView>
    </PageView>
  );
}
