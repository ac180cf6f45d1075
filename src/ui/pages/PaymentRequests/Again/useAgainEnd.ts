import { useAppNavigation } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import { ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';

/** How a form that asks again ends: with the new request, or because the parent pays already. */
export function useAgainEnd(onModifyPaymentRequest?: (transaction: EscrowTransaction) => void) {
  const navigation = useAppNavigation();
  return {
    handleModifyEscrowPlanPaymentRequest(transaction: EscrowTransaction) {
      navigation.goBack();
      onModifyPaymentRequest?.(transaction);
    },
    handleModifyError: () =>
      ShowConfirmDialog(navigation, {
        title: '결제정보를 수정할 수 없습니다',
        description:
          '학부모 회원님이 이미 수업료 결제를 진행하고 있어, 수업정보 수정을 진행할 수 없어요. 벨모과외 고객센터로 연락해 주세요.\n수정 요청 창을 닫고 이전 화면으로 돌아갑니다.',
        onButtonPress: navigation.goBack,
      }),
  };
}
