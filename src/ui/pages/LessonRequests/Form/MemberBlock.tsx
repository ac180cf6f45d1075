/*
 * Shows the member's login id and nickname above the form, with a button that leads to the profile
 * page. It only reads `user`; nothing here changes the request.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Text } from '@/ui/components/native';

/** Who posts the request. */
export function MemberBlock({ user }: { user: LoginUser }) {
  const navigation = useAppNavigation();
  // `name` is null because `facts` brings the nickname in its own style. The `!!` turns an empty
  // login id into false, so no empty text is rendered for it.
  return (
    <MemberLine
      user={user}
      name={null}
      facts={
        <>
          {!!user.loginId && <Text style={styles.loginId}>{user.loginId}</Text>}
          <Text style={styles.nickname}>{user.nickname}</Text>
        </>
      }
      style={styles.block}
    >
      <TextButton
        {...outline}
        isSmall
        title="내 정보 수정"
        onPress={() => navigation.navigate('ModifyMyProfilePage')}
      />
    </MemberLine>
  );
}

const styles = {
  block: Style({ p: 16, bgColor: Color.White }),
  loginId: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  nickname: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
};
