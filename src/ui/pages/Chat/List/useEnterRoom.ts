/*
 * Returns a function that takes a pressed room through the checks in order, agreement to the
 * rules, then a tutor's verification, then the room's own data, before it navigates.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { ChatRoom } from '@/records/chat';
import type { LoginUser } from '@/records/user';
import { isFullyVerified } from '@/rules/member';
import { NeedCertificationModal } from '@/ui/pages/Authentication';

import { chatRowOf } from './chatRow';

/** Opens a lesson's room, once the rules are agreed to and a tutor is verified. */
export function useEnterRoom(user: LoginUser | undefined) {
  const navigation = useAppNavigation();

  const open = (room: ChatRoom) => {
    if (user?.userRole === 'tutor' && !isFullyVerified(user)) {
      return NeedCertificationModal({ navigation });
    }
    // A room without an id, or whose other side has no role, opens nothing.
    if (room.id && chatRowOf(room, user).target?.userRole) {
      navigation.navigate('ChatRoomPage', { roomId: room.id, room });
    }
  };

  return (room: ChatRoom) => {
    if (user?.isAgreeStandardRule) return open(room);
    // The agreement page calls open later, so a tutor's verification is still checked after the
    // agreement.
    navigation.navigate('StdRuleAgreePage', { onComplete: () => open(room) });
  };
}
