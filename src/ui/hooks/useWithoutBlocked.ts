import { useCallback, useMemo, useState } from 'react';

import type { Member } from '@/records/member';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { type Id, sameId } from '@/utils/ids';

/** Whom the member blocks from a list leaves it, and its later pages, until unblocked. */
export function useWithoutBlocked<Row extends { user?: Member }>(
  rows: Row[] | undefined,
  showToast?: ShowToast,
) {
  const [blockedIds, setBlockedIds] = useState<Id[]>([]);
  return {
    rows: useMemo(
      () =>
        blockedIds.length > 0
          ? rows?.filter(
              ({ user }) => !(user?.isBlock && blockedIds.some((id) => sameId(id, user.id))),
            )
          : rows,
      [rows, blockedIds],
    ),
    removeUser: useCallback(
      (userId: Id, nickname = '') => {
        setBlockedIds((ids) => [...ids, userId]);
        showToast?.(`${nickname}님이 차단되었습니다.`);
      },
      [showToast],
    ),
  };
}
