/*
 * Shows a notice in the community tab and leads a notification to the board it names. The params
 * carry the board type and the ids, and the callback handed to useNotificationLanding turns them
 * into one navigation.
 */
import { View } from 'react-native';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Text } from '@/ui/components/native';

/** Holds the place of the boards, which are still to come. */
export default function CommunityTab() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'CommunityTab'>();

  useNotificationLanding(params, () => {
    const { type, themeId, themeTitle, communityId } = params;
    // Functions, so that building the table navigates nowhere. The salon alone needs a theme
    // besides the post; communityId is passed on even when it is undefined.
    const boards: Record<string, () => void> = {
      salon: () => navigation.navigate('CommunitySalonPage', { themeId, themeTitle, communityId }),
      tutor: () => navigation.navigate('CommunityGalleryTutorPage', { communityId }),
      mentoring: () => navigation.navigate('CommunityGalleryMentoringPage', { communityId }),
      tutor_parent: () => navigation.navigate('CommunityGalleryTutorParentPage', { communityId }),
      tutee: () => navigation.navigate('CommunityGalleryTuteePage', { communityId }),
    };
    // The type comes with the params, so it is matched against the table's own keys. An unknown
    // type, or none, leaves the member on this tab.
    if (type && Object.hasOwn(boards, type)) boards[type]();
  });

  return (
    <View style={styles.page}>
      <SizedImage source={AppAssets.images.illustration.Loudspeaker_P} size={80} />
      <Text style={styles.title}>커뮤니티를 준비하고 있어요</Text>
      <Text style={styles.text}>
        {'선생님, 학생, 학부모님의 이야기를\n곧 이곳에서 만나보세요.'}
      </Text>
    </View>
  );
}

/**
 * Built once at load, outside the component, so a new render reuses the same style objects.
 */
const styles = {
  page: Style({ layout: ['fit', 'center'], px: 24, pb: 40, g: 8, bgColor: Color.White }),
  title: Style({ t: 'h2-b', tx: 'center', tColor: Color.Grayscale_9, mt: 12 }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_6 }),
};
