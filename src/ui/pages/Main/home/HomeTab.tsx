import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import type { LoginUser, MemberRole } from '@/records/user';
import { useAdBanner } from '@/ui/components/ads/useAdBanner';
import { useCTA } from '@/state/hooks/useCTA';
import { useNotice } from '@/state/hooks/useNotice';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';

import { RollingBanner } from './banner/RollingBanner';
import { TuteeParentCTA, TutorCTA } from './cta/CallsToAction';
import { Guides } from './Guides';
import { homeLayoutOf } from './layout';
import { MembershipBand } from './MembershipBand';
import { SettlementBox } from './SettlementBox';
import { FirstTiles, OtherTiles } from './TileGrid';
import { useDocumentPrompt } from './useDocumentPrompt';
import { useHomeActions } from './useHomeActions';
import { useMemberCounts } from './useMemberCounts';

export function HomeTab() {
  const { user } = useLoginUser();
  if (!user?.userRole) return null;
  // The staff have no home of their own.
  return <Home user={user} role={user.userRole === 'admin' ? 'tutor' : user.userRole} />;
}

interface HomeProps {
  user: LoginUser;
  role: MemberRole;
}

/** Of the home only this draws anew when another screen opens over it. */
function Banners({ user, role }: HomeProps) {
  const { mainBannerList, handleAction } = useAdBanner(user.id, role);
  const isFocused = useIsFocused();
  if (!mainBannerList.length) return null;
  return (
    <RollingBanner
      banners={mainBannerList}
      handleAction={handleAction}
      isBannerFocused={isFocused}
    />
  );
}

/** The first screen needs none of these. */
function UnseenLoads({ user }: { user: LoginUser }) {
  useNotice(true);
  useDocumentPrompt(user);
  return null;
}

function Home({ user, role }: HomeProps) {
  const navigation = useAppNavigation();
  const isTutor = role === 'tutor';
  const [ctas, setCTAs] = useCTA(true);
  const { tutors, tutees } = useMemberCounts();
  const layout = useMemo(() => homeLayoutOf(role, { tutors, tutees }), [role, tutors, tutees]);
  const actions = useHomeActions(user);
  // What lies below the first screen follows when that one can be used.
  const isBelowDue = useDeferredValue(true, false);

  useNotificationLanding(useScreenParams<'HomeTab'>(), (landing) => {
    if (landing === 'consulting') actions.predictor();
    if (landing === 'learning_content') actions.learningContent();
  });

  const CallsToAction = isTutor ? TutorCTA : TuteeParentCTA;
  const removeCTA = (name: string) => setCTAs((list) => list?.filter((cta) => cta.name !== name));

  return (
    <PageView style={Layout.noPadding}>
      <ScrollView testID="home-usable" contentContainerStyle={styles.content}>
        <CallsToAction ctas={ctas ?? []} onRemove={removeCTA} />
        <Banners user={user} role={role} />
        {isTutor && <SettlementBox userId={user.id} onPress={actions.mySafePaymentLessons} />}
        <FirstTiles layout={layout} actions={actions} />
        {isBelowDue && (
          <>
            <UnseenLoads user={user} />
            <OtherTiles layout={layout} actions={actions} />
            <MembershipBand
              role={role}
              onPress={(tabIndex) => navigation.navigate('MembershipBenefitPage', { tabIndex })}
            />
            <Guides role={role} onOpen={(uri) => OpenCommonWebviewPage(navigation, { uri })} />
          </>
        )}
      </ScrollView>
    </PageView>
  );
}

const styles = StyleSheet.create({ content: Style({ pt: 8 }) });
