/*
 * Shows one benefit as a bordered card, with title and description passed through Parser.unbroken
 * before PictureRow gets them.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Radius, Style } from '@/theme';
import type { SizedImageProps } from '@/ui/components/images/SizedImage';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { Parser } from '@/utils/Parser';

interface Props {
  image: SizedImageProps['source'];
  title: string;
  description: string;
  /**
   * Comes after the card's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

export const BenefitItem = ({ image, title, description, style }: Props) => (
  <PictureRow
    picture={image}
    title={Parser.unbroken(title)}
    text={Parser.unbroken(description)}
    style={[card, style]}
  />
);

const card = Style({ p: 16, b: 1, bColor: Color.Grayscale_2, r: Radius.md });
