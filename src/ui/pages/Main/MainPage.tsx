import { useAtomValue } from 'jotai';
import { View } from 'react-native';

import { LoginUserIDState } from '@/state/atoms/session';
import { useBusyWhile } from '@/state/queries/useBusyWhile';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { SafetyNet } from '@/ui/components/loaders/SafetyNet';

import { SignedInMain } from './SignedInMain';

const root = Style({ layout: ['fit'], bgColor: 'white' });

export default function MainPage() {
  const { user } = useLoginUser();
  // Who is not signed in goes on to the login.
  const isSignedIn = useAtomValue(LoginUserIDState) !== undefined;
  useBusyWhile(isSignedIn && !user);
  return (
    <View style={root}>
      {user && (
        <SafetyNet>
          <SignedInMain user={user} />
        </SafetyNet>
      )}
    </View>
  );
}
