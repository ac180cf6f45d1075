/*
 * Asks once more before a request is sent, and leaves the sending to the onConfirm that comes with
 * the route's params.
 */
import { useCheckedParams } from '@/platform/navigation';
import { AppAssets } from '@/theme/assets';
import { green } from '@/ui/components/buttons/looks';
import { ConfirmSheet } from '@/ui/components/sheets/ConfirmSheet';

/** The last look at a request for money. */
export default function PaymentRequestModal() {
  // onConfirm may be missing, in which case confirming calls nothing; it is called without
  // arguments.
  const { onConfirm, onCancel } = useCheckedParams<'PaymentRequestModal'>();
  return (
    <ConfirmSheet
      icon={AppAssets.images.illustration._100.receipt}
      title={'입력하신 내용으로\n수업료 결제를 요청할까요?'}
      description="결제 요청 전, 수업정보가 정확히 입력되었는지 꼭 확인해주세요!"
      cancelButtonTitle="다시 확인"
      buttonProps={{ title: '결제 요청', ...green }}
      onConfirm={() => onConfirm?.()}
      onCancel={onCancel}
    />
  );
}
