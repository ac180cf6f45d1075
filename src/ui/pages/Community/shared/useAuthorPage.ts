import type { CommunityUser } from '@/records/community';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useNvigateTutorProfileDetail } from '@/ui/hooks/useNvigateTutorProfileDetail';

import { useNavigateLessonRequestDetail } from './useNavigateLessonRequestDetail';

type Role = { userRole?: string };
const isLearner = (user?: Role) => user?.userRole === 'tutee' || user?.userRole === 'parent';

/** Only the two sides of the market see each other. */
export const canSee = (viewer: Role | undefined, other: Role) =>
  isLearner(viewer) !== isLearner(other);

/** Why nothing of a member can be seen, if so. */
export const closedText = ({ isBlock, deletedAt }: Partial<CommunityUser>) =>
  isBlock ? '차단한 사용자입니다.' : deletedAt ? '탈퇴한 회원입니다.' : undefined;

interface Options {
  showToast: ShowToast;
  /** A list stays silent where a post says why nothing opens. */
  tellsWhy?: boolean;
}

/**
 * Opens what the viewer may see of an author: the introduction of a tutor, or what a student or
 * parent looks for.
 */
export function useAuthorPage({ showToast, tellsWhy }: Options) {
  const { user: viewer, isTutor } = useLoginUser({ required: false });
  const { goTutorDetailPage } = useNvigateTutorProfileDetail({ showToast });
  const openRequests = useNavigateLessonRequestDetail({ showToast });

  return (author?: CommunityUser) => {
    if (!author || author.isBlockedMe) return;
    const reason = tellsWhy ? closedText(author) : undefined;
    if (reason && author.isBlock) return showToast(reason);
    if (!canSee(viewer, author)) return;
    if (reason) return showToast(reason);
    if (author.deletedAt || author.isBlack) return;
    const introduction = author.tutors?.[0];
    // What the post knows of the author is newer than what the introduction says.
    if (introduction) void goTutorDetailPage({ ...introduction, user: author });
    else if (isTutor) openRequests(author);
  };
}
