/*
 * Lets the user pick one of the lesson types that the opener allows, and answers with the choice
 * while closing.
 */
import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { Style } from '@/theme';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import { GetLessonType } from '@/utils/labels';

export default function SelectLessonTypeBottomSheetModal() {
  const {
    lessonTypes = [],
    selectedType,
    onComplete,
  } = useCheckedParams<'SelectLessonTypeBottomSheetModal'>('selectedType');
  const { closeAndAnswer } = useAnswer();
  // A type without a label is still listed, with an empty name. If selectedType is not among the
  // codes, nothing is marked.
  const items = lessonTypes.map((code) => ({
    code,
    name: GetLessonType(code) ?? '',
    selected: code === selectedType,
  }));
  return (
    <BottomSheet title="과외 유형 선택" contentContainerStyle={styles}>
      <RadioButtonContainer
        items={items}
        onItemSelected={(item) => closeAndAnswer(() => onComplete?.(item))}
      />
    </BottomSheet>
  );
}

const styles = Style({ px: 16, pt: 12, pb: 16 });
