import { useAnswer } from '@/ui/components/sheets/useAnswer';
import { useSheetParams } from '@/ui/components/sheets/useSheetParams';

import { SelectUniversityDepartmentView } from './university/SelectUniversityDepartmentView';

export default function SelectUniversityDepartmentPage() {
  const { departments, onSelected, onRegisterPress } =
    useSheetParams<'SelectUniversityDepartmentPage'>();
  const { closeAndAnswer } = useAnswer();
  return (
    <SelectUniversityDepartmentView
      departments={Array.isArray(departments) ? departments : undefined}
      onSelected={(department) => closeAndAnswer(() => onSelected?.(department))}
      onRegisterPress={onRegisterPress}
    />
  );
}
