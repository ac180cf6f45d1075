/*
 * Draws a round pencil button that floats in the lower right corner of its container.
 */
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';

/** Writes a post. It floats over the list. */
export const CommunityGalleryWriteFloatingButton = ({ onPress }: { onPress: () => void }) => (
  <ThrottledPressable aria-label="글쓰기" style={button} onPress={onPress}>
    <VectorIcon name="pencil" size={24} color={Color.White} />
  </ThrottledPressable>
);

/**
 * The radius of 26 is half of the 52 in width and height, which turns the square into a circle.
 */
const button = {
  ...Style({
    layout: ['center'],
    position: { r: 15, b: 15 },
    w: 52,
    h: 52,
    r: 26,
    bgColor: Color.ZuzodiRizuz,
  }),
  boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.16)',
};
