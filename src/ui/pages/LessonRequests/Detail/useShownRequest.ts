import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { LessonRequestDetailState } from '@/state/atoms/lessons';
import { useBusyWhile } from '@/state/queries/useBusyWhile';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { store } from '@/state/store';
import { type Id, sameId } from '@/utils/ids';

const DELAY_BEFORE_LEAVING = 1000;

/**
 * The request of the page, which other screens change through the shared atom. It loads when the
 * page opens and on `reload`, so that what they wrote stays.
 */
export function useShownRequest(
  requestId: Id | undefined,
  viewerId: Id | undefined,
  initial?: LessonRequest,
) {
  const navigation = useAppNavigation();
  const shared = useAtomValue(LessonRequestDetailState);
  // A sheet above this page shows its own request through the same atom.
  const [latest, setLatest] = useState(shared);
  if (shared !== latest && sameId(shared?.id, requestId)) setLatest(shared);
  const request = sameId(latest?.id, requestId) ? latest : undefined;

  const query = useSyncQuery<LessonRequest>(
    ['request', requestId],
    async ({ signal }) => {
      if (!requestId || !viewerId) return;
      const { isSuccess, item, systemMessage } = await LessonRequestApiService.GetDetail(
        { requestId, userId: viewerId },
        signal,
      );
      if (signal.aborted) return;
      if (isSuccess && item) {
        store.set(LessonRequestDetailState, item);
        return item;
      }
      if (systemMessage) setTimeout(navigation.goBack, DELAY_BEFORE_LEAVING);
    },
    { enabled: false },
  );
  const { data, isLoading, isFetched, refetch: reload } = query;
  useBusyWhile(isLoading && !request);

  useEffect(() => {
    // What is known already stands in until the answer comes.
    const known = data ?? initial;
    if (known) store.set(LessonRequestDetailState, known);
    return () => store.set(LessonRequestDetailState, undefined);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [requestId]);

  useEffect(() => {
    if (requestId && viewerId) void reload();
  }, [requestId, viewerId, reload]);

  const isCleared = !!request && !shared;
  useEffect(() => {
    if (!isCleared) return;
    store.set(LessonRequestDetailState, request);
    void reload();
    // The request is taken as it was when the sheet above has gone.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isCleared]);

  return { request, isLoaded: isFetched, reload };
}
