/*
 * Returns a function that puts the question through askToLeave and hands it the exit as a
 * callback. The exit itself is a mutation that calls the server and ends in either onChatExit or a
 * told refusal.
 */
import { exitRoom, type RoomName } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { Id } from '@/utils/ids';

import { askToLeave } from '../../askToLeave';

interface Outcomes {
  onChatExit: () => void;
  /** Tells why the server refused. */
  handleShowToast?: (message: string) => void;
}

/** Asks whether to leave a room for good. */
export function useExitRoom(
  room: RoomName,
  userId: Id | undefined,
  { onChatExit, handleShowToast }: Outcomes,
) {
  const navigation = useAppNavigation();
  const { mutate: exit } = useSyncMutation('roomExit', async () => {
    // Without a user nothing is sent, and neither outcome is reported.
    if (userId === undefined) return;
    const answer = await exitRoom(room, userId);
    // The caller hears of the exit only after the server agreed, so a refusal does not count as
    // having left.
    if (answer.isSuccess) onChatExit();
    else sayRefusal(answer, handleShowToast);
  });

  return () => askToLeave(navigation, () => void exit());
}
