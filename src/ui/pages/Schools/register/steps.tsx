import { AdminApiService } from '@/services/AdminApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import type { StepProps } from '@/ui/components/steps/StepView';

import { RegisterUniversityInfo } from './RegisterUniversityInfo';
import { isAdded, type TypedUniversity, withCampus, withDepartment, withUniversity } from './typed';

export interface RegisterProps {
  typed: TypedUniversity;
  onChange: (typed: TypedUniversity) => void;
}
type Props = StepProps<TypedUniversity> & RegisterProps;

export function RegisterUniversityStep({ step, typed, onChange, goNext }: Props) {
  const { mutate } = useSyncMutation('submitAddUniversity', async (name: string) => {
    if (isAdded(typed, name)) return goNext();
    const { isSuccess, item } = await AdminApiService.AddUniversity(name);
    if (!isSuccess || !item) return;
    onChange(withUniversity(typed, item));
    goNext();
  });
  return (
    <RegisterUniversityInfo
      step={step}
      title="대학교 이름을 직접 입력해주세요"
      placeholder="대학교 이름"
      defaultValue={typed.name}
      onNextPress={mutate}
    />
  );
}

export function RegisterCampusStep({ step, typed, onChange, goNext }: Props) {
  const { mutate } = useSyncMutation('submitAddCampus', async (name: string) => {
    if (isAdded(typed.campus, name)) return goNext();
    const { isSuccess, item } = await AdminApiService.AddCampus(typed.id, name);
    if (!isSuccess || !item) return;
    onChange(withCampus(typed, item));
    goNext();
  });
  return (
    <RegisterUniversityInfo
      step={step}
      title="캠퍼스를 알려주세요"
      placeholder="예시) 본교(O), 서울(O)"
      defaultValue={typed.campus.name}
      onNextPress={mutate}
    />
  );
}

export function RegisterDepartmentStep({ step, typed, complete }: Props) {
  const { mutate } = useSyncMutation('submitAddDepartment', async (name: string) => {
    const { isSuccess, item } = await AdminApiService.AddDepartment(typed.campus.id, name);
    if (!isSuccess || !item) return;
    // Runs until the page closes, so that no second press adds the department again.
    await complete(withDepartment(typed, { id: item.id, name }));
  });
  return (
    <RegisterUniversityInfo
      step={step}
      title="학과명을 직접 입력해주세요"
      placeholder="예시) 교육학과"
      defaultValue={typed.campus.department.name}
      onNextPress={mutate}
    />
  );
}
