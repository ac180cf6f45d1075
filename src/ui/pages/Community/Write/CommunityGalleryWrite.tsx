import { useState } from 'react';

import { useScreenParams } from '@/platform/navigation';
import { POSTS } from '@/state/changes/posts';
import { loadAnew } from '@/state/queryClient';
import { useLoginUser } from '@/state/session/useLoginUser';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { sameId } from '@/utils/ids';

import { usePost } from '../Post/usePost';
import { PostFormView } from './PostFormView';

/** A reload of the browser has cut the way back to the board that lies beneath. */
const loadBoards = () => void loadAnew(POSTS);

/** Writes a post on a board, or changes one, which then says itself where it stands. */
export default function CommunityGalleryWrite() {
  const { communityId, communityType, themeId, onWriteDone } =
    useScreenParams<'CommunityGalleryWrite'>();
  if (communityId) return <ChangePost key={communityId} id={Number(communityId)} />;
  if (!communityType) return <MissingPage />;
  return (
    <PostFormView
      board={communityType}
      themeId={Number(themeId) || undefined}
      onWriteDone={onWriteDone ?? loadBoards}
    />
  );
}

function ChangePost({ id }: { id: number }) {
  const { user } = useLoginUser();
  const { post: held, missing, isGone } = usePost(id);
  // Who writes already keeps the words, also once the post has been deleted elsewhere.
  const [post, setPost] = useState(held);
  if (held && held !== post) setPost(held);
  if (isGone && !post) return <MissingPage />;
  if (!post) return <PageView>{missing && <NotLoaded {...missing} />}</PageView>;
  // A link may name anybody's.
  if (!sameId(post.user?.id, user?.id)) return <MissingPage />;
  return <PostFormView board={post.type} themeId={post.themeId} post={post} />;
}
