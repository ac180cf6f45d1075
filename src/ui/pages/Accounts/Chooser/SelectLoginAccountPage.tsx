/*
 * Lets a member whose phone number has several accounts pick one and log in with it. The accounts
 * arrive as a screen parameter, a tap on a row stores that account as the chosen one, and the
 * button at the bottom passes it to logIn. Looking at a profile is a side path that leaves the
 * choice alone.
 */
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { LoginAccount } from '@/records/account';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { Color, Style, ThemeDefaults } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { logIn } from '../Login/logIn';
import { AccountItem } from './AccountItem';
import { openProfile } from './profile';

export default function SelectLoginAccountPage() {
  const navigation = useAppNavigation();
  // Without accounts the list is empty, and the button stays disabled because nothing can be
  // chosen.
  const { users = [] } = useScreenParams<'SelectLoginAccountPage'>();
  const { toast, showToast } = usePageToast();
  // Holds the account object itself, and a row counts as selected when it is that same object. If
  // users were replaced by equal copies, no row would look selected although chosen was still set.
  const [chosen, setChosen] = useState<LoginAccount>();
  // The account is passed as an argument and not read from chosen, so a login under way keeps the
  // account it was started with.
  const { mutate } = useSyncMutation('select_login_account', (account: LoginAccount) =>
    logIn(navigation, account, 'login'),
  );
  // The throttle belongs to the handler, which must stay the same between two presses.
  const confirm = useCallback(() => {
    // The button is disabled without a choice, but the type still allows undefined, so the check
    // stays. A change of chosen gives a new confirm; a mere redraw does not, as long as mutate
    // stays the same.
    if (chosen) void mutate(chosen);
  }, [chosen, mutate]);

  // openProfile navigates by itself and its result only tells whether there was a profile, so the
  // toast appears just for accounts without one.
  const showProfile = (account: LoginAccount) => {
    if (!openProfile(navigation, account)) showToast('프로필이 작성되지 않은 계정입니다.');
  };

  return (
    <PageView style={styles.page} toast={toast} toastPosition={{ b: 60 }}>
      <ScrollView style={styles.list}>
        <View style={styles.heading}>
          <SizedImage source={AppAssets.images.illustration.highfive} size={100} />
          <Text role="heading" aria-level={2} style={styles.title}>
            {'기존 이용자시군요!\n이 번호로 가입된 계정들이 있습니다'}
          </Text>
          <Text style={styles.explanation}>로그인하실 계정을 선택해 주세요.</Text>
        </View>
        <View role="radiogroup">
          {users.map((user, index) => (
            <AccountItem
              key={`user-${index}`}
              item={user}
              selected={user === chosen}
              onSelected={setChosen}
              onPressProfile={showProfile}
            />
          ))}
        </View>
      </ScrollView>
      <TextButton
        title="선택 완료"
        disabled={!chosen}
        needThrottle
        throttleTime={3000}
        style={styles.button}
        textStyle={ThemeDefaults.Style.BottomButton}
        onPress={confirm}
      />
    </PageView>
  );
}

const styles = {
  page: { padding: 0 },
  list: { flex: 1 },
  heading: Style({ item: 'center', px: 16, pt: 16, pb: 24, bb: 1, bColor: Color.Grayscale_2 }),
  title: Style({ t: 'h1-b', tx: 'center', mt: 16, tColor: Color.Grayscale_9 }),
  explanation: Style({ t: 'b1-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  button: { margin: 16 },
};
