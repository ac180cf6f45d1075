/*
 * Draws one post of a list as a card: labels on top, then the content, then a line on author and
 * counts. It keeps no state and hands presses to its callers. What `boardOf` tells of the post's
 * board decides, together with `isBest`, how a best post looks.
 */
import type { CommunityItem, CommunityUser } from '@/records/community';
import { Color, Style } from '@/theme';
import { PressArea } from '@/ui/components/buttons/PressArea';

import { boardOf } from '../shared/boards';
import { CommnunityGalleryItemContent } from './CommnunityGalleryItemContent';
import { CommunityGalleryItemCategory } from './CommunityGalleryItemCategory';
import { CommunityGalleryItemInfo } from './CommunityGalleryItemInfo';

interface Props {
  communityGalleryItem: CommunityItem;
  onPressItem: (post: CommunityItem) => void;
  /**
   * Gets undefined when the post carries no author.
   */
  onPressProfile: (author?: CommunityUser) => void;
  /** A keyword to mark. */
  isSearchText?: string;
  /** Stands among the best of its board. */
  isBest?: boolean;
}

/** A post in a list. */
export function CommunityGalleryItem({
  communityGalleryItem: post,
  onPressItem,
  onPressProfile,
  isSearchText,
  isBest = false,
}: Props) {
  // Only the first of `images` is drawn and the rest is counted: three give a count of 2, one
  // gives 0 and none gives -1. The content shows the count only above 0.
  const { type, title, bestTitle, images, user } = post;
  // A board whose `marksBest` is 'nowhere' gets no label for the best, even if the post has
  // `isBest` or `bestAt` set.
  const { marksBest, isAmongTutors } = boardOf(type);
  // Shared by the card and its info line, so both open the same post.
  const open = () => onPressItem(post);
  return (
    <PressArea style={styles.card} onPress={open}>
      {post.categories && (
        <CommunityGalleryItemCategory
          categoryNames={post.categories}
          isBest={(post.isBest || !!post.bestAt) && marksBest !== 'nowhere'}
          isNotice={post.isNotice}
        />
      )}
      <CommnunityGalleryItemContent
        contentTitle={(isBest && bestTitle) || title}
        contentText={post.ment}
        contentImage={images?.[0]}
        imageCount={(images?.length ?? 0) - 1}
        isSearchText={isSearchText}
        isBlocked={user?.isBlock}
        isTutorBest={isBest && isAmongTutors}
      />
      <CommunityGalleryItemInfo
        user={user}
        createAt={isBest ? undefined : post.createdAt}
        viewCount={post.viewCount}
        likeCount={post.likeCount}
        replyCount={post.replyCount}
        onProfileClick={() => onPressProfile(user)}
        onOpen={open}
      />
    </PressArea>
  );
}

const styles = {
  card: Style({
    px: 16,
    pt: 16,
    pb: 12,
    g: 10,
    bb: 8,
    bColor: Color.Grayscale_1,
    bgColor: Color.White,
  }),
};
