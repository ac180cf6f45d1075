import { useMemo } from 'react';

import type { AppNavigation } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';

/** Opens the searches: the one that the lesson tab shows to this member, or the other as a page. */
export function useSearchLesson(navigation: AppNavigation) {
  const { isTutor } = useLoginUser();
  return useMemo(
    () => ({
      goSearchRequest: (type?: string) =>
        isTutor
          ? navigation.navigate('LessonTab', { type })
          : navigation.navigate('SearchLessonRequestPage'),
      goSearchTutor: (moveTabIndex?: number) =>
        isTutor
          ? navigation.navigate('SearchLessonTutorPage', { moveTabIndex })
          : navigation.navigate('LessonTab'),
    }),
    [isTutor, navigation],
  );
}
