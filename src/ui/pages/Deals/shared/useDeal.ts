import { useAtomValue } from 'jotai';
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { LoginUserIDState } from '@/state/atoms/session';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { matchings, useRecord } from '@/state/records';
import type { Id } from '@/utils/ids';

import { followWithdrawal } from './followWithdrawal';

const DELAY_BEFORE_LEAVING = 1500;

interface Wanted {
  matchingKey?: Id;
  offerId?: Id;
  /** Whose deal `matchingKey` names, where the other side may take it back. */
  ofOffer?: Id;
  /** Leaves the page after any message of the server, not just after a refusal. */
  leavesOnMessage?: boolean;
}

/** A deal as the server has it, and as it changes from then on. Loads nothing without a name. */
export function useDeal({ matchingKey, offerId, ofOffer, leavesOnMessage }: Wanted) {
  const userId = useAtomValue(LoginUserIDState);
  const navigation = useAppNavigation();
  const isNamed = userId !== undefined && (matchingKey !== undefined || offerId !== undefined);
  const { data, missing, refetch } = useSyncQuery<{ deal?: LessonMatching }>(
    ['deal', userId, matchingKey, offerId],
    async ({ signal }) => {
      const wanted = { userId, matchingKey, offerId };
      const answer = await LessonOfferApiService.GetMatching(wanted, false, signal);
      const { isSuccess, isUnanswered, systemMessage, matching } = answer;
      // A bad line may get better.
      if (signal.aborted || isUnanswered) return;
      if (!isSuccess) void followWithdrawal(answer, ofOffer, matchingKey);
      if (systemMessage && (!isSuccess || leavesOnMessage)) {
        setTimeout(navigation.goBack, DELAY_BEFORE_LEAVING);
      }
      return isSuccess ? { deal: matching } : undefined;
    },
    // Each visit asks anew, and knows whether it has heard.
    { records: { deal: matchings }, enabled: false, gcTime: 0 },
  );
  useEffect(() => {
    if (isNamed) void refetch();
  }, [isNamed, userId, matchingKey, offerId, refetch]);

  const known = useRecord(matchings, matchingKey);
  /** Until the server has answered, as other pages know it. */
  const deal = data ? data.deal : known;
  return {
    deal,
    /** The server has answered, also where it knows of no deal yet. */
    isLoaded: !!data,
    missing: isNamed && !deal ? missing : undefined,
  };
}
