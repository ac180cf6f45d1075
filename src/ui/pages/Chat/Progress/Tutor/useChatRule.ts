/*
 * Tells whether the tutor has agreed to the room's rules and offers `ask` to open the dialog.
 * Agreeing goes to the server first; on success the date is written into the tutor's own entry
 * among the stored room's members, so that the room need not be loaded again.
 */
import { useAtomValue } from 'jotai';

import { ChatRoomSelector } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import { memberIdOf } from '@/rules/member';
import { ChatApiService } from '@/services/ChatApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { rooms } from '@/state/records';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { sameId } from '@/utils/ids';

import { NeedAgreeChatRuleModal } from './NeedAgreeChatRuleModal';

/** Whether the tutor has agreed to the rules of the room, and the question. */
export function useChatRule() {
  const navigation = useAppNavigation();
  const { room, me } = useAtomValue(ChatRoomSelector);
  const userId = me && memberIdOf(me);
  const { mutate: agree } = useSyncMutation(['ChatAgree', userId, room?.id], async () => {
    // An unknown room or member ends it quietly; the dialog then closes with nothing recorded.
    if (!room || userId === undefined) return;
    const answer = await ChatApiService.AgreeChatRule({ userId, roomId: room.id });
    // A refusal is told and leaves the members as they are, so nothing here counts as agreement.
    if (!answer.isSuccess) return sayRefusal(answer);
    // Taken from the device's clock. `hasAgreed` looks only at whether a date is there.
    const agreedAt = new Date().toISOString();
    // Works on the members held at that moment and replaces just the one entry, leaving the others
    // untouched.
    rooms.change(room.id, ({ members }) => ({
      members: members.map((one) => (sameId(memberIdOf(one), userId) ? { ...one, agreedAt } : one)),
    }));
  });
  return {
    hasAgreed: !!me?.agreedAt,
    ask: () =>
      NeedAgreeChatRuleModal({
        navigation,
        onPressAgree: agree,
        isEscrowPaymentOffer: room?.lessonOffer?.paymentMethod === 'escrow',
      }),
  };
}
