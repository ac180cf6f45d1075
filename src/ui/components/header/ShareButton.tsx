import { doShare } from '@/utils/share';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';

interface Props {
  /** What is shared: the address of a page on the web. Without it a press does nothing. */
  address?: string;
  size?: number;
}

/** The phone takes a moment to show what it can share with. */
const REST = 400;

/** In the header: shares the page. */
export const ShareButton = ({ address, size = 24 }: Props) => (
  <ThrottledPressable
    aria-label="공유"
    hitSlop={8}
    needThrottle
    throttleTime={REST}
    onPress={() => address && doShare(address)}
  >
    <VectorIcon name="share" size={size} />
  </ThrottledPressable>
);
