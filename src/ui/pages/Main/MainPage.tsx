import { View } from 'react-native';

import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';

import { SignedInMain } from './SignedInMain';

const root = Style({ layout: ['fit'], bgColor: 'white' });

export default function MainPage() {
  const { user, isLoading } = useLoginUser({ required: true });
  return <View style={root}>{user && !isLoading && <SignedInMain user={user} />}</View>;
}
