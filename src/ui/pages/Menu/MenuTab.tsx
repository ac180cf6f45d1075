/*
 * Builds the menu of the signed-in member: a line leading to the profile, the main buttons, the
 * sections for the member's role and the office hours. useMenuActions supplies one function for
 * each action name, and menuOf returns entries that carry such names; the two meet here, where
 * each entry's action is looked up to become its onPress. The banner list decides whether the tax
 * entry is included.
 */
import { View } from 'react-native';

import { useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import type { LoginUser } from '@/records/user';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { useAdBanner } from '@/ui/components/ads/useAdBanner';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { ScrollView, Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { sameId } from '@/utils/ids';

import { menuOf } from './entries';
import { MainButtons } from './MainButtons';
import { MenuItem } from './MenuItem';
import { OfficeHours } from './OfficeHours';
import { useMenuActions } from './useMenuActions';

/** The banner that stands while taxes are being declared. */
const TAX_BANNER = 4;

/**
 * Kept apart from Menu so that the hooks in there, which need a user, run only once there is one.
 */
export default function MenuTab() {
  const { user } = useLoginUser();
  return user ? <Menu user={user} /> : null;
}

/** All that the app has for this member. */
function Menu({ user }: { user: LoginUser }) {
  // The toast is drawn by PageView, while showToast goes to the actions, so that sending an
  // opinion can report on this page.
  const { toast, showToast } = usePageToast();
  const actions = useMenuActions(user, showToast);
  const { mainBannerList } = useAdBanner(user.id, user.userRole);
  useNotificationLanding(useScreenParams<'MenuTab'>(), (landing) => {
    if (landing === 'user_auth') actions.authentication();
  });

  // A member without a role gets the tutors' menu, just as the staff do.
  const { userRole = 'tutor' } = user;
  // The staff have no menu of their own.
  const role = userRole === 'admin' ? 'tutor' : userRole;
  // The banner list doubles as the switch for the season: with banner 4 in it the tax entry shows,
  // and once that banner is gone the entry goes too.
  const hasTax = mainBannerList.some(({ id }) => sameId(id, TAX_BANNER));
  return (
    <PageView style={Layout.noPadding} toast={toast} toastPosition={ABOVE_TABS}>
      <HeaderAction icon="settings-outline" name="설정" onPress={actions.settings} />
      <ScrollView contentContainerStyle={styles.content}>
        <Row style={styles.member} onPress={actions.profile}>
          <MemberLine user={user} style={Layout.fit} />
          <VectorIcon name="chevron-forward" size={20} color={Color.Grayscale_5} />
        </Row>
        <MainButtons isTutor={role === 'tutor'} actions={actions} />
        {menuOf(role, hasTax).map(({ title, entries }) => (
          <View key={title} style={styles.section}>
            <Text role="heading" aria-level={2} style={styles.title}>
              {title}
            </Text>
            {entries.map(({ action, roles: _, ...entry }) => (
              <MenuItem key={entry.title} {...entry} onPress={actions[action]} />
            ))}
          </View>
        ))}
        <OfficeHours />
      </ScrollView>
    </PageView>
  );
}

/**
 * Lifts the toast 60 from the bottom. It may stand below Menu because it is read only when Menu
 * renders, after the whole module has run.
 */
const ABOVE_TABS = { b: 60 };

const styles = {
  content: Style({ pb: 24 }),
  member: Style({ px: 16, py: 16 }),
  section: Style({ pt: 16 }),
  title: Style({ t: 'b2-r', px: 16, mb: 4, tColor: Color.Grayscale_6 }),
};
