/*
 * Loads the name card detail of a level and offers `press`, which does nothing, explains the
 * condition or opens the form. The form's `onComplete` brings the filled item to `apply`, which
 * sends it through `order`; success marks the cached detail as applied, so that a further press
 * does nothing. An item whose order did not succeed stays in `unsent` and goes along when the form
 * is opened again.
 */
import { useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { NameCardApplyItem, NameCardDetail } from '@/records/membership';
import { UserApiService } from '@/services/UserApiService';
import { queryClient } from '@/state/queryClient';
import { refused } from '@/state/queries/refused';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayOn } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { tellCondition } from './tellCondition';

/** How the tutor stands towards the card of a level, and the way to order it. */
export function useNameCard(level: number | undefined, showToast: ShowToast) {
  const navigation = useAppNavigation();
  const userId = useLoginUser().user?.id;
  const say = sayOn(navigation, showToast);
  // Shared by the query and by `setQueryData` below: with differing keys a success would not reach
  // the detail on show.
  const key = ['getNameCardDetail', userId, level];
  const {
    data: detail,
    missing,
    refetch,
  } = useSyncQuery<NameCardDetail>(
    key,
    async ({ signal }) => {
      const answer = await UserApiService.GetNameCardDetail(userId!, level ?? 0, signal);
      return answer.isSuccess ? answer.item : refused(answer);
    },
    { enabled: userId !== undefined },
  );
  /** What was typed and refused: the form begins with it the next time. */
  const [unsent, setUnsent] = useState<NameCardApplyItem>();

  const order = useSentOnce<NameCardApplyItem, true>({
    send: async (item) => ({ ...(await UserApiService.ApplyNameCard(item)), stored: true }),
    async find() {
      // Looks up whether the application is stored: `true` if the detail says so, `null` if it
      // does not, and `undefined` if the refetch failed and nothing is known.
      const { data: now, isSuccess } = await refetch();
      return isSuccess ? now.didApply || null : undefined;
    },
    onFailed: (answer) => sayRefusal(answer, say),
  });
  const { mutate: apply } = useSyncMutation<NameCardApplyItem>(
    ['ApplyForNameCardPage.complete', level],
    async (item) => {
      if (userId === undefined) return;
      // Kept before sending, so that the early return below leaves it in place for the next form.
      setUnsent(item);
      if (!(await order({ ...item, userId }))) return;
      setUnsent(undefined);
      say('명함 신청이 완료되었습니다.');
      // With nothing cached the updater returns `undefined`, and the cache stays as it is.
      queryClient.setQueryData<NameCardDetail>(key, (held) => held && { ...held, didApply: true });
    },
  );

  function press() {
    if (!detail || detail.didApply) return;
    // The first design is preset here; an empty list ends in the dialog, as a refusal does.
    const [design] = detail.card ?? [];
    if (!detail.canApply || !design) return tellCondition(navigation);
    navigation.navigate('ApplyForNameCardFormPage', {
      nameCardDetail: { ...detail, applyItem: { ...detail.applyItem, namecardId: design.id } },
      unsent,
      onComplete: (item) => void apply(item),
    });
  }
  return { detail, missing, press };
}
