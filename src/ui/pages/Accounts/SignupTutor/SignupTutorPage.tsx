/*
 * Runs the signup wizard for tutors over a fixed list of steps. useSignupWizard gets the screen
 * params with the role set to tutor and yields the props of StepView, which isn't rendered until
 * they exist. Most answers gather in the shared signup data, while the nickname and picture are
 * handed over on completion as a TutorProfile, the type given to StepView. Messages from useSignup
 * appear in the toast below the steps.
 */
import { useScreenParams } from '@/platform/navigation';
import { Layout } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { type StepItem, StepView } from '@/ui/components/steps/StepView';
import { useToast } from '@/ui/components/toast/useToast';

import { SelectLessonMethodStepView } from '../steps/SelectLessonMethodStepView';
import { useSignupData } from '../steps/useSignupData';
import { useSignupWizard } from '../steps/useSignupWizard';
import { isOnlineOnly, type TutorProfile } from './request';
import { ProfileInfoStepView } from './steps/ProfileInfoStepView';
import { SelectAddressStepView } from './steps/SelectAddressStepView';
import { SelectHighschoolStepView } from './steps/SelectHighschoolStepView';
import { SelectPayPriceStepView } from './steps/SelectPayPriceStepView';
import { SelectSpecializedSubjectsStepView } from './steps/SelectSpecializedSubjectsStepView';
import { SelectSubjectStepView } from './steps/SelectSubjectStepView';
import { SelectUniversityStepView } from './steps/SelectUniversityStepView';
import { SubjectDescriptionsStepView } from './steps/SubjectDescriptionsStepView';
import { useSignup } from './useSignup';

/**
 * SelectAddress belongs right behind SelectLessonMethod: the methods chosen there decide whether
 * regions are needed at all. That case is passed to StepView as goAfterNext and not handled by
 * shortening this list, so moving either step means checking that prop too.
 */
const items: StepItem[] = [
  { name: 'SelectLessonMethod', component: SelectLessonMethodStepView },
  { name: 'SelectAddress', component: SelectAddressStepView },
  { name: 'SelectSubjects', component: SelectSubjectStepView },
  { name: 'SelectSpecializedSubjects', component: SelectSpecializedSubjectsStepView },
  { name: 'SubjectDescriptions', component: SubjectDescriptionsStepView },
  { name: 'SelectPayPrice', component: SelectPayPriceStepView },
  { name: 'SelectUniversity', component: SelectUniversityStepView },
  { name: 'SelectHighschool', component: SelectHighschoolStepView },
  { name: 'ProfileInfo', component: ProfileInfoStepView },
];

export default function SignupTutorPage() {
  const { phoneNumber, marketingConsented, addOtherAccount, answers } =
    useScreenParams<'SignupTutorPage'>();
  const steps = useSignupWizard({
    phoneNumber,
    marketingConsented,
    userRole: 'tutor',
    addOtherAccount,
    answers,
  });
  // Read here so that goAfterNext follows the chosen methods: ['online'] gives true, while
  // ['online', 'offline'], ['offline'] and unset methods give false.
  const [data] = useSignupData();
  const { Toast, showToast } = useToast();
  const signUp = useSignup(showToast);

  return (
    <Column style={Layout.fit}>
      {steps && (
        <StepView<TutorProfile>
          {...steps}
          items={items}
          goAfterNext={isOnlineOnly(data)}
          onComplete={signUp}
        />
      )}
      <Toast b={60} />
    </Column>
  );
}
