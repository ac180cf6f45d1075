import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Color, Layout, Radius, Style } from '@/theme';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { HighlightText } from '@/ui/components/text/HighlightText';

export interface Benefit {
  picture: SizedImageProps['source'];
  title: string;
  text: string;
  highlight?: string;
}

/** One thing that a registered deal brings. */
export const BenefitCard = ({
  picture,
  title,
  text,
  highlight,
  style,
}: Benefit & { style?: StyleProp<ViewStyle> }) => (
  <Row style={[styles.card, style]}>
    <SizedImage source={picture} size={60} />
    <View style={Layout.fit}>
      <Text style={styles.title}>{title}</Text>
      <HighlightText
        text={text}
        highlight={highlight}
        style={styles.text}
        hightlihgtStyle={styles.marked}
      />
    </View>
  </Row>
);

const styles = {
  card: Style({ g: 16, p: 16, r: Radius.md }),
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', mt: 4, tColor: Color.Grayscale_7 }),
  marked: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
};
