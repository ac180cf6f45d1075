/*
 * Offers the member's other account on the profile page: creating it, switching to it, or trying
 * again when the question to the server has failed. One choice yields text, title and press
 * together, so a button cannot end up with the words of another case.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { UserApiService } from '@/services/UserApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';

const texts = {
  tutor: {
    create: '과외선생님을 구하고 싶으신가요?\n계정을 추가하고 원하는 과외 선생님을 찾아보세요.',
    change: '과외선생님을 구하고 싶으신가요?\n내가 보유한 계정으로 전환해서 구할 수 있어요.',
    other: '학생/학부모 계정',
  },
  learner: {
    create: '과외 선생님으로도 활동하고 싶으신가요?\n계정을 추가하여 선생님으로 활동할 수 있어요.',
    change:
      '과외 선생님으로 활동하고 싶으신가요?\n내가 보유한 선생님 계정으로 전환하여 활동할 수 있어요.',
    other: '선생님 계정',
  },
};

/** The way to the other side of the market, once the server has said which way is open. */
export function AccountBox({ user: { id, userRole } }: { user: LoginUser }) {
  const navigation = useAppNavigation();
  const { data: canSignUpOtherAccount, missing } = useSyncQuery(
    ['get_can_signup', id],
    async () => {
      const { isSuccess, user } = await UserApiService.GetCanSignUp(id);
      // False is a real answer, the one that offers switching. Undefined means that there is no
      // answer at all.
      return isSuccess && user ? user.canSignUpOtherAccount === true : undefined;
    },
  );
  // Draws nothing while the answer is missing without a failure; after a failure it goes on, to
  // show the retry.
  if (missing && !missing.hasFailed) return null;
  const { create, change, other } = texts[userRole === 'tutor' ? 'tutor' : 'learner'];
  // As const makes these tuples, so each of the three names gets its own type. A parent who can
  // sign up reads '선생님 계정 만들기', otherwise '선생님 계정으로 전환하기'.
  const [text, title, press] = missing
    ? (['내 다른 계정을 확인하지 못했어요.', '다시 시도', () => void missing.reload()] as const)
    : ([
        canSignUpOtherAccount ? create : change,
        `${other}${canSignUpOtherAccount ? ' 만들기' : '으로 전환하기'}`,
        () => navigation.navigate('ChangeAccountPage', { canSignUpOtherAccount }),
      ] as const);
  return (
    <Box style={styles.box}>
      <Text style={styles.text}>{text}</Text>
      <TextButton {...outline} icon="person" title={title} onPress={press} />
    </Box>
  );
}

const styles = {
  box: Style({ g: 12, mt: 12 }),
  text: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_7 }),
};
