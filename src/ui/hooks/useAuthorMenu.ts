import type { Member } from '@/records/member';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { ContextMenuItem } from '@/ui/components/menu/ContextMenu';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { sameId } from '@/utils/ids';

import { REPORTED, useMemberActions } from './useMemberActions';

interface Options {
  showToast: ShowToast;
  /** Of what the viewer has written. */
  onModify: () => void;
  /** Without it the text stays for good. */
  onRemove?: () => void;
  /** Instead of the toast that names the author. */
  onBlocked?: (isBlocked: boolean) => void;
  /** Whom the viewer has blocked can still be reported. */
  reportsBlocked?: boolean;
  unblockTitle?: string;
}

/** What can be done about a post, a reply or a review: by its author, and by others. */
export function useAuthorMenu(
  author: Member | undefined,
  {
    showToast,
    onModify,
    onRemove,
    onBlocked = (state) =>
      showToast(
        `${author?.nickname ?? ''}${state ? '님을 차단했습니다.' : '님이 차단 해제되었습니다.'}`,
      ),
    reportsBlocked,
    unblockTitle = '차단해제',
  }: Options,
): ContextMenuItem[] {
  const { user } = useLoginUser({ required: false });
  const { askToBlock, report } = useMemberActions(author, {
    showToast,
    onBlocked,
    onReported: () => showToast(REPORTED),
  });
  if (sameId(user?.id, author?.id)) {
    const modify = { name: '수정', onPress: onModify };
    return onRemove ? [modify, { name: '삭제', onPress: onRemove }] : [modify];
  }
  const block = { name: author?.isBlock ? unblockTitle : '차단', onPress: askToBlock };
  if (author?.isBlock && !reportsBlocked) return [block];
  return [
    block,
    {
      name: '신고',
      onPress: () =>
        author?.userRole === 'admin' ? showToast('관리자 계정은 신고할 수 없습니다.') : report(),
    },
  ];
}
