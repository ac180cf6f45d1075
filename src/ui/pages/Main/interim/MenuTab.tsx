/*
 * Shows the signed-in member with picture, nickname and role, and under that the buttons for
 * logging out, for the other account and for leaving the service. The user from useLoginUser
 * decides everything: without one the tab draws nothing. A notification that lands here with
 * 'user_auth' is sent on to the authentication page.
 */
import { StyleSheet, View } from 'react-native';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { OpenExitPage } from '@/ui/pages/Accounts';

import { OtherAccountCard } from './OtherAccountCard';

/**
 * Looked up by the member's userRole. The word for member follows it on the page, so a tutor reads
 * '선생님 회원'.
 */
const roles = { tutor: '선생님', tutee: '학생', parent: '학부모', admin: '관리자' };

/** Until the menu is there: who is signed in, and the ways out. */
export default function MenuTab() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'MenuTab'>();
  const { user, logout } = useLoginUser();

  // Stands above the early return below, because React needs the same hooks in the same order on
  // each render, with or without a user.
  useNotificationLanding(params, (landing) => {
    // Any other landing has no further page to go to and simply ends on this tab.
    if (landing === 'user_auth') navigation.navigate('AuthenticationPage', { initialTabIndex: 0 });
  });

  if (!user) return null;
  return (
    <View style={styles.page}>
      <Row style={styles.member}>
        <CircleProfileImage user={user} size={56} />
        <View style={styles.texts}>
          <Text style={styles.name}>{user.nickname}</Text>
          <Text style={styles.role}>{user.userRole && roles[user.userRole]} 회원</Text>
        </View>
      </Row>
      <Text style={styles.note}>내 정보와 설정 메뉴를 준비하고 있어요. 곧 만나보실 수 있어요.</Text>
      <TextButton title="로그아웃" {...outline} needThrottle onPress={() => void logout()} />
      <OtherAccountCard user={user} />
      <TextButton
        title="회원탈퇴"
        buttonColor={Color.White}
        textColor={Color.Grayscale_5}
        needThrottle
        onPress={() => void OpenExitPage(navigation, user.id)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: Style({ layout: ['fit'], bgColor: Color.White, p: 16, g: 20 }),
  member: Style({ g: 14, p: 16, r: 16, bgColor: Color.Grayscale_1 }),
  texts: Style({ layout: ['fit'], g: 2 }),
  name: Style({ t: 'h2-b', tColor: Color.Grayscale_9 }),
  role: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  note: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
});
