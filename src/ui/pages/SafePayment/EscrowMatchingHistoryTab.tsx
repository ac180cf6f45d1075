/*
 * Shows a message that the screen is being prepared, with a button to the page that explains safe
 * payment. Nothing is loaded, and the props have no effect on what appears.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageMessage } from '@/ui/components/layout/PageMessage';
import type { Id } from '@/utils/ids';

interface Props {
  subLanding?: string;
  targetUserId?: Id;
  showToast?: ShowToast;
}

/** The lessons under safe payment: a list that is still to come. */
export function EscrowMatchingHistoryTab(_: Props) {
  const navigation = useAppNavigation();
  return (
    <PageMessage
      title="준비 중인 화면이에요"
      text={'조금만 기다려 주세요.\n곧 만나보실 수 있어요.'}
    >
      <TextButton
        title="안심결제 알아보기"
        onPress={() => navigation.navigate('EscrowPaymentDetailPage', {})}
      />
    </PageMessage>
  );
}
