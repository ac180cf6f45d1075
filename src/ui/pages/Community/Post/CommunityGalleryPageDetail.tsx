/*
 * Puts a post page together from hooks and leaves the drawing to the reply list, which takes the
 * post as its head. The post comes from usePost, and its isGone goes on to useRemovePost, which
 * closes the page when the post is not there. The author and liker handlers are made once here and
 * shared by the head and the replies.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { ReplyList } from '../Replies/ReplyList';
import { boardOf } from '../shared/boards';
import { useAuthorPage } from '../shared/useAuthorPage';
import { PostButtons } from './PostButtons';
import { PostHead } from './PostHead';
import { useLikers } from './useLikers';
import { usePost } from './usePost';
import { useRemovePost } from './useRemovePost';

/** A post with its replies. */
export default function CommunityGalleryPageDetail() {
  const params = useScreenParams<'CommunityGalleryPageDetail'>();
  // A missing or non-numeric id becomes 0, which usePost takes as gone without asking the server.
  const id = Number(params.id) || 0;
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const userId = user?.id ?? '';
  const { toast, showToast } = usePageToast();
  const { post, missing, isGone } = usePost(id);
  // The type in the route wins, so the board can be known before the post has loaded.
  const board = params.communityType ?? post?.type;

  const openPage = useAuthorPage({ showToast, tellsWhy: true });
  const { isForWishes } = boardOf(board);
  // On a wishes board authors can't be opened. The head and replies still need a function, so they
  // get an empty one, while the liker sheet gets undefined.
  const openAuthor = isForWishes ? () => {} : openPage;
  const showLikers = useLikers(isForWishes ? undefined : openPage);
  const remove = useRemovePost({ id, userId, isGone, showToast });
  const shared = { userId, showToast, openAuthor, showLikers };

  // If the post is known but its replies failed to load, the error stands at the foot of the list.
  // Without a post it takes the whole page, except when the post is gone, since useRemovePost
  // tells of that.
  return (
    <PageView
      withKeyboard
      keyboardAutoDismiss={false}
      style={Layout.noPadding}
      toast={toast}
      toastPosition={aboveBar}
    >
      <HeaderRight dependency={[post, userId]}>
        {post && (
          <PostButtons
            post={post}
            userId={userId}
            showToast={showToast}
            onModify={() => navigation.navigate('CommunityGalleryWrite', { communityId: id })}
            onRemove={() => remove(post)}
          />
        )}
      </HeaderRight>
      {post ? (
        <ReplyList
          {...shared}
          post={post}
          head={<PostHead {...shared} post={post} board={board} />}
          foot={
            missing && !post.replies ? (
              <NotLoaded title="댓글을 불러오지 못했어요" {...missing} />
            ) : undefined
          }
        />
      ) : (
        missing && !isGone && <NotLoaded title="게시글을 불러오지 못했어요" {...missing} />
      )}
    </PageView>
  );
}

const aboveBar = { b: 60 };
