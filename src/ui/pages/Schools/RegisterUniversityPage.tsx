import { useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { AdminApiService } from '@/services/AdminApiService';
import { CommonApiService } from '@/services/CommonApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { type StepItem, type StepProps, StepView } from '@/ui/components/steps/StepView';

import { RegisterUniversityInfo } from './register/RegisterUniversityInfo';
import type { ChosenUniversity, Named } from './university/choice';

interface Props extends StepProps<ChosenUniversity> {
  university: ChosenUniversity;
  onChange: (university: ChosenUniversity) => void;
}

const unknown: Named = { id: 0, name: '' };

function RegisterUniversityStep({ step, university, onChange, goNext }: Props) {
  const { mutate } = useSyncMutation('submitAddUniversity', async (name: string) => {
    const { isSuccess, item } = await AdminApiService.AddUniversity(name);
    if (!isSuccess || !item) return;
    onChange({ ...university, id: item.id, name: item.name });
    goNext();
  });
  return (
    <RegisterUniversityInfo
      step={step}
      title="대학교 이름을 직접 입력해주세요"
      placeholder="대학교 이름"
      defaultValue={university.name}
      onNextPress={mutate}
    />
  );
}

function RegisterCampusStep({ step, university, onChange, goNext }: Props) {
  const { mutate } = useSyncMutation('submitAddCampus', async (name: string) => {
    const { isSuccess, item } = await AdminApiService.AddCampus(university.id, name);
    if (!isSuccess || !item) return;
    onChange({ ...university, campus: { ...university.campus, id: item.id, name: item.name } });
    goNext();
  });
  return (
    <RegisterUniversityInfo
      step={step}
      title="캠퍼스를 알려주세요"
      placeholder="예시) 본교(O), 서울(O)"
      defaultValue={university.campus?.name}
      onNextPress={mutate}
    />
  );
}

function RegisterDepartmentStep({ step, university, complete }: Props) {
  const campus = university.campus ?? unknown;
  const { mutate } = useSyncMutation('submitAddDepartment', async (name: string) => {
    const { isSuccess, item } = await AdminApiService.AddDepartment(campus.id, name);
    if (!isSuccess || !item) return;
    complete({ ...university, campus: { ...campus, department: { id: item.id, name } } });
  });
  return (
    <RegisterUniversityInfo
      step={step}
      title="학과명을 직접 입력해주세요"
      placeholder="예시) 교육학과"
      defaultValue={university.campus?.department?.name}
      onNextPress={mutate}
    />
  );
}

const named = (record?: Named | null): Named => ({ ...unknown, ...record });

const knownOf = (university?: ChosenUniversity): ChosenUniversity => {
  const { id, name } = named(university);
  const campus = university?.campus;
  return {
    id,
    name,
    campus: {
      id: campus?.id ?? 0,
      name: campus?.name ?? '',
      department: named(campus?.department),
    },
  };
};

/** Takes the names of a university that the lists lack, from the first level that is missing. */
export default function RegisterUniversityPage() {
  const { initialUniversity, onComplete } = useCheckedParams<'RegisterUniversityPage'>();
  const { closeAndAnswer } = useAnswer();
  const [university, setUniversity] = useState(() => knownOf(initialUniversity));
  const props = { university, onChange: setUniversity };
  const items: StepItem[] = [
    !initialUniversity?.id && { name: 'UniversityTab', component: RegisterUniversityStep, props },
    !initialUniversity?.campus?.id && { name: 'CampusTab', component: RegisterCampusStep, props },
    { name: 'DepartmentTab', component: RegisterDepartmentStep, props },
  ].filter((item) => !!item);

  const { mutate: register } = useSyncMutation(
    'RegisterUnivCode',
    async (typed: ChosenUniversity) => {
      const reply = await CommonApiService.registerCode('university', typed);
      const registered = reply.isSuccess ? reply.university : undefined;
      // The picker beneath may end with this answer, and a page answers only from the front.
      closeAndAnswer(() => onComplete?.((registered as ChosenUniversity | undefined) ?? typed));
    },
  );
  return (
    <StepView<ChosenUniversity> items={items} processosBarEnabled={false} onComplete={register} />
  );
}
