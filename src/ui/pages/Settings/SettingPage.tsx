/*
 * Lists the settings in three boxes: blocked accounts, notifications, and the rest. Most rows only
 * open another page, while the web profile row comes complete from useWebProfile and the version
 * row doubles as the trigger of the hidden logout. Both of those hooks speak through the one toast
 * that is handed to PageView.
 */
import { version } from '@/about.json';
import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { SettingMenuBox } from '@/ui/components/lists/SettingMenuBox';
import { ScrollView } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { useExitPage } from '@/ui/pages/Accounts';

import { useHiddenLogout } from './useHiddenLogout';
import { useWebProfile } from './useWebProfile';

export default function SettingPage() {
  const navigation = useAppNavigation();
  // Must come before the two hooks below, which take showToast as their argument.
  const { toast, showToast } = usePageToast();
  const webProfile = useWebProfile(showToast);
  const openExitPage = useExitPage();
  // Called once per render, it returns the press handler; the count of taps lives in a ref inside
  // the hook and so outlasts renders.
  const tapVersion = useHiddenLogout(showToast);
  return (
    <PageView title="설정" style={Layout.noPadding} toast={toast}>
      <ScrollView>
        <SettingMenuBox
          boxTitle="차단관리"
          style={line}
          menus={[
            {
              name: '차단계정 관리',
              onPress: () => navigation.navigate('ManageBlockedUserPage', {}),
            },
          ]}
        />
        <SettingMenuBox
          boxTitle="알림 관리"
          style={line}
          menus={[
            { name: '알림 설정', onPress: () => navigation.navigate('NotificationSettingsPage') },
          ]}
        />
        <SettingMenuBox
          boxTitle="기타"
          menus={[
            webProfile,
            { name: '회원탈퇴', onPress: () => void openExitPage() },
            { name: '버전정보', note: ` - version : ${version}`, onPress: tapVersion },
          ]}
        />
      </ScrollView>
    </PageView>
  );
}

const line = Style({ bb: 1, bColor: Color.Grayscale_2 });
