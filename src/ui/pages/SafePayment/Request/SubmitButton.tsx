import { TextButton } from '@/ui/components/buttons/TextButton';
import type { ShowToast } from '@/ui/components/toast/useToast';

interface Props {
  /** What is still missing or wrong. */
  failure?: string;
  showToast: ShowToast;
  onPress: () => void;
}

const REST = 3000;

/** Looks off while something is missing, and says what. */
export const SubmitButton = ({ failure, showToast, onPress }: Props) => (
  <TextButton
    title="결제 요청"
    disabled={!!failure}
    disabledButtonPressable
    needThrottle={!failure}
    throttleTime={REST}
    onPress={() => (failure ? showToast(failure) : onPress())}
  />
);
