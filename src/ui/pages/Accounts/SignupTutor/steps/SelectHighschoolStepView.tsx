/*
 * Asks for the high school but lets the tutor skip it. The search page answers through onComplete,
 * which stores the school and goes on. The header action goes on without touching the data, so a
 * school chosen earlier stays stored.
 */
import { useAppNavigation } from '@/platform/navigation';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import type { StepProps } from '@/ui/components/steps/StepView';

import { SearchRow } from '../../steps/SearchRow';
import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';

export function SelectHighschoolStepView({ step, stepSize, goNext }: StepProps) {
  const navigation = useAppNavigation();
  // With no school stored, the row gets no value and is left with its placeholder.
  const [{ highschool }, change] = useSignupData();
  const search = () =>
    navigation.navigate('SearchSchoolPage', {
      type: 'highschool',
      needNotInList: true,
      onComplete: (school) => {
        change({ highschool: school });
        goNext();
      },
    });
  return (
    <StepPage
      title={'더 많은 매칭을 위해 선생님의\n고등학교 정보를 알려주세요'}
      subTitle={'학생, 학부모님들은 고등학교 정보로\n선생님을 찾는 경우가 많아요!'}
      counter={{ step, stepSize }}
    >
      <HeaderAction name="건너뛰기" onPress={goNext} />
      <SearchRow placeholder="고등학교명으로 검색" value={highschool?.name} onPress={search} />
    </StepPage>
  );
}
