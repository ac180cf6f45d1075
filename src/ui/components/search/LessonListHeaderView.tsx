import { useAppNavigation } from '@/platform/navigation';

import { LinkBand } from './LinkBand';

/** Leads from a search to what the member has written for the others to find. */
export function LessonListHeaderView({ fromRequestList }: { fromRequestList: boolean }) {
  const navigation = useAppNavigation();
  return fromRequestList ? (
    <LinkBand
      icon="person"
      title="과외설정 및 내 선생님 소개서 관리"
      onPress={() => navigation.navigate('MyLessonTutorDetailPage', { division: 1 })}
    />
  ) : (
    <LinkBand
      icon="clipboard"
      title="과외 모집공고 관리"
      onPress={() => navigation.navigate('MyLessonRequestListPage')}
    />
  );
}
