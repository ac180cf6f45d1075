import { View } from 'react-native';

import { useBusyWhile } from '@/state/queries/useBusyWhile';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { SafetyNet } from '@/ui/components/loaders/SafetyNet';

import { SignedInMain } from './SignedInMain';

const root = Style({ layout: ['fit'], bgColor: 'white' });

export default function MainPage() {
  const { user } = useLoginUser();
  useBusyWhile(!user);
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
