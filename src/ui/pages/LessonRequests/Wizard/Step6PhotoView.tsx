/*
 * Shows the photo question of the wizard: ExtraPhotos gets the profile told so far and sends its
 * edits back through the same hook. The button runs complete as it is, so photos are not required
 * here.
 */
import type { StepProps } from '@/ui/components/steps/StepView';

import { ExtraPhotos } from '../ExtraProfile/ExtraPhotos';
import { useExtraProfileStep } from './useExtraProfileStep';
import { WizardStep } from './WizardStep';

const title = '공부하는 교재, 프로필 사진 등의\n사진자료가 있다면 첨부해주세요';
const description =
  '과외를 구하는 학생/학부모 회원이라는 것을\n알아볼 수 있는 사진을 첨부해 주시면\n좋은 선생님과 만나실 확률이 더 높아져요.';

export function Step6PhotoView({ step, complete }: StepProps) {
  const { extraProfile, change } = useExtraProfileStep();
  return (
    <WizardStep
      step={step}
      title={title}
      description={description}
      buttonTitle="입력 완료"
      onNext={complete}
    >
      <ExtraPhotos profile={extraProfile} change={change} />
    </WizardStep>
  );
}
