import type { LessonMatching } from '@/records/matching';
import { dealKeyOf } from '@/rules/deal';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';

import { useRegistrationForm } from './formState';

interface Outcome {
  onArrived: (matching: LessonMatching) => void;
  /** The server has answered, and knows of no deposit yet. */
  onMissing?: () => void;
}

/** Asks the server whether the usage fee has arrived. Nothing else tells that it is paid. */
export function useDepositCheck({ onArrived, onMissing }: Outcome) {
  const { user } = useLoginUser({ required: false });
  const { form } = useRegistrationForm();
  const { mutate } = useSyncMutation('checkDeposit', async () => {
    if (!user?.id || !form?.offer.id) return;
    const matchingKey = dealKeyOf(form) ?? 0;
    const { isSuccess, matching } = await LessonOfferApiService.GetMatching(
      { userId: user.id, matchingKey },
      true,
    );
    if (!isSuccess || !matching) return;
    if (matching.completedAt) onArrived(matching);
    else onMissing?.();
  });
  return mutate;
}
