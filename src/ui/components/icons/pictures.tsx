/*
 * Wraps glyphs of the icon set as components with picture props, the shape that `CustomIcon`
 * takes.
 */
import { type GlyphName, VectorIcon } from './VectorIcon';

export interface PictureProps {
  width: number;
  height: number;
  color: string;
}

/**
 * Glyphs are square, so the width alone sets the size and `height` is ignored: 16 by 20 draws 16
 * by 16.
 */
const picture = (name: GlyphName) =>
  function Picture({ width, color }: PictureProps) {
    return <VectorIcon name={name} size={width} color={color} />;
  };

export const DownIcon = picture('chevron-down');
export const RightIcon = picture('chevron-forward');
export const KebabIcon = picture('ellipsis-vertical');
export const InfoIcon = picture('information-circle-outline');
export const CheckBoxOnIcon = picture('checkbox');
export const CheckBoxOffIcon = picture('square-outline');
export const QuestionMarkIcon = picture('help-circle-outline');
