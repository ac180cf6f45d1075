/*
 * Shows the tutor slides and leads to the main page with isSignup set; the button appears on the
 * last slide only, because Onboarding draws its children there.
 */
import { useAppNavigation } from '@/platform/navigation';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { OpenMainPage } from '@/ui/pages/Main';
import { lightGreen } from '@/ui/components/buttons/looks';

import { Onboarding } from './Onboarding';
import { tutorSlides } from './slides';

export default function SignupCompleteTutorPage() {
  const navigation = useAppNavigation();
  return (
    <Onboarding slides={tutorSlides}>
      <TextButton
        {...lightGreen}
        title="확인했어요!"
        onPress={() => OpenMainPage(navigation, { isSignup: true })}
      />
    </Onboarding>
  );
}
