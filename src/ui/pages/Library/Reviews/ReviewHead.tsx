import type { LearningContentReview } from '@/records/learningContent';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { ContextMenu, type ContextMenuItem } from '@/ui/components/menu/ContextMenu';
import { Score } from '@/ui/components/reviews/Score';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { REPORTED, useMemberActions } from '@/ui/hooks/useMemberActions';
import { sameId } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

interface Props {
  review: LearningContentReview;
  showToast: ShowToast;
  /** Of one's own review. */
  onModify: () => void;
  onRemove: () => void;
}

/** Who wrote a review of a file, and what the viewer can do about it. */
export function ReviewHead({ review, showToast, onModify, onRemove }: Props) {
  const { user, score, createdAt } = review;
  const { nickname, isBlock, deletedAt, userRole } = user ?? {};
  const isOwn = sameId(useLoginUser({ required: false }).user?.id, user?.id);
  const { askToBlock, report } = useMemberActions(user, {
    showToast,
    onBlocked: (state) =>
      showToast(`${nickname}${state ? '님을 차단했습니다.' : '님이 차단 해제되었습니다.'}`),
    onReported: () => showToast(REPORTED),
  });

  const others: ContextMenuItem[] = isBlock
    ? [{ name: '차단해제', onPress: askToBlock }]
    : [
        { name: '차단', onPress: askToBlock },
        {
          name: '신고',
          onPress: () =>
            userRole === 'admin' ? showToast('관리자 계정은 신고할 수 없습니다.') : report(),
        },
      ];
  const own = [
    { name: '수정', onPress: onModify },
    { name: '삭제', onPress: onRemove },
  ];
  return (
    <MemberLine
      user={user}
      facts={deletedAt ? undefined : Parser.convertDateTimeToDateFormat(createdAt)}
      style={line}
    >
      <Score value={score} />
      {!deletedAt && <ContextMenu menus={isOwn ? own : others} />}
    </MemberLine>
  );
}

const line = Style({ g: 8 });
