/*
 * Gives a visitor of a request three actions: share its address, block its owner or report them.
 * The owner comes from the request and the viewer from the caller, and blocking does nothing until
 * both ids are there. Blocking and reporting each pass through a dialog or page of their own
 * first.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import { UserApiService } from '@/services/UserApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { members } from '@/state/records';
import { OpenBlockDialog } from '@/ui/components/dialogs/openers';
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
    // After a refusal the page stays open and no list is touched.
    if (!isSuccess) return;
    // First the opening screen may drop the member from its list, then the shared record is marked
    // as blocked, and the page closes last.
    removeUser?.(String(owner.id), owner.nickname ?? '');
    members.change(owner.id, { isBlock: true });
    navigation.goBack();
  });

  return {
    share: () => doShare(getSHARING_WEB_URL_REQUEST_DETAIL(request?.id ?? '')),

    // Nothing is sent yet: the dialog receives the block as its callback.
    askToBlock: () => OpenBlockDialog(navigation, () => void block()),

    report() {
      if (!owner?.id) return;
      // An owner without a role is reported as a tutee. The toast waits for the report page to
      // call back, so opening it and leaving shows nothing here.
      navigation.navigate('ReportByTypePage', {
        targetUserId: owner.id,
        targetUserType: owner.userRole ?? 'tutee',
        onComplete: () => showToast('신고가 정상적으로 접수되었습니다.'),
      });
    },
  };
}
