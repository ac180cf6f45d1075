/*
 * Decides which menu goes with a review, then leaves the drawing to the item.
 */
import type { SafePlaceReview } from '@/records/safePlace';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useAuthorMenu } from '@/ui/hooks/useAuthorMenu';
import { sameId } from '@/utils/ids';

import { SafeTutoringPlaceReviewItem } from './SafeTutoringPlaceReviewItem';

interface Props {
  review: SafePlaceReview;
  showToast: ShowToast;
  onModify: () => void;
  onBlockChange: (isBlocked: boolean) => void;
}

/** A review with what the viewer can do about it. */
export function ReviewRow({ review, showToast, onModify, onBlockChange }: Props) {
  const { user: viewer } = useLoginUser();
  const { user } = review;
  const menus = useAuthorMenu(user, {
    showToast,
    onModify,
    unblockTitle: '차단 해제',
    onBlocked: onBlockChange,
  });
  // Either sign is enough: the server's flag, or the author's id matching the viewer's.
  const isOwn = review.isMyReview || sameId(user?.id, viewer?.id);
  // A blank `deletedAt` counts as not deleted. Own reviews are exempt, so they keep their menu; a
  // review without a `user` gets none in either case.
  const isGone = !isOwn && !!user?.deletedAt?.trim();
  return <SafeTutoringPlaceReviewItem review={review} menus={isGone || !user ? [] : menus} />;
}
