/*
 * Adds a university, its campus and its department to the lists, one level per step. Each call
 * needs the id that the level above received, so the order is fixed: the university's id goes into
 * adding the campus, and the campus's id into adding the department. The first two steps report
 * the new level to the page and move on, and the last completes the whole. A refused call shows
 * its reason and leaves the user on the step.
 */
import { AdminApiService } from '@/services/AdminApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import type { StepProps } from '@/ui/components/steps/StepView';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

import { RegisterUniversityInfo } from './RegisterUniversityInfo';
import { isAdded, type TypedUniversity, withCampus, withDepartment, withUniversity } from './typed';

/**
 * The typed university is owned by the page and not by a step, so it outlives the change from one
 * step to the next.
 */
export interface RegisterProps {
  typed: TypedUniversity;
  onChange: (typed: TypedUniversity) => void;
}
type Props = StepProps<TypedUniversity> & RegisterProps;

export function RegisterUniversityStep({ step, typed, onChange, goNext }: Props) {
  const { mutate } = useSyncMutation('submitAddUniversity', async (name: string) => {
    // Going back and pressing on with an unchanged name must not add the university twice. With id
    // 901 and the same name the step just moves on; another name adds a new university.
    if (isAdded(typed, name)) return goNext();
    const answer = await AdminApiService.AddUniversity(name);
    const { isSuccess, item } = answer;
    if (!isSuccess || !item) return sayRefusal(answer);
    // Also sets the campus id back to 0, while its name stays as the suggestion for the next step.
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
    // After a change of university the campus id is 0, so even the same campus name is added
    // again, this time under the new university.
    if (isAdded(typed.campus, name)) return goNext();
    const answer = await AdminApiService.AddCampus(typed.id, name);
    const { isSuccess, item } = answer;
    if (!isSuccess || !item) return sayRefusal(answer);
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
    // Only the id is taken from the reply; the name stays as it was typed. The campus id must be
    // set by now, either by the step before or by what the page was opened with.
    const answer = await AdminApiService.AddDepartment(typed.campus.id, name);
    const { isSuccess, item } = answer;
    if (!isSuccess || !item) return sayRefusal(answer);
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
