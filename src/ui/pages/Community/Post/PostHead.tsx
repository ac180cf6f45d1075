/*
 * Draws a post above its replies: author, content, counts and the buttons to like, keep and share
 * it. Likes and scraps are not held here but read from the post's own marks and flipped through
 * markPost. When the author is blocked, the counts and buttons are left out and the content
 * component still gets the post.
 */
import { View } from 'react-native';

import type { CommunityItem, CommunityType, CommunityUser } from '@/records/community';
import { CommnunityGalleryApiService } from '@/services/CommnunityGalleryApiService';
import { markPost } from '@/state/changes/posts';
import { Color, Style } from '@/theme';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { parseDate } from '@/utils/date';
import type { Id } from '@/utils/ids';
import { doShare } from '@/utils/share';
import { getSHARING_WEB_URL_COMMUNITY } from '@/utils/webAddresses';

import { boardOf } from '../shared/boards';
import { CommnunityGalleryDetailProfile } from './CommnunityGalleryDetailProfile';
import { CommunityGalleryDetailAction } from './CommunityGalleryDetailAction';
import { CommunityGalleryDetailContent } from './CommunityGalleryDetailContent';
import { CommunityGalleryDetailInfo } from './CommunityGalleryDetailInfo';
import type { useLikers } from './useLikers';

interface Props {
  post: CommunityItem;
  /**
   * Chosen by the page, so it may differ from the type in the post.
   */
  board?: CommunityType;
  userId: Id;
  showToast: ShowToast;
  openAuthor: (author?: CommunityUser) => void;
  showLikers: ReturnType<typeof useLikers>;
}

/** Older posts can't be kept. */
const FIRST_YEAR_OF_SCRAPS = 2022;

/** The post above its replies. */
export function PostHead({ post, board, userId, showToast, openAuthor, showLikers }: Props) {
  const { communityId: id = 0, user, createdAt, my, themeId, bestAt } = post;
  // A post whose date can't be read counts as 2022. Only years below that disable the scrap
  // button, so it stays usable, while a post of 2021 has it disabled.
  const year = parseDate(createdAt)?.getFullYear() ?? FIRST_YEAR_OF_SCRAPS;

  // The new state is worked out once, so that the mark and the message agree. A post without marks
  // counts as not kept, and the first press adds it. The message appears without waiting for
  // markPost.
  const scrap = () => {
    const isOn = !my?.isScrap;
    void markPost(userId, id, 'isScrap', isOn);
    showToast(isOn ? '스크랩 목록에 추가되었습니다.' : '스크랩 목록에서 삭제되었습니다.', 1000);
  };
  // The likers are passed as a function, so their request starts on a press of the count and not
  // with each drawing. A blocked author's post gets padding at the bottom, where the buttons would
  // otherwise end it.
  return (
    <View style={[styles.post, user?.isBlock && styles.closed]}>
      {user && (
        <CommnunityGalleryDetailProfile
          user={user}
          createdAt={createdAt}
          communityType={board}
          onPressUserProfile={() => openAuthor(user)}
        />
      )}
      <View style={styles.line} />
      <CommunityGalleryDetailContent
        post={post}
        isBest={!!bestAt && boardOf(board).marksBest === 'everywhere'}
      />
      {!user?.isBlock && (
        <>
          <CommunityGalleryDetailInfo
            viewCount={post.viewCount}
            likeCount={post.likeCount}
            replyCount={post.replyCount}
            onPressLikeCount={() =>
              showLikers(() => CommnunityGalleryApiService.GetGalleryLikeList(id, userId))
            }
          />
          <CommunityGalleryDetailAction
            my={my}
            communityType={board}
            scrapDisable={year < FIRST_YEAR_OF_SCRAPS}
            onPressLike={() => void markPost(userId, id, 'isLike', !my?.isLike)}
            onPressScrap={scrap}
            onPressShare={() => doShare(getSHARING_WEB_URL_COMMUNITY(id, board, themeId))}
          />
        </>
      )}
    </View>
  );
}

const styles = {
  post: Style({ px: 16, pt: 16, bb: 8, bColor: Color.Grayscale_1, bgColor: Color.White }),
  /** Without the buttons at its foot. */
  closed: Style({ pb: 16 }),
  line: Style({ h: 1, my: 16, bgColor: Color.Grayscale_2 }),
};
