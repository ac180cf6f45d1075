/*
 * Runs the signup wizard for students and parents. useSignupWizard turns the screen params into
 * the props of StepView, which isn't rendered while that result is missing. The steps are listed
 * anew on each render from the shared signup data, so the payment step can come and go with the
 * chosen city. The finished data goes from StepView to useSignup, which reports through the toast
 * rendered here.
 */
import { useScreenParams } from '@/platform/navigation';
import type { SignupData } from '@/records/account';
import { Layout } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { type StepItem, StepView } from '@/ui/components/steps/StepView';
import { useToast } from '@/ui/components/toast/useToast';

import { SelectLessonMethodStepView } from '../steps/SelectLessonMethodStepView';
import { useSignupData } from '../steps/useSignupData';
import { useSignupWizard } from '../steps/useSignupWizard';
import { offersPaymentMethod } from './request';
import { LessonWishFormStepView } from './steps/LessonWishFormStepView';
import { SelectBudgetStepView } from './steps/SelectBudgetStepView';
import { SelectGenderStepView } from './steps/SelectGenderStepView';
import { SelectGradeStepView } from './steps/SelectGradeStepView';
import { SelectLessonRequirementStateStepView } from './steps/SelectLessonRequirementStateStepView';
import { SelectLessonScheduleStepView } from './steps/SelectLessonScheduleStepView';
import { SelectPaymentMethodStepView } from './steps/SelectPaymentMethodStepView';
import { SelectTownAddressStepView } from './steps/SelectTownAddressStepView';
import { SelectTuteeSubjectStepView } from './steps/SelectTuteeSubjectStepView';
import { useSignup } from './useSignup';

/**
 * The order matters: the city from SelectAddress decides whether SelectPaymentMethod is listed,
 * and SelectSubject passes on the grade from SelectGrade. With asksForPayment there are ten steps,
 * without it nine.
 */
const stepsOf = (asksForPayment: boolean, addOtherAccount?: boolean): StepItem[] => [
  { name: 'SelectGrade', component: SelectGradeStepView },
  { name: 'SelectAddress', component: SelectTownAddressStepView },
  { name: 'SelectGender', component: SelectGenderStepView },
  {
    name: 'SelectLessonRequirementState',
    component: SelectLessonRequirementStateStepView,
    props: { addOtherAccount },
  },
  { name: 'SelectLessonMethod', component: SelectLessonMethodStepView },
  { name: 'SelectSubject', component: SelectTuteeSubjectStepView },
  { name: 'SelectBudget', component: SelectBudgetStepView },
  ...(asksForPayment
    ? [{ name: 'SelectPaymentMethod', component: SelectPaymentMethodStepView }]
    : []),
  { name: 'SelectLessonSchedule', component: SelectLessonScheduleStepView },
  { name: 'LessonWishForm', component: LessonWishFormStepView },
];

/** Signs up a student or a parent, with a first lesson request. */
export default function SignupTuteeParentsPage() {
  const { phoneNumber, marketingConsented, userRole, parentsGender, addOtherAccount, answers } =
    useScreenParams<'SignupTuteeParentsPage'>();
  const steps = useSignupWizard({
    phoneNumber,
    marketingConsented,
    userRole,
    parentsGender,
    addOtherAccount,
    answers,
  });
  const [data] = useSignupData();
  const { Toast, showToast } = useToast();
  const signUp = useSignup(showToast);

  // The payment check takes userRole from the screen params, not data.userRole, so switching to
  // parent in the grade step doesn't change the list under the user. useSignup makes the same
  // check with the same param before it sends a payment method; the two must agree.
  return (
    <Column style={Layout.fit}>
      {steps && (
        <StepView<SignupData>
          {...steps}
          items={stepsOf(offersPaymentMethod(userRole, data), addOtherAccount)}
          onComplete={signUp}
        />
      )}
      <Toast b={60} />
    </Column>
  );
}
