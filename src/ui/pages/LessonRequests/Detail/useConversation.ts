/*
 * Leads the viewer from a request to the chat room of their offer. Consent to the standard rules
 * comes first, then a tutor's verification, and after that the room is fetched and opened.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import { isFullyVerified } from '@/rules/member';
import { ChatApiService } from '@/services/ChatApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { NeedCertificationModal } from '@/ui/pages/Authentication';

/** Opens the chat that has come of the viewer's offer. */
export function useConversation(request: LessonRequest | undefined) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser({ required: false });

  const { mutate: openRoom } = useSyncMutation('showChatDetail', async () => {
    // An offer may have no room yet, and then nothing is asked of the server.
    const roomId = request?.offer?.chatRoomId;
    if (!user?.id || !roomId) return;
    const { isSuccess, room } = await ChatApiService.GetDetail({ userId: user.id, roomId });
    // The viewer may have left during the request; navigating then would pull them away from where
    // they are.
    if (!isSuccess || !room || !navigation.isFocused()) return;
    navigation.navigate('ChatRoomPage', { roomId, room });
  });

  const enter = () => {
    if (isTutor && !isFullyVerified(user)) NeedCertificationModal({ navigation });
    else void openRoom();
  };

  // `enter` is also what the consent page calls on completion, so both ways pass the same
  // verification check.
  return () => {
    if (user?.isAgreeStandardRule) return enter();
    navigation.navigate('StdRuleAgreePage', { onComplete: enter });
  };
}
