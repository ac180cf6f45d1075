/*
 * Shows the tiles that lead to the boards, chosen by the user's role, with the points card above
 * them for tutors. Notices arrive here as well: `useNotificationLanding` gets the screen's
 * parameters and a callback that opens the board named by `type`. An unknown type opens nothing,
 * and the tiles stay.
 */
import { useAtomValue } from 'jotai';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import { TutorCount } from '@/state/atoms/session';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';

import {
  goMentoringCommunity,
  goParentSalon,
  goTuteeSalon,
  goTutorCommunity,
  goTutorParentCommunity,
} from '../openers';
import { PointsCard } from './PointsCard';
import { TileButton } from './TileButton';
import { tilesOf } from './tiles';

const boards = {
  tutor: goTutorCommunity,
  mentoring: goMentoringCommunity,
  tutor_parent: goTutorParentCommunity,
  tutee: goTuteeSalon,
};
/**
 * `Object.hasOwn` looks at the table's own keys only; with `in`, a type such as `toString` would
 * pass and be called as a board.
 */
const isBoard = (type = ''): type is keyof typeof boards => Object.hasOwn(boards, type);

/** The way to the boards, for members and for notices about posts. */
export default function CommunityTab() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'CommunityTab'>();
  const { user, isTutor } = useLoginUser();
  const tutors = useAtomValue(TutorCount);

  useNotificationLanding(params, () => {
    const { type, themeId, themeTitle, communityId } = params;
    // Salons go apart from the table because they take the theme's id and title besides the post's
    // id.
    if (type === 'salon') goParentSalon(navigation, { themeId, themeTitle, communityId });
    else if (isBoard(type)) boards[type](navigation, { communityId });
  });

  return (
    <PageView style={Layout.noPadding}>
      <ScrollView contentContainerStyle={tiles}>
        {isTutor && <PointsCard />}
        {user &&
          tilesOf(user.userRole, tutors).map(({ open, ...tile }) => (
            <TileButton key={tile.title} {...tile} onPress={() => open(navigation)} />
          ))}
      </ScrollView>
    </PageView>
  );
}

const tiles = Style({ p: 16, g: 12 });
