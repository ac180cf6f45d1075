import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { LoginUserState } from '@/state/atoms/session';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { requests, useDetail, useRecord } from '@/state/records';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';
import type { Id } from '@/utils/ids';

/**
 * The request of the page, as the server has it. Until then `known` may hold what a list tells,
 * which is enough to say whose it is.
 */
export function useShownRequest(
  requestId: Id | undefined,
  viewerId: Id | undefined,
  initial?: LessonRequest,
) {
  const navigation = useAppNavigation();
  const request = useDetail(requests, requestId);
  const listed = useRecord(requests, requestId) ?? initial;
  const [missingId, setMissingId] = useState<Id>();
  const childCheck = useAtomValue(LoginUserState)?.authChild?.state;

  const { missing, refetch: reload } = useSyncQuery<LessonRequest>(
    ['request', requestId],
    async ({ signal }) => {
      if (!requestId || !viewerId) return;
      const { isSuccess, isUnanswered, item, systemMessage } =
        await LessonRequestApiService.GetDetail({ requestId, userId: viewerId }, signal);
      if (signal.aborted) return;
      if (isSuccess && item) return item;
      // What is on the screen already stays there, and a bad line may get better.
      if (request || isUnanswered) return;
      if (systemMessage) setTimeout(navigation.goBack, TIME_TO_READ);
      else setMissingId(requestId);
      return refused({ isSuccess, systemMessage });
    },
    { records: requests, enabled: false },
  );

  // What the check of a child has found, only the server tells.
  useEffect(() => {
    if (requestId && viewerId) void reload();
  }, [requestId, viewerId, childCheck, reload]);

  const known = listed?.user && !missing?.hasFailed ? listed : undefined;
  return {
    request,
    known: request ?? known,
    missing: request ? undefined : missing,
    isMissing: !request && missingId === requestId,
    isLoaded: !missing || missing.hasFailed,
    reload,
  };
}
