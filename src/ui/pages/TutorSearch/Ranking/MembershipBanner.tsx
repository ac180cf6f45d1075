/*
 * Draws a ranking banner as a picture across the screen with a fixed text on it; a press opens the
 * membership benefits on the levels tab.
 */
import { useAppNavigation } from '@/platform/navigation';
import { useScreenSize } from '@/platform/screen';
import { useAdBanner } from '@/ui/components/ads/useAdBanner';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { Text } from '@/ui/components/native';
import { benefitsTab } from '@/utils/tabs';

/** Invites tutors to the name card that a membership brings. */
export function MembershipBanner() {
  const navigation = useAppNavigation();
  const { width } = useScreenSize();
  const { user } = useLoginUser();
  // Only the first banner is used. An empty list gives undefined, and the component then returns
  // null, so no blank strip is left above the ranking.
  const [banner] = useAdBanner(user?.id, user?.userRole).rankingBannerList;
  if (!banner) return null;
  return (
    <ThrottledPressable
      needThrottle
      onPress={() => navigation.navigate('MembershipBenefitPage', { tabIndex: benefitsTab.levels })}
    >
      <UrlImage url={banner.imageUrl} width={width} height={60} radius={0} />
      <Text style={text}>
        {'멤버십 레벨4 이상의 선생님들에게 제공되는\n스페셜 명함을 신청해보세요!'}
      </Text>
    </ThrottledPressable>
  );
}

/**
 * The position lays the text over the picture, 12 from the top and 16 from the left, instead of
 * below it.
 */
const text = Style({ t: 'c1-m', tColor: Color.White, position: { t: 12, l: 16 } });
