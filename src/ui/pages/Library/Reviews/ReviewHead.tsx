import type { LearningContentReview } from '@/records/learningContent';
import { Style } from '@/theme';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { ContextMenu } from '@/ui/components/menu/ContextMenu';
import { Score } from '@/ui/components/reviews/Score';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useAuthorMenu } from '@/ui/hooks/useAuthorMenu';
import { Parser } from '@/utils/Parser';

interface Props {
  review: LearningContentReview;
  showToast: ShowToast;
  /** Of one's own review. */
  onModify: () => void;
  onRemove: () => void;
  /** Among the reviews of all files. */
  isInList?: boolean;
}

/** Who wrote a review of a file, and what the viewer can do about it. */
export function ReviewHead({ review, isInList, ...actions }: Props) {
  const { user, score, createdAt } = review;
  const menus = useAuthorMenu(user, {
    ...actions,
    unblockTitle: isInList ? '차단 해제' : undefined,
  });
  return (
    <MemberLine
      user={user}
      facts={
        isInList || !user?.deletedAt ? Parser.convertDateTimeToDateFormat(createdAt) : undefined
      }
      style={line}
    >
      <Score value={score} />
      {!user?.deletedAt && <ContextMenu menus={menus} />}
    </MemberLine>
  );
}

const line = Style({ g: 8 });
