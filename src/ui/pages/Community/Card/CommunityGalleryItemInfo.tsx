/*
 * Draws the foot of a post card as one row with two pressable halves. The left half shows the
 * author and, where known, the time, and calls onProfileClick; the right half shows the three
 * counts and calls onOpen. All data comes in through props, and the only hook keeps the time text
 * current.
 */
import type { CommunityUser } from '@/records/community';
import { shownName } from '@/rules/member';
import { Color, Style } from '@/theme';
import { CircleProfileImage } from '@/ui/components/images/CircleProfileImage';
import { Divider } from '@/ui/components/labels/Divider';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { useUpToDate } from '@/ui/hooks/useUpToDate';
import { timeMonthYearAgo } from '@/utils/timeAgo';

import { Count } from '../shared/Count';

interface Props {
  user?: CommunityUser;
  /** Without it no time shows. */
  createAt?: string;
  /**
   * The counts go to Count just as they come. CommunityGalleryDetailInfo, by contrast, puts 0 for
   * an absent count and adds commas.
   */
  viewCount?: number;
  likeCount?: number;
  replyCount?: number;
  onProfileClick: () => void;
  /** Opens the post, which those who can't see the card need a button for. */
  onOpen: () => void;
}

/** Who wrote a post, and how it was received. */
export function CommunityGalleryItemInfo({
  user,
  createAt,
  viewCount,
  likeCount,
  replyCount,
  onProfileClick,
  onOpen,
}: Props) {
  // This is a hook, so it must run on each render, also without createAt. The JSX tests createAt
  // itself and then leaves the result undrawn.
  const time = useUpToDate(() => timeMonthYearAgo(createAt));
  return (
    <Row style={styles.line}>
      <Row style={styles.author} hitSlop={8} onPress={onProfileClick}>
        <CircleProfileImage user={user} size={24} />
        <Text numberOfLines={1} style={styles.name}>
          {shownName(user)}
        </Text>
        {!!createAt && (
          <>
            <Divider height={10} />
            <Text style={styles.time}>{time}</Text>
          </>
        )}
      </Row>
      <Row style={styles.counts} onPress={onOpen}>
        <Count of="view">{viewCount}</Count>
        <Count of="like">{likeCount}</Count>
        <Count of="reply">{replyCount}</Count>
      </Row>
    </Row>
  );
}

const styles = {
  line: Style({ flex: 'between', g: 12, pt: 12, bt: 1, bColor: Color.Grayscale_2 }),
  author: Style({ shrink: 1, g: 6 }),
  name: Style({ t: 'c1-m', shrink: 1, tColor: Color.Grayscale_8 }),
  time: Style({ t: 'c1-r', tColor: Color.Grayscale_5 }),
  counts: Style({ g: 10 }),
};
