/*
 * Draws a card that is pressable as a whole, with three lines of text beside a picture of size 80.
 * It knows nothing of account types: texts, picture, colour and the action all come from the
 * caller.
 */
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  title: string;
  subTitle: string;
  description: string;
  imageSource: SizedImageProps['source'];
  /**
   * Set per card and placed after the shared card style, so it would win over a background given
   * there.
   */
  backgroundColor: string;
  onPress: () => void;
}

export const AccountTypeButton = ({
  title,
  subTitle,
  description,
  imageSource,
  backgroundColor,
  onPress,
}: Props) => (
  <Row style={[styles.card, { backgroundColor }]} onPress={onPress}>
    <View style={Layout.fit}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.subTitle}>{subTitle}</Text>
      <Text style={styles.description}>{description}</Text>
    </View>
    <SizedImage source={imageSource} size={80} />
  </Row>
);

const styles = {
  card: Style({ px: 20, py: 20, g: 12, r: 12 }),
  title: Style({ t: 'h2-b', tColor: Color.Grayscale_9 }),
  subTitle: Style({ t: 'b1-r', mt: 4 }),
  description: Style({ t: 'c1-r', mt: 8, tColor: Color.Grayscale_6 }),
};
