import { useDeferredValue, useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import type { LoginUser, MemberRole } from '@/records/user';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { onDemand } from '@/ui/components/loaders/onDemand';
import { ScrollView } from '@/ui/components/native';
import { useDestinations } from '@/ui/hooks/useDestinations';

import { useCards } from './cta/useCards';
import { homeLayoutOf } from './layout';
import { FirstTiles } from './TileGrid';
import { useMemberCounts } from './useMemberCounts';

const later = () => import('./later');
// The tiles are of use without it.
const Above = onDemand(async () => ({ default: (await later()).Above }), { Failed: () => null });
const Below = onDemand(async () => ({ default: (await later()).Below }));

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

function Home({ user, role }: HomeProps) {
  const { cards, removeCard } = useCards();
  const { tutors, tutees } = useMemberCounts();
  const layout = useMemo(() => homeLayoutOf(role, { tutors, tutees }), [role, tutors, tutees]);
  const actions = useDestinations(user);
  // What lies below the first screen follows when that one can be used.
  const isBelowDue = useDeferredValue(true, false);

  useNotificationLanding(useScreenParams<'HomeTab'>(), (landing) => {
    if (landing === 'consulting') actions.predictor();
    if (landing === 'learning_content') actions.learningContent();
  });

  return (
    <PageView style={Layout.noPadding}>
      <ScrollView testID="home-usable" contentContainerStyle={styles.content}>
        <Above
          user={user}
          role={role}
          ctas={cards}
          onRemoveCTA={removeCard}
          onOpenLessons={actions.mySafePaymentLessons}
        />
        <FirstTiles layout={layout} actions={actions} />
        {isBelowDue && <Below user={user} role={role} actions={actions} />}
      </ScrollView>
    </PageView>
  );
}

const styles = StyleSheet.create({ content: Style({ pt: 8 }) });
