/*
 * Offers the years of entry from the system codes as radio buttons and answers the opener with the
 * chosen one.
 */
import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { RadioPage } from '@/ui/components/selectors/RadioPage';

export default function SearchUnivGradePage() {
  const { onComplete } = useCheckedParams<'SearchUnivGradePage'>();
  // Radio items are keyed by code, so each id is renamed on its way in, and the opener gets it
  // back as code.
  const { universityGrades } = useSystemCode();
  const { answerAndClose } = useAnswer();
  return (
    <RadioPage
      title="학번 선택"
      items={universityGrades.map(({ id, name }) => ({ code: id, name }))}
      onChosen={({ code, name }) =>
        answerAndClose(() => onComplete?.({ code: code!, name: name! }))
      }
    />
  );
}
