/*
 * Draws one review: a line about the author with dates, score and menu, then the features, the
 * comment and the photos. What can be done about the review is decided by the caller, which passes
 * the menu in. For a blocked author the second part gives way to a short notice, while the first
 * part stays.
 */
import { View } from 'react-native';

import type { SafePlaceReview } from '@/records/safePlace';
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Label } from '@/ui/components/labels/Label';
import { MembershipLevelLabel } from '@/ui/components/labels/MembershipLevelLabel';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { ContextMenu, type ContextMenuItem } from '@/ui/components/menu/ContextMenu';
import { BlockedText } from '@/ui/components/members/BlockedText';
import { Text } from '@/ui/components/native';
import { PhotoStrip } from '@/ui/components/photos/PhotoStrip';
import { Score } from '@/ui/components/reviews/Score';
import { Facts } from '@/ui/components/text/Facts';
import { GetUserRole } from '@/utils/labels';
import { Parser } from '@/utils/Parser';

interface Props {
  review: SafePlaceReview;
  /** None where nothing can be done about it. */
  menus: ContextMenuItem[];
}

/** What somebody thinks of a place. The author is told by role and level alone. */
export function SafeTutoringPlaceReviewItem({ review, menus }: Props) {
  // Everything in a review may be missing: the level falls back to 0, an unknown role to an empty
  // name, and absent features, comment or photos leave no gap.
  const {
    user,
    membershipLevel = 0,
    visitDate,
    createdAt,
    score,
    feature,
    comment,
    images,
  } = review;
  // The menu sits outside the blocked branch, so a blocked author can still be unblocked from
  // here. `!!` before the lengths matters: a bare 0 would be drawn as text outside a `Text`, which
  // React Native rejects. Each feature is its own key, so a review must not name one twice.
  return (
    <View style={styles.review}>
      <MemberLine
        user={user}
        avatarOnly
        name={GetUserRole(user?.userRole) ?? ''}
        mark={<MembershipLevelLabel isLvMode level={membershipLevel} />}
        facts={
          <Facts isSmall>
            {[
              `${Parser.convertDateTimeToDateFormatShort(visitDate)} 방문`,
              `${Parser.convertDateTimeToDateFormatShort(createdAt)} 작성`,
            ]}
          </Facts>
        }
      >
        <Score value={score} />
        {menus.length > 0 && <ContextMenu menus={menus} />}
      </MemberLine>
      {user?.isBlock ? (
        <BlockedText>리뷰예요.</BlockedText>
      ) : (
        <>
          {!!feature?.length && (
            <View style={styles.features}>
              {feature.map((text) => (
                <Label key={text} title={text} color={Color.Grayscale_1} style={styles.feature} />
              ))}
            </View>
          )}
          {!!comment && <Text style={styles.comment}>{comment}</Text>}
          {!!images?.length && (
            <PhotoStrip
              photos={images}
              defaultSource={AppAssets.images.thumbnail._1_by_1.image_blank_square}
            />
          )}
        </>
      )}
    </View>
  );
}

/**
 * The bottom border parts a review from the next one in the list.
 */
const styles = {
  review: Style({ px: 16, py: 16, g: 12, bb: 1, bColor: Color.Grayscale_1, bgColor: Color.White }),
  features: Style({ layout: ['row'], wrap: true, g: 6 }),
  feature: Style({ px: 10, py: 4, r: Radius.lg }),
  comment: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
};
