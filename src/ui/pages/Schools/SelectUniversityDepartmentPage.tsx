/*
 * Shows the department search as a page of its own. Choosing a department closes the page before
 * the opener hears of it, while the way to an unlisted department leaves the page open and hands
 * the opener `goBack` to close it. A `departments` value that is no array is treated as absent.
 */
import { useAnswer, useAppNavigation, useCheckedParams } from '@/platform/navigation';

import { SelectUniversityDepartmentView } from './university/SelectUniversityDepartmentView';

export default function SelectUniversityDepartmentPage() {
  const { departments, onSelected, onRegisterPress } =
    useCheckedParams<'SelectUniversityDepartmentPage'>();
  const navigation = useAppNavigation();
  const { closeAndAnswer } = useAnswer();
  return (
    <SelectUniversityDepartmentView
      departments={Array.isArray(departments) ? departments : undefined}
      onSelected={(department) => closeAndAnswer(() => onSelected?.(department))}
      onRegisterPress={onRegisterPress && (() => onRegisterPress(navigation.goBack))}
    />
  );
}
