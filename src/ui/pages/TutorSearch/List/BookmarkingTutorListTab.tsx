import { useAppNavigation } from '@/platform/navigation';
import type { LessonTutor } from '@/records/tutor';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { usePages } from '@/state/queries/usePages';
import { tutors } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { LessonListHeaderView } from '@/ui/components/search/LessonListHeaderView';
import { PagedList } from '@/ui/components/search/PagedList';

import { LessonTutorListItem } from './LessonTutorListItem';

const renderTutor = (tutor: LessonTutor) => <LessonTutorListItem {...tutor} />;

export function BookmarkingTutorListTab() {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const userId = user?.id;
  const pages = usePages(
    ['BookmarkedTutorListTab', userId],
    (page, signal) => LessonTutorApiService.GetList({ page, userId, isBookmarking: true }, signal),
    { records: tutors, enabled: userId !== undefined },
  );
  return (
    <PagedList
      pages={pages}
      header={<LessonListHeaderView fromRequestList={false} />}
      renderRow={renderTutor}
      onRowPress={(lessonTutor) =>
        navigation.navigate('LessonTutorDetailPage', {
          lessonTutor,
          onNeedRefreshList: pages.reload,
        })
      }
      empty={
        <Column style={styles.empty}>
          <SizedImage source={AppAssets.images.illustration._80.no_pass} size={80} />
          <Text style={styles.text}>아직 찜한 선생님이 없어요.</Text>
        </Column>
      }
    />
  );
}

const styles = {
  empty: Style({ item: 'center', py: 80, g: 16 }),
  text: Style({ t: 'h3-m', tx: 'center' }),
};
