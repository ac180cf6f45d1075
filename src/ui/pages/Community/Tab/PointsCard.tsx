/*
 * Shows the grade and the points of the member in one row, taken from the community profile. A
 * press on the row opens the guide to the levels in a web view page.
 */
import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { Color, Layout, Radius, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';
import { Parser } from '@/utils/Parser';

import { useGetCommunityGalleryProfileData } from '../Header/useGetCommunityGalleryProfileData';
import { GradeIcon } from '../shared/GradeIcon';

/** How active a tutor is, and what that is worth. */
export function PointsCard() {
  const navigation = useAppNavigation();
  const { data } = useGetCommunityGalleryProfileData();
  // Before the profile is there the row is already drawn, with an undefined grade and 0 points.
  // The default stands in for undefined only, not for null.
  const { communityGrade, communityPoint = 0 } = data?.user ?? {};
  const openGuide = () =>
    OpenCommonWebviewPage(navigation, {
      uri: settings.guides.communityLevels,
      title: '커뮤니티 레벨',
    });
  return (
    <Row style={styles.card} onPress={openGuide}>
      <Row style={styles.name}>
        <Text style={styles.title}>내 커뮤니티 활동점수</Text>
        <VectorIcon name="chevron-forward" size={16} color={Color.Grayscale_6} />
      </Row>
      <GradeIcon grade={communityGrade} size={32} />
      <Text style={styles.points}>{`${Parser.numberWithCommas(communityPoint)}점`}</Text>
    </Row>
  );
}

const styles = {
  card: Style({ px: 20, h: 64, g: 8, b: 1, r: Radius.lg, bColor: Color.Grayscale_3 }),
  name: [Layout.fit, Style({ g: 2 })],
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  points: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
};
