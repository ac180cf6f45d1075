/*
 * Asks the server whether this member can still sign up for another account and offers one button
 * to match: create that account, or switch to it. The same answer picks the sentence, the button's
 * title and the flag handed to OpenChangeAccountPage, so the three agree.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { UserApiService } from '@/services/UserApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';
import { OpenChangeAccountPage } from '@/ui/pages/Accounts';

const texts = {
  tutor: {
    create: '과외선생님을 구하고 싶으신가요?\n계정을 추가하고 원하는 과외 선생님을 찾아보세요.',
    change: '과외선생님을 구하고 싶으신가요?\n내가 보유한 계정으로 전환해서 구할 수 있어요.',
    other: '학생/학부모 계정',
  },
  tuteeParents: {
    create: '과외 선생님으로도 활동하고 싶으신가요?\n계정을 추가하여 선생님으로 활동할 수 있어요.',
    change:
      '과외 선생님으로 활동하고 싶으신가요?\n내가 보유한 선생님 계정으로 전환하여 활동할 수 있어요.',
    other: '선생님 계정',
  },
};

/** The way to the other side of the market, once the server has said which way is open. */
export function OtherAccountCard({ user: { id, userRole } }: { user: LoginUser }) {
  const navigation = useAppNavigation();
  // The id is part of the key, so that one account's answer is not taken for another's.
  const { data } = useSyncQuery(['can_sign_up', id], async () => {
    const answer = await UserApiService.GetCanSignUp(id);
    // A refusal becomes undefined, which keeps the card hidden instead of offering a way the
    // server has not confirmed.
    return answer.isSuccess ? answer : undefined;
  });
  if (!data) return null;
  // Only a plain true offers creating; a missing user or flag leads to switching.
  const canCreate = data.user?.canSignUpOtherAccount === true;
  const { create, change, other } = texts[userRole === 'tutor' ? 'tutor' : 'tuteeParents'];
  return (
    <View style={styles.card}>
      <Text style={styles.text}>{canCreate ? create : change}</Text>
      <TextButton
        title={canCreate ? `${other} 만들기` : `${other}으로 전환하기`}
        isOutline
        onPress={() => void OpenChangeAccountPage(navigation, id, canCreate)}
      />
    </View>
  );
}

const styles = {
  card: Style({ g: 12, p: 16, r: 12, bgColor: Color.Grayscale_1 }),
  text: Style({ t: 'b1-r' }),
};
