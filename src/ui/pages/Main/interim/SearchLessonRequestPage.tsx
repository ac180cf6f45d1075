/*
 * Fills the lesson tab with a notice that the search for students is being prepared, plus a button
 * to the tutor's own introduction. Notifications that land here are passed on to the page they are
 * about.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';

import { InterimPage } from './InterimPage';

/**
 * Which tab of the introduction a notification's type opens: 'review_and_reputation' gives 3,
 * while an unlisted or missing type falls back to 0.
 */
const introductionTabs: Record<string, number> = {
  profile: 2,
  review_and_reputation: 3,
  matching_career: 4,
  etc_career: 5,
};

export default function SearchLessonRequestPage() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'LessonTab'>();

  useNotificationLanding(params, (landing) => {
    const { requestId, type = '' } = params;
    // Without a requestId there is no request to show, so the member stays on this page.
    if (landing === 'lesson_request' && requestId)
      navigation.navigate('LessonRequestDetailPage', { lessonRequest: { id: requestId } });
    if (landing === 'my_lesson_tutor')
      navigation.navigate('MyLessonTutorDetailPage', {
        initialTabIndex: introductionTabs[type] ?? 0,
        division: 1,
      });
  });

  return (
    <InterimPage
      icon={AppAssets.images.illustration._80.no_request}
      title="과외학생 찾기를 준비하고 있어요"
      text={'선생님께 꼭 맞는 모집공고를\n곧 이곳에서 찾아보세요.'}
    >
      <TextButton
        title="과외설정 및 내 선생님 소개서 관리"
        isOutline
        style={{ marginTop: 16 }}
        onPress={() => navigation.navigate('MyLessonTutorDetailPage')}
      />
    </InterimPage>
  );
}
