/*
 * Reads the notifications from the shared atom and loads them by way of `useSessionData`: when the
 * atom is empty, or in any case with `force`. The result is a tuple in the order value, setter,
 * load state.
 */
import { UserApiService } from '@/services/UserApiService';

import { NoticeListState } from '../atoms/session';
import { useLoginUser } from '../session/useLoginUser';
import { useSessionData } from './useSessionData';

/** The member's notifications, their setter, and how they load. */
export function useNotice(force?: boolean) {
  const { user } = useLoginUser();
  const { value, setValue, ...load } = useSessionData({
    key: ['notice-list', user?.id],
    atom: NoticeListState,
    user,
    force,
    load: async ({ id }, signal) => {
      const { isSuccess, list } = await UserApiService.GetUserNoticeList(id, signal);
      // Undefined writes nothing, so a refused load leaves the held notifications in place.
      return isSuccess ? list : undefined;
    },
  });
  return [value, setValue, load] as const;
}
