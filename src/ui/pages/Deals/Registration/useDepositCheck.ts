import { useDepositNews } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import { dealKeyOf } from '@/rules/deal';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';

import { useRegistrationForm } from './formState';
import { withStoredAccount } from './registration';

interface Outcome {
  onArrived: (matching: LessonMatching) => void;
  /** The server has answered, and knows of no deposit yet. */
  onMissing?: () => void;
}

/** Asks the server whether the usage fee has arrived. Nothing else tells that it is paid. */
export function useDepositCheck({ onArrived, onMissing }: Outcome) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { form, setForm } = useRegistrationForm();
  const read = async (needLoading: boolean) => {
    if (!user?.id || !form?.offer.id) return;
    const wanted = { userId: user.id, matchingKey: dealKeyOf(form) ?? 0 };
    const answer = await LessonOfferApiService.GetMatching(wanted, needLoading);
    return answer.isSuccess ? answer.matching : undefined;
  };
  const { mutate } = useSyncMutation('checkDeposit', async () => {
    const matching = await read(true);
    if (matching?.completedAt) onArrived(matching);
    else if (matching) onMissing?.();
  });
  // Another phone of the tutor may have paid meanwhile, or had another account issued.
  useDepositNews(form?.offer.chatRoomId, async () => {
    const matching = navigation.isFocused() ? await read(false) : undefined;
    if (!matching || !navigation.isFocused()) return;
    if (matching.completedAt) onArrived(matching);
    else setForm((now) => now && withStoredAccount(now, matching));
  });
  return mutate;
}
