/*
 * Shows the board between parents and tutors. Title and right to write depend on whether the
 * viewer is a parent, and nothing is drawn without a user.
 */
import { useScreenParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';

import { BoardPage } from './BoardPage';
import { useBoard } from './useBoard';

/** Where parents ask and tutors answer. */
export default function CommunityGalleryTutorParentPage() {
  const { communityId } = useScreenParams<'CommunityGalleryTutorParentPage'>();
  const { user, isParent } = useLoginUser();
  const board = useBoard('tutor_parent');
  // Stays below the hooks, which have to run on each render.
  if (!user) return null;
  return (
    <BoardPage
      board={board}
      title={isParent ? '선생님들에게' : '학부모 상담'}
      mayWrite={isParent}
      communityId={communityId}
    />
  );
}
