/*
 * Gives the menu its functions for blocking, reporting and leaving. These open a dialog or a page,
 * and the dialogs receive a mutation as their callback, so no request goes out on the first press.
 * Answers to the mutations pass through one helper, which runs the caller's callback on success
 * and tells the refusal otherwise. A mutation that lacks an id it needs returns silently.
 */
import { exitRoom, type RoomName } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import type { ChatMember } from '@/records/chat';
import { AcademyOfferApiService } from '@/services/AcademyOfferApiService';
import type { ServiceResult } from '@/services/serverApi';
import { UserApiService } from '@/services/UserApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { members } from '@/state/records';
import { Color } from '@/theme';
import { OpenBlockDialog } from '@/ui/components/dialogs/openers';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { Id } from '@/utils/ids';

interface Outcomes {
  /**
   * Receives the new state: true after a block, false after an unblock.
   */
  onBlocked: (isBlock: boolean) => void;
  onReported: () => void;
  onChatExit: () => void;
  /** Tells why the server refused. */
  handleShowToast?: (message: string) => void;
}

/**
 * Roles whose report has a page of its own. Another role, such as 'academy', gets the plain form
 * dialog.
 */
const REPORTED_BY_TYPE = ['tutor', 'tutee', 'parent'] as const;

/** Blocking or reporting the other member, and leaving the room for good. */
export function useMemberActions(
  room: RoomName,
  { userId: targetUserId, userRole, user: target }: ChatMember,
  userId: Id | undefined,
  { onBlocked, onReported, onChatExit, handleShowToast }: Outcomes,
) {
  const navigation = useAppNavigation();
  const isAcademy = room.moduleType === 'academy';

  // The next step runs on success alone, so a refused block leaves the member record as it was.
  const finish = (answer: ServiceResult, next: () => void) =>
    answer.isSuccess ? next() : sayRefusal(answer, handleShowToast);

  const { mutate: block } = useSyncMutation('roomBlock', async () => {
    if (userId === undefined || targetUserId === undefined) return;
    // The request names the wanted state, not a toggle. With isBlock true it sends false; with
    // isBlock undefined, or no user at all, it sends true.
    const state = !target?.isBlock;
    const answer = isAcademy
      ? await AcademyOfferApiService.block({ userId, academyId: targetUserId, state })
      : await UserApiService.DoBlock({ userId, targetUserId, state, type: 'lesson' });
    finish(answer, () => {
      // The shared record changes before the callback runs and only once the server agreed, so
      // nothing has to be rolled back.
      members.change(targetUserId, { isBlock: state });
      onBlocked(state);
    });
  });

  // Serves the form dialog below; the page for reports by type gets onReported directly and does
  // not pass through here.
  const { mutate: sendReport } = useSyncMutation('roomReport', async (comment: string) => {
    if (userId === undefined || targetUserId === undefined) return;
    finish(await UserApiService.DoReport({ userId, targetUserId, comment }), onReported);
  });

  const { mutate: exit } = useSyncMutation('roomExit', async () => {
    // Leaving concerns the user alone, so unlike the other two it does not need the other member's
    // id.
    if (userId !== undefined) finish(await exitRoom(room, userId), onChatExit);
  });

  return {
    askToBlock: () => OpenBlockDialog(navigation, () => void block()),

    report() {
      // Searching the constant list, instead of testing userRole, also narrows the type to the
      // three roles in it. For 'academy' the result is undefined and the form opens.
      const targetUserType = REPORTED_BY_TYPE.find((role) => role === userRole);
      if (targetUserId !== undefined && targetUserType) {
        const params = { targetUserId, targetUserType, onComplete: onReported };
        return navigation.navigate('ReportByTypePage', params);
      }
      navigation.navigate('FormDialogModal', {
        title: '신고할까요?',
        titleOption: 'start',
        description: '작성해주신 사유를 확인하기 위해 고객센터에서 연락을 드릴 수 있습니다.',
        placeholder: '신고하시는 이유를 알려주세요',
        numberOfLines: 4,
        buttonFlex: 1,
        buttonTitle: '신고',
        buttonColor: Color.ZidudiVov,
        onComplete: (comment) => void sendReport(comment),
      });
    },

    askToExit: () =>
      ShowAlertDialog(navigation, {
        title: '채팅방을 나갈까요?',
        description:
          '대화내용이 모두 삭제되고, 채팅목록에서도 삭제됩니다.\n상대방의 채팅방은 유지되며, 상대방이 메시지를 보내면 채팅방이 다시 생성됩니다.',
        buttonTitle: '나가기',
        onButtonPress: () => void exit(),
      }),
  };
}

/**
 * Derived from the hook, so a function added to its result reaches the props of the menu without a
 * second declaration.
 */
export type MemberActions = ReturnType<typeof useMemberActions>;
