/*
 * Bottom sheet that lists the departments of a grade as radio buttons and hands the picked one to
 * the caller's onComplete. List and current choice come in as screen params, and the answer leaves
 * through closeAndAnswer, so the sheet itself stores nothing.
 */
import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import { Space, Style } from '@/theme';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

/** The answer comes at once: the wizard beneath moves on while the sheet falls. */
export default function SelectLessonGradeDepartmentModal() {
  const { closeAndAnswer } = useAnswer();
  const {
    title = '계열을 알려주세요',
    lessonGradeDepartments,
    initialValue,
    onComplete,
  } = useCheckedParams<'SelectLessonGradeDepartmentModal'>('title');
  // Anything but an array becomes an empty list, so the map below can't throw.
  const departments = Array.isArray(lessonGradeDepartments) ? lessonGradeDepartments : [];

  const complete = (item: SelectorItem<number>) => closeAndAnswer(() => onComplete?.(item));
  return (
    <BottomSheet title={title} contentContainerStyle={body}>
      <RadioButtonContainer
        items={departments.map(({ id, name }) => ({
          code: id,
          name,
          selected: id === initialValue?.code,
        }))}
        onItemSelected={complete}
      />
    </BottomSheet>
  );
}

const body = Style({ px: Space.xl, py: Space.lg });
