/*
 * Draws a picture row as a card with a title and, where there is one, a smaller line below it. The
 * chevron beside that line appears only with a press handler, so a card that leads nowhere does
 * not look as if it did.
 */
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  icon?: ImageSourcePropType;
  title: string;
  /**
   * An empty text counts as none, and the whole line is left out, chevron included.
   */
  subTitle?: string;
  onPress?: () => void;
  /**
   * Laid over the card's own style, so it can override the padding or background; `containerStyle`
   * goes to the view around the card instead.
   */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A card that tells what to do next, and leads there when pressed. */
export const BannerButton = ({
  icon = AppAssets.images.illustration._40.document,
  title,
  subTitle,
  onPress,
  style,
  containerStyle,
}: Props) => (
  <View style={containerStyle}>
    <PictureRow
      picture={icon}
      size={40}
      title={title}
      style={[styles.card, style]}
      onPress={onPress}
    >
      {!!subTitle && (
        <Row style={styles.next}>
          <Text style={styles.subTitle}>{subTitle}</Text>
          {onPress && <VectorIcon name="chevron-forward" size={14} color={Color.Grayscale_6} />}
        </Row>
      )}
    </PictureRow>
  </View>
);

const styles = {
  card: Style({ px: 16, py: 12, r: Radius.lg, bgColor: Color.Grayscale_1 }),
  next: Style({ g: 2 }),
  subTitle: Style({ t: 'c1-r', tColor: Color.Grayscale_6, shrink: 1 }),
};
