/*
 * Offers the years of entry from the system codes as a radio list and answers the opener with the
 * chosen item. The entry with id 100 is shown with 이상 after its name.
 */
import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { RadioPage } from '@/ui/components/selectors/RadioPage';

/** The oldest years of entry are one choice. */
const AND_BEFORE = 100;

export default function SelectUniversityGradePage() {
  const { onComplete } = useCheckedParams<'SelectUniversityGradePage'>();
  const { universityGrades } = useSystemCode();
  const { answerAndClose } = useAnswer();
  return (
    <RadioPage
      title="학번 선택"
      items={universityGrades.map(({ id, name }) => ({
        code: id,
        name: id === AND_BEFORE ? `${name} 이상` : name,
      }))}
      onChosen={(item) => answerAndClose(() => onComplete?.(item))}
    />
  );
}
