/*
 * Runs a tutor's registration as a row of five steps. useRegistration provides the form, the step
 * to begin with and the ways to save and finish, and the steps share these through the same props.
 * Until there is a form no step is mounted, which useRegistrationForm relies on, as it takes the
 * form for given. If loading fails, a notice takes the place of the steps.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { Layout } from '@/theme';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { StepView } from '@/ui/components/steps/StepView';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { CertificationFileStepView } from './steps/CertificationFileStepView';
import { FirstLessonDateStepView } from './steps/FirstLessonDateStepView';
import { LessonFeeStepView } from './steps/LessonFeeStepView';
import { PayUsageFeeStepView } from './steps/PayUsageFeeStepView';
import { SelectMatchingSubjectStepView } from './steps/SelectMatchingSubjectStepView';
import { useRegistration } from './useRegistration';

/** A tutor registers agreed lessons step by step, and pays the usage fee for them. */
export default function AddLessonMatchingByTutorPage() {
  const navigation = useAppNavigation();
  const { offer } = useScreenParams<'AddLessonMatchingByTutorPage'>();
  const { toast, showToast } = usePageToast();
  const { form, initialStep, missing, save, finish } = useRegistration();

  const props = { save, finish, showToast, leave: navigation.goBack };
  // The order matters: openRegistration counts the steps from 0 in this order. A deal with a date
  // and subjects begins at 2, the fee, so moving a step here calls for the same change there.
  const steps = [
    { name: 'date', component: FirstLessonDateStepView, props },
    { name: 'subjects', component: SelectMatchingSubjectStepView, props },
    { name: 'fee', component: LessonFeeStepView, props },
    { name: 'proof', component: CertificationFileStepView, props },
    { name: 'payment', component: PayUsageFeeStepView, props },
  ];
  // Only undefined counts as no offer. The hooks stand above this return because they must run on
  // every render.
  if (offer?.id === undefined) return <NoRecord />;
  return (
    <PageView withKeyboard toast={toast} toastPosition={{ b: 110 }} style={Layout.noPadding}>
      <HeaderAction icon="close" name="닫기" onPress={navigation.goBack} />
      {form && <StepView items={steps} initialStep={initialStep} />}
      {missing && <NotLoaded {...missing} title="성사등록 정보를 불러오지 못했어요" />}
    </PageView>
  );
}
