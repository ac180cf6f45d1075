/*
 * Draws the rows of the member's activity lists, one component for posts and one for replies. Both
 * put their content in the same Frame and end with the same info line, which takes the board, the
 * time and a set of counts. What differs is passed in: a post brings categories, a title and three
 * counts, a reply only its text and its likes.
 */
import type { ReactNode } from 'react';

import type { CommunityItem, CommunityReply } from '@/records/community';
import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Facts } from '@/ui/components/text/Facts';
import { useUpToDate } from '@/ui/hooks/useUpToDate';
import { COMMUNITY_TYPE_TITLE, getCommunityTexts } from '@/utils/community';
import { timeAgo } from '@/utils/timeAgo';

import { CommnunityGalleryItemContent } from '../Card/CommnunityGalleryItemContent';
import { CommunityGalleryItemCategory } from '../Card/CommunityGalleryItemCategory';
import { replyText } from '../Replies/replyText';
import { Count, type CountKind } from '../shared/Count';

/**
 * Both kinds of row spread their whole record into these props, so type and createdAt must keep
 * the same names in posts and replies.
 */
interface InfoProps extends Pick<CommunityItem, 'type' | 'createdAt'> {
  /**
   * The order of the keys is the order on screen. A key left out draws no count at all, whereas a
   * key with an undefined value still draws its Count.
   */
  counts: Partial<Record<CountKind, number>>;
}

/**
 * The time comes from a hook called inside the JSX, so this must be rendered as a component and
 * not called as a plain function. The call must also stay unconditional.
 */
const CommunityMyActivityItemInfo = ({ type, createdAt, counts }: InfoProps) => (
  <Row style={styles.info}>
    <Facts isSmall>
      {[getCommunityTexts(COMMUNITY_TYPE_TITLE, type), useUpToDate(() => timeAgo(createdAt))]}
    </Facts>
    <Row style={styles.counts}>
      {Object.entries(counts).map(([of, count]) => (
        <Count key={of} of={of as CountKind}>
          {count}
        </Count>
      ))}
    </Row>
  </Row>
);

/**
 * Gives both kinds of row the same padding and lower border.
 */
const Frame = ({ children }: { children: ReactNode }) => (
  <Column style={styles.row}>{children}</Column>
);

/** A post that the member wrote or kept. */
export const CommunityMyActivityWriteItem = (post: CommunityItem) => (
  <Frame>
    {post.categories && (
      <CommunityGalleryItemCategory
        categoryNames={post.categories}
        isBest={!!post.bestAt}
        isNotice={post.isNotice}
      />
    )}
    <CommnunityGalleryItemContent
      contentTitle={post.title}
      contentText={post.ment}
      isBlocked={post.user?.isBlock}
      isFromMyActivity
    />
    <CommunityMyActivityItemInfo
      {...post}
      counts={{ view: post.viewCount, like: post.likeCount, reply: post.replyCount }}
    />
  </Frame>
);

/** A reply that the member wrote. */
export const CommunityMyActivityReplyItem = (reply: CommunityReply) => (
  <Frame>
    <CommnunityGalleryItemContent contentText={replyText(reply.ment)} isFromMyActivity />
    <CommunityMyActivityItemInfo {...reply} counts={{ like: reply.likeCount }} />
  </Frame>
);

/**
 * The lower border, 8 thick, has the same Grayscale_1 as the activity page behind the rows, so it
 * looks like a gap between them.
 */
const styles = {
  row: Style({
    px: 16,
    py: 14,
    g: 10,
    bb: 8,
    bColor: Color.Grayscale_1,
    bgColor: Color.White,
  }),
  info: Style({ flex: 'between', pt: 10, bt: 1, bColor: Color.Grayscale_2 }),
  counts: Style({ g: 10 }),
};
