import { useAppNavigation } from '@/platform/navigation';
import type { Member } from '@/records/member';
import type { UserRole } from '@/records/user';
import { UserApiService } from '@/services/UserApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { members } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { OpenBlockDialog } from '@/ui/components/dialogs/openers';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

interface Options {
  userRole: UserRole;
  /** Runs once the member is blocked, before the page closes. */
  onBlocked?: () => void;
  showToast: ShowToast;
}

/** Blocking or reporting the member whose page is open. */
export function useBlockAndReport(
  member: Member | undefined,
  { userRole, onBlocked, showToast }: Options,
) {
  const navigation = useAppNavigation();
  const { user: viewer } = useLoginUser({ required: false });

  const { mutate: block } = useSyncMutation('blockUser', async () => {
    if (!viewer?.id || !member?.id) return;
    // A member who is blocked already stays so.
    const answer = await UserApiService.DoBlock({
      userId: viewer.id,
      targetUserId: member.id,
      state: true,
      type: 'lesson',
    });
    // Nobody may believe to be safe from a member who still reaches them.
    if (!answer.isSuccess) return sayRefusal(answer, showToast);
    onBlocked?.();
    members.change(member.id, { isBlock: true });
    navigation.goBack();
  });

  return {
    askToBlock: () => OpenBlockDialog(navigation, () => void block()),

    report() {
      if (!member?.id) return;
      navigation.navigate('ReportByTypePage', {
        targetUserId: member.id,
        targetUserType: userRole,
        onComplete: () => showToast('신고가 정상적으로 접수되었습니다.'),
      });
    },
  };
}
