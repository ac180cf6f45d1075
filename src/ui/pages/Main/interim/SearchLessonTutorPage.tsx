/*
 * Fills the lesson tab with a notice that the search for tutors is being prepared. The one landing
 * it follows, 'my_lesson_request', leads to the member's own requests, with requestId passed along
 * even when it is undefined.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import { AppAssets } from '@/theme/assets';

import { InterimPage } from './InterimPage';

export default function SearchLessonTutorPage() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'LessonTab'>();

  useNotificationLanding(params, (landing) => {
    if (landing === 'my_lesson_request')
      navigation.navigate('MyLessonRequestListPage', { requestId: params.requestId });
  });

  return (
    <InterimPage
      icon={AppAssets.images.illustration._80.search}
      title="선생님 찾기를 준비하고 있어요"
      text={'우리 아이와 나에게 꼭 맞는 선생님을\n곧 이곳에서 만나보세요.'}
    />
  );
}
