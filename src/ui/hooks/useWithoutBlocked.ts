import { useCallback, useMemo } from 'react';

import type { Member } from '@/records/member';
import { members, useShownRecords } from '@/state/records';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';

const userOfRow = (row: { user?: Member }) => row.user;

/** Whom the viewer has blocked is in no list, wherever that happened, until unblocked. */
export function useWithoutBlocked<Row extends object>(
  rows: Row[] | undefined,
  showToast?: ShowToast,
  userOf: (row: Row) => Member | undefined = userOfRow,
) {
  const owners = useMemo(() => rows?.map(userOf), [rows, userOf]);
  const users = useShownRecords(members, owners);
  return {
    rows: useMemo(() => rows?.filter((_, index) => !users?.[index]?.isBlock), [rows, users]),
    /** For the page on which that happens, which closes with it. */
    removeUser: useCallback(
      (_: Id, nickname = '') => showToast?.(`${nickname}님이 차단되었습니다.`),
      [showToast],
    ),
  };
}
