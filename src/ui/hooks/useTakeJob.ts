/*
 * Sends either a letter or an acceptance for one job, and records the outcome in the shared job
 * state when there is one. Both requests go through useSentOnce, which also gets a way to look up
 * how the job stands on the server.
 */
import { standingOf } from '@/rules/job';
import { AcademyApplyApiService, type ApplyResult } from '@/services/AcademyApplyApiService';
import { AcademyOfferApiService } from '@/services/AcademyOfferApiService';
import { jobTaken } from '@/state/changes/jobs';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { Id } from '@/utils/ids';

/**
 * Applies for a job with a letter; without one it takes what the academy has offered. Gives whether
 * the two talk from now on, and says why where they don't.
 */
export function useTakeJob(jobOfferId: Id | undefined) {
  const userId = useLoginUser({ required: false }).user?.id;
  const ids = { userId: userId!, jobOfferId: jobOfferId! };
  const take = useSentOnce<string | undefined, ApplyResult>({
    async send(introduce) {
      // Only undefined means accepting: an empty letter still goes out as an application.
      const { applyResult, ...answer } = await (introduce === undefined
        ? AcademyApplyApiService.Accept(ids)
        : AcademyApplyApiService.Apply({ ...ids, introduce }));
      return { ...answer, stored: applyResult };
    },
    // Has three outcomes: undefined when the job could not be read, null when it was read but the
    // two are not talking, and otherwise the same fields that jobTaken stores.
    async find() {
      const { isSuccess, item } = await AcademyOfferApiService.GetDetail(ids);
      if (!isSuccess || !item) return undefined;
      const { state = '', chat_room_id: chatRoomId, apply_at: applyAt } = item;
      // The offer_state is blanked first, so that only the other fields can make the standing
      // 'talking'.
      return standingOf({ ...item, offer_state: undefined }) === 'talking'
        ? { state, chatRoomId, applyAt }
        : null;
    },
    onFailed: sayRefusal,
  });
  return async (introduce?: string): Promise<boolean> => {
    // Guards the non-null assertions on the ids above: take is not reached while either is
    // missing.
    if (userId === undefined || jobOfferId === undefined) return false;
    const result = await take(introduce);
    if (result) jobTaken(jobOfferId, result);
    return !!result;
  };
}
