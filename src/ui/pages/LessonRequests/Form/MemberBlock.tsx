import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { MemberLine } from '@/ui/components/members/MemberLine';

/** Who posts the request. */
export function MemberBlock({ user }: { user: LoginUser }) {
  const navigation = useAppNavigation();
  return (
    <MemberLine user={user} facts={user.loginId} style={block}>
      <TextButton
        {...outline}
        isSmall
        title="내 정보 수정"
        onPress={() => navigation.navigate('ModifyMyProfilePage')}
      />
    </MemberLine>
  );
}

const block = Style({ p: 16, bgColor: Color.White });
