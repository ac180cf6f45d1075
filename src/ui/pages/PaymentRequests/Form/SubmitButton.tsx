import { TextButton } from '@/ui/components/buttons/TextButton';
import type { ShowToast } from '@/ui/components/toast/useToast';

interface Props {
  title?: string;
  /** What is still missing or wrong. */
  failure?: string;
  showToast: ShowToast;
  /** Rests for a while after a press that went through. */
  isThrottled?: boolean;
  onPress: () => void;
}

const REST = 3000;

/** Looks off while something is missing, and says what. */
export const SubmitButton = ({
  title = '결제 요청',
  failure,
  showToast,
  isThrottled,
  onPress,
}: Props) => (
  <TextButton
    title={title}
    disabled={!!failure}
    disabledButtonPressable
    needThrottle={isThrottled && !failure}
    throttleTime={REST}
    onPress={() => (failure ? showToast(failure) : onPress())}
  />
);
