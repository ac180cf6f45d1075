import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import { AppAssets } from '@/theme/assets';

import { InterimPage } from './InterimPage';

export default function CommunityTab() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'CommunityTab'>();

  useNotificationLanding(params, () => {
    const { type, themeId, themeTitle, communityId } = params;
    const boards: Record<string, () => void> = {
      salon: () => navigation.navigate('CommunitySalonPage', { themeId, themeTitle, communityId }),
      tutor: () => navigation.navigate('CommunityGalleryTutorPage', { communityId }),
      mentoring: () => navigation.navigate('CommunityGalleryMentoringPage', { communityId }),
      tutor_parent: () => navigation.navigate('CommunityGalleryTutorParentPage', { communityId }),
      tutee: () => navigation.navigate('CommunityGalleryTuteePage', { communityId }),
    };
    if (type && Object.hasOwn(boards, type)) boards[type]();
  });

  return (
    <InterimPage
      icon={AppAssets.images.illustration.Loudspeaker_P}
      title="커뮤니티를 준비하고 있어요"
      text={'선생님, 학생, 학부모님의 이야기를\n곧 이곳에서 만나보세요.'}
    />
  );
}
