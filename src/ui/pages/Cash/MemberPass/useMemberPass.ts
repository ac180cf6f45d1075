import { useState } from 'react';

import { device } from '@/platform/device';
import { useAppNavigation } from '@/platform/navigation';
import { LearningContentApiService } from '@/services/LearningContentApiService';
import { useMembership } from '@/state/hooks/useMembership';
import { cashMoved } from '@/state/hooks/useMyLearningContentCash';
import { refused } from '@/state/queries/refused';
import { useInFront } from '@/state/queries/useInFront';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color } from '@/theme';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import type { ShowToast } from '@/ui/components/toast/useToast';

/** What a pass costs, whether the member still needs one, and the way to pay. */
export function useMemberPass(showToast: ShowToast) {
  const navigation = useAppNavigation();
  const userId = useLoginUser().user?.id;
  const { data: price = 0, missing } = useSyncQuery(
    ['membership_price', userId],
    async ({ signal }) => {
      const answer = await LearningContentApiService.getMembershipPrice(
        userId!,
        device.systemName,
        signal,
      );
      return answer.isSuccess ? (answer.price ?? 0) : refused(answer);
    },
    { enabled: userId !== undefined },
  );
  const { data: membership, refetch } = useMembership();
  // A payment may have ended well although its page was closed by hand.
  useInFront(() => userId !== undefined && refetch());
  const [isPaid, setPaid] = useState(false);

  const openPayment = () =>
    navigation.navigate('InicisPaymentPage', {
      payment: 'Card',
      type: 'learning_content_membership',
      productName: '멤버십 이용권',
      price,
      onComplete({ is_success, message }) {
        if (is_success !== 1) return message && showToast(message);
        setPaid(true);
        // The pass brings cash, and opens the files for members.
        cashMoved();
        void refetch();
      },
    });

  const { mutate: pay } = useSyncMutation('pay_member_pass', async () => {
    // Somebody who has one already doesn't pay for another unasked: this is looked up first.
    const { data, isError } = await refetch();
    if (isError) return;
    if (!isPaid && !data?.level) return openPayment();
    ShowAlertDialog(navigation, {
      title: '이용권을 결제할까요?',
      description: '지금도 멤버십전용 자료를 모두 볼 수 있어요.',
      buttonTitle: '결제하기',
      buttonColor: Color.ZuzodiRizuz,
      onButtonPress: openPayment,
    });
  });
  return { price, missing, isPaid, isOpen: isPaid || !!membership?.level, pay };
}
