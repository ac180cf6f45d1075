/*
 * Shows the tutor ranking of the chosen type and opens a tutor's detail page on a press. A choice
 * in RankingTypes changes the state here, which is part of the query key and so brings another
 * list. Tutors also get a banner above the rows and a floating button to the ranking rules.
 */
import { useState } from 'react';
import { Platform, View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { LessonTutorApiService, type RankedTutor } from '@/services/LessonTutorApiService';
import { settings } from '@/settings';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { members } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { List } from '@/ui/components/lists/List';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { DynamicWidthBottomFloatingButton } from '@/ui/components/toggles/DynamicWidthBottomFloatingButton';
import { OpenControlledWebviewPage } from '@/ui/components/web/openers';
import { useNvigateTutorProfileDetail } from '@/ui/hooks/useNvigateTutorProfileDetail';

import { MembershipBanner } from './MembershipBanner';
import { RankedTutorItem } from './RankedTutorItem';
import { RankingTypes, type TutorRankingType } from './RankingTypes';

/** Boards tell less of a tutor's introduction. */
const records = { user: { ...members, own: ['tutors'] } };

export function TutorRankingTab({ showToast }: { showToast?: ShowToast }) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser();
  // Undefined is the ranking without a type, in step with the chip that is selected at first.
  const [type, setType] = useState<TutorRankingType>();
  // True at the start, as the list opens at its top. Later the offset must be exactly 0: an offset
  // of 1 already counts as scrolled.
  const [isAtTop, setAtTop] = useState(true);
  const { goTutorDetailPage } = useNvigateTutorProfileDetail({ showToast });

  // The records tie each row's user to the shared members, so a nickname changed elsewhere shows
  // here too. The field named in own stays as this ranking loaded it, or a member put there
  // without univInfo would wipe the university from the row.
  const { data, missing } = useSyncQuery<RankedTutor[]>(
    ['tutor_ranking', type],
    async ({ signal }) => {
      const { isSuccess, list = [] } = await LessonTutorApiService.GetRankingList(
        user?.id,
        type,
        signal,
      );
      // A refusal becomes undefined, which keeps it apart from a ranking that is truly empty.
      return isSuccess ? list : undefined;
    },
    { records },
  );

  const open = ({ user: ranked }: RankedTutor) => {
    const tutor = ranked.tutors?.[0];
    // Stands before the isBlockedMe check, so a deleted tutor gets the toast in either case, and
    // no page opens.
    if (tutor?.deletedAt) return showToast?.('탈퇴한 회원입니다.');
    // In a ranking the tutor lies inside the user; the detail page is handed the reverse, a tutor
    // that carries its user. With isBlockedMe set, a press does nothing.
    if (!ranked.isBlockedMe) goTutorDetailPage(tutor && { ...tutor, user: ranked });
  };

  return (
    <View style={Layout.fit}>
      <RankingTypes isTutor={isTutor} onChoose={setType} />
      <List
        data={data}
        ListHeaderComponent={isTutor ? <MembershipBanner /> : undefined}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setAtTop(nativeEvent.contentOffset.y === 0)}
        ListEmptyComponent={
          missing && <NotLoaded {...missing} shape="person" title="랭킹을 불러오지 못했어요" />
        }
        renderItem={({ item, index }) => (
          <RankedTutorItem ranked={item} place={index + 1} onPress={() => open(item)} />
        )}
      />
      {isTutor && (
        <DynamicWidthBottomFloatingButton
          title="선생님 랭킹 안내"
          isAtTop={isAtTop}
          position="absolute"
          rightSpace={11}
          bottomSpace={Platform.OS === 'ios' ? -9 : 25}
          onPress={() =>
            OpenControlledWebviewPage(navigation, {
              title: '선생님 랭킹 안내',
              uri: settings.guides.rankingRules,
              // Android has a key to go back.
              headerShown: Platform.OS !== 'android',
            })
          }
        />
      )}
    </View>
  );
}
