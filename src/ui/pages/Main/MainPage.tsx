import { View } from 'react-native';

import { useBusyWhile } from '@/state/queries/useBusyWhile';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { Net } from '@/ui/components/loaders/Net';

import { SignedInMain } from './SignedInMain';

const root = Style({ layout: ['fit'], bgColor: 'white' });

export default function MainPage() {
  const { user } = useLoginUser();
  useBusyWhile(!user);
  return (
    <View style={root}>
      {user && (
        <Net>
          <SignedInMain user={user} />
        </Net>
      )}
    </View>
  );
}
