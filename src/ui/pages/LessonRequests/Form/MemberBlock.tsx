import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

/** Who posts the request. */
export function MemberBlock({ user }: { user: LoginUser }) {
  const navigation = useAppNavigation();
  return (
    <Row style={styles.block}>
      <CircleProfileImage user={user} size={40} />
      <Column style={styles.names}>
        {!!user.loginId && <Text style={styles.loginId}>{user.loginId}</Text>}
        <Text style={styles.nickname}>{user.nickname}</Text>
      </Column>
      <TextButton
        {...outline}
        isSmall
        title="내 정보 수정"
        onPress={() => navigation.navigate('ModifyMyProfilePage')}
      />
    </Row>
  );
}

const styles = {
  block: Style({ px: 16, py: 16, g: 12, bgColor: Color.White }),
  names: Style({ layout: ['fit'] }),
  loginId: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  nickname: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
};
