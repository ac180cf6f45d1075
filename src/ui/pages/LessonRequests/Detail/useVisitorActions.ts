import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import { UserApiService } from '@/services/UserApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { members } from '@/state/records';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';
import { doShare } from '@/utils/share';
import { getSHARING_WEB_URL_REQUEST_DETAIL } from '@/utils/webAddresses';

/** Sharing a request, and blocking or reporting the member who posted it. */
export function useVisitorActions(
  request: LessonRequest | undefined,
  viewerId: Id | undefined,
  showToast: ShowToast,
) {
  const navigation = useAppNavigation();
  const { removeUser } = useScreenParams<'LessonRequestDetailPage'>();
  const owner = request?.user;

  const { mutate: block } = useSyncMutation('blockUser', async () => {
    if (!viewerId || !owner?.id) return;
    // A member who is blocked already stays so.
    const { isSuccess } = await UserApiService.DoBlock({
      userId: viewerId,
      targetUserId: owner.id,
      state: true,
      type: 'lesson',
    });
    if (!isSuccess) return;
    removeUser?.(String(owner.id), owner.nickname ?? '');
    members.change(owner.id, { isBlock: true });
    navigation.goBack();
  });

  return {
    share: () => doShare(getSHARING_WEB_URL_REQUEST_DETAIL(request?.id ?? '')),

    askToBlock: () =>
      ShowAlertDialog(navigation, {
        title: '차단할까요?',
        description:
          '차단여부는 상대방이 알 수 없으며, 상대방이 작성한 게시글, 댓글, 프로필, 채팅목록에서 보이지 않습니다.\n\n채팅목록 화면 상단의 더보기 버튼이나, 설정 메뉴의 [차단계정 관리] 화면에서 차단해제가 가능합니다.',
        buttonTitle: '차단',
        onButtonPress: () => void block(),
      }),

    report() {
      if (!owner?.id) return;
      navigation.navigate('ReportByTypePage', {
        targetUserId: owner.id,
        targetUserType: owner.userRole ?? 'tutee',
        onComplete: () => showToast('신고가 정상적으로 접수되었습니다.'),
      });
    },
  };
}
