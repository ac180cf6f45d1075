/*
 * Shows the slides for students and parents and ends them with two ways on. One leads to the main
 * page, the other to the details of the request made at signup. The account is read from its atom,
 * and firstRequestOf decides whether it holds enough for the second way.
 */
import { useAtomValue } from 'jotai';

import { useAppNavigation } from '@/platform/navigation';
import { SignupAccountState } from '@/state/atoms/session';
import { Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { OpenMainPage } from '@/ui/pages/Main';
import { lightGreen } from '@/ui/components/buttons/looks';

import { firstRequestOf } from './firstRequest';
import { Onboarding } from './Onboarding';
import { tuteeParentsSlides } from './slides';

export default function SignupCompleteTuteeParentsPage() {
  const navigation = useAppNavigation();
  const account = useAtomValue(SignupAccountState);
  const goHome = () => OpenMainPage(navigation, { isSignup: true });
  const addDetails = () => {
    const request = firstRequestOf(account);
    // Without a request id and a grade id there is nothing to fill in, so this button leads to the
    // main page too.
    if (request) navigation.push('DetailProfilePage', request);
    else goHome();
  };
  return (
    <Onboarding slides={tuteeParentsSlides}>
      <ButtonRow style={buttons}>
        <TextButton {...lightGreen} title="메인으로" style={Layout.fit} onPress={goHome} />
        <TextButton title="상세조건 입력" style={Layout.fit} onPress={addDetails} />
      </ButtonRow>
    </Onboarding>
  );
}

const buttons = Style({ g: 8 });
