/*
 * Draws a heart button, filled when on, that keeps no state: a press only calls `onPress`, and the
 * heart changes once the caller passes a new `isOn`.
 */
import { Color } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';

interface Props {
  isOn?: boolean;
  onPress: () => void;
}

export const BookmarkHeart = ({ isOn = false, onPress }: Props) => (
  <ThrottledPressable aria-label="학과 찜하기" aria-pressed={isOn} hitSlop={10} onPress={onPress}>
    <VectorIcon
      name={isOn ? 'heart' : 'heart-outline'}
      size={24}
      color={isOn ? Color.ZuzodiRizuz : Color.Grayscale_5}
    />
  </ThrottledPressable>
);
