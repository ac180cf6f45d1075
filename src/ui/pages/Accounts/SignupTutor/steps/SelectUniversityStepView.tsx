/*
 * Shows the chosen school in a search row and opens the university page on a press. That page
 * starts from the whole signup data, not just the school. Its result is handed to change as it
 * comes, and then the step goes on.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { StepProps } from '@/ui/components/steps/StepView';

import { SearchRow } from '../../steps/SearchRow';
import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';

export function SelectUniversityStepView({ step, stepSize, goNext }: StepProps) {
  const navigation = useAppNavigation();
  const [data, change] = useSignupData();
  const { university, universityCampus, universityDepartment } = data;
  // All three names are needed: a university and a campus without a department still leave the row
  // with its placeholder.
  const isChosen = university?.name && universityCampus?.name && universityDepartment?.name;
  const search = () =>
    navigation.navigate('SelectUniversityPage', {
      canRegister: true,
      initialValue: data,
      onComplete: (result) => {
        change(result);
        goNext();
      },
    });
  return (
    <StepPage
      title="선생님의 학교 정보를 알려주세요"
      subTitle="선생님 활동을 위해 꼭 필요한 정보예요!"
      counter={{ step, stepSize }}
    >
      <SearchRow
        placeholder="대학명으로 검색"
        value={
          isChosen
            ? `${university.name}${universityCampus.name} ${universityDepartment.name}`
            : undefined
        }
        onPress={search}
      />
    </StepPage>
  );
}
