import {
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { useScreenSize } from '@/platform/screen';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  icon?: ImageSourcePropType;
  bgColor?: string;
  title: string;
  description: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function TopicItem({ icon, bgColor, title, description, style, onPress }: Props) {
  const { width } = useScreenSize();
  return (
    <Row style={[styles.row, style]} onPress={onPress}>
      <View style={[styles.picture, { backgroundColor: bgColor ?? Color.Grayscale_1 }]}>
        <SizedImage source={icon ?? AppAssets.images.thumbnail._1_by_1.lg} size={52} />
      </View>
      <View style={{ width: width * 0.67, flexShrink: 1 }}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: Style({ g: 14 }),
  picture: Style({ layout: ['center'], w: 76, h: 76, r: 12 }),
  title: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  description: Style({ t: 'b2-r', tColor: Color.Grayscale_7, mt: 2 }),
});
