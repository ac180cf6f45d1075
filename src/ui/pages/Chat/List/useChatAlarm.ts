/*
 * Loads the member's chat alarm setting into shared state and offers a switch for it. The query
 * writes the record to the atom, the selector reads it back, and `toggle` saves the opposite value
 * and confirms it by toast.
 */
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';

import { SettingApiService } from '@/services/SettingApiService';
import { AlarmStatusSelector, AlarmStatusState } from '@/state/atoms/chat';
import { saveAlarm } from '@/state/changes/settings';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { ShowToast } from '@/ui/components/toast/useToast';

/** Whether chats may ring, and the switch for it. */
export function useChatAlarm(showToast: ShowToast) {
  const { user } = useLoginUser({ required: false });
  const userId = user?.id;
  const setAlarms = useSetAtom(AlarmStatusState);
  const { pushChatAlarm } = useAtomValue(AlarmStatusSelector);

  const { refetch } = useSyncQuery(
    ['setting_alarm', userId],
    async ({ signal }) => {
      if (!userId) return;
      // Taken before the request, so the state receives the time of asking, not that of the
      // answer.
      const askedAt = performance.now();
      const { isSuccess, item } = await SettingApiService.getAlarm(userId, 'chat', signal);
      // A failed, empty or aborted answer leaves the shared state untouched.
      if (!isSuccess || !item || signal.aborted) return;
      setAlarms([item], askedAt);
      return item;
    },
    { enabled: false },
  );
  // The query is disabled and runs only through this call, on mount and for each new user. The
  // cleanup empties the shared list, so one user's setting does not linger for the next.
  useEffect(() => {
    void refetch();
    return () => setAlarms([]);
  }, [userId, refetch, setAlarms]);

  // An unknown setting counts as on.
  const isOff = pushChatAlarm?.isOff === true;
  async function toggle() {
    if (!userId) return;
    // A change shows only in a record that is known.
    if (!pushChatAlarm) setAlarms([{ alarmType: 'chat' }]);
    // `isOff` is the value from before the switch, here and in the toast.
    const { isSuccess } = await saveAlarm(userId, 'chat', !isOff);
    if (isSuccess) {
      showToast(isOff ? '새 메시지 알림을 받습니다.' : '새 메시지 알림을 받지 않습니다.');
    }
  }

  return { isOff, toggle: () => void toggle() };
}
