/*
 * Draws the head of a board: the member's photo, name, grade and three counts on a coloured band,
 * with the notices below. The data comes from the caller, while the logged-in user fills in what
 * the community record does not give, such as the photo. Pressing the member row opens the
 * activity page, and pressing a notice opens either the safe place search or the post itself.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { CommunityNotice, CommunityType, CommunityUser } from '@/records/community';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Radius, Style } from '@/theme';
import { openSafeTutoringPlaceSearch } from '@/ui/components/ads/openSafeTutoringPlaceSearch';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Divider } from '@/ui/components/labels/Divider';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import { brandingOf } from '../shared/branding';
import { GradeIcon } from '../shared/GradeIcon';
import { useGetCommunityGradeImageText } from '../shared/useGetCommunityGradeImageText';
import { CommunityGalleryNotice, NOTICES_HEIGHT } from './CommunityGalleryNotice';

interface Props {
  /**
   * Absent until it is loaded. The name then comes from the logged-in user, and the counts show a
   * dash.
   */
  communityUser?: CommunityUser;
  communityNotices?: readonly CommunityNotice[];
  /** Both are on their way: room is kept for the notices. */
  isLoading?: boolean;
  gradeHidden: boolean;
  /**
   * Chooses the branding, both for the photo and for the badge in Grade.
   */
  galleryType: CommunityType;
}

/**
 * Shows one mark at most: a badge from the branding comes first, then the icon and text of the
 * grade, and nothing when there is no grade text. The hook stands above the early returns because
 * React needs the same hooks in the same order on each render.
 */
function Grade({ user, board }: { user?: CommunityUser; board: CommunityType }) {
  const badge = brandingOf(user, board, 'badge');
  const { gradeText } = useGetCommunityGradeImageText(user?.communityGrade);
  if (badge) return <SizedImage source={badge} size={20} />;
  if (!gradeText) return null;
  return (
    <Row style={styles.grade}>
      <GradeIcon grade={user?.communityGrade} size={20} />
      <Text style={styles.gradeText}>{gradeText}</Text>
    </Row>
  );
}

/** The member's standing in the community, which leads to what the member did there. */
export function CommunityGalleryProfile({
  communityUser,
  communityNotices = [],
  isLoading,
  gradeHidden,
  galleryType,
}: Props) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  // A branded photo takes the place of the member's own. It is put into a copy of the user, so the
  // session's record stays as it is.
  const photo = brandingOf(communityUser, galleryType, 'profile');
  // The fallback picks a whole record, not a single field. Once communityUser is there, its
  // nickname counts alone, and if that is undefined the default text shows even when the logged-in
  // user has a name.
  const { nickname = '닉네임없음' } = communityUser ?? user ?? {};
  // Maps each label to the field of communityUser that holds its count, in the order shown. The
  // const assertion keeps the field names as literal types, which the lookup below needs. A loaded
  // record without the field shows 0, so 0 and the dash mean different things.
  const numbers = { 작성글: 'write', 댓글: 'reply', 스크랩: 'scrap' } as const;

  return (
    <View style={Layout.bgWhite}>
      <View style={styles.band} />
      <Row style={styles.member} onPress={() => navigation.navigate('CommunityMyActivityPage')}>
        <CircleProfileImage
          user={photo ? { ...user, primaryProfileImage: { fileUrl: photo } } : user}
          size={54}
        />
        <View style={styles.texts}>
          <Row style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {nickname}
            </Text>
            {!gradeHidden && <Grade user={communityUser} board={galleryType} />}
          </Row>
          <Row style={styles.line}>
            {Object.entries(numbers).map(([label, member], index) => (
              <Row key={label} style={styles.line}>
                {index > 0 && <Divider height={10} color={Color.White} />}
                <Text style={styles.number}>
                  {label}{' '}
                  <Text style={styles.figure}>
                    {communityUser ? (communityUser[member] ?? 0) : '–'}
                  </Text>
                </Text>
              </Row>
            ))}
          </Row>
        </View>
      </Row>
      {isLoading ? (
        <View style={{ height: NOTICES_HEIGHT }} />
      ) : (
        <CommunityGalleryNotice
          notices={communityNotices}
          onPressNoticeItem={(id, communityType, themeId, noticeType) =>
            noticeType === 'safePlace'
              ? void openSafeTutoringPlaceSearch(navigation)
              : navigation.navigate('CommunityGalleryPageDetail', { id, communityType, themeId })
          }
        />
      )}
    </View>
  );
}

/**
 * The band is positioned behind the content, so it takes no room and must come first in the JSX to
 * be painted under the member row. Where the photo sets the height, that row is 16 + 54 + 16 = 86
 * high, and the band of 130 reaches 44 further, behind the top of the notices.
 */
const styles = {
  band: Style({ position: { t: 0, l: 0, r: 0 }, h: 130, bgColor: Color.ZuzodiRizuz }),
  member: Style({ px: 16, py: 16, g: 14 }),
  texts: [Layout.fit, Style({ g: 6 })],
  line: Style({ g: 8 }),
  name: Style({ t: 'h2-b', shrink: 1, tColor: Color.White }),
  grade: Style({ g: 4, pl: 3, pr: 8, py: 2, r: Radius.lg, bgColor: Color.White }),
  gradeText: Style({ t: 'c2-m', tColor: Color.Grayscale_8 }),
  number: Style({ t: 'b2-r', tColor: Color.White }),
  figure: Style({ t: 'b2-b', tColor: Color.White }),
};
