import {
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  icon?: ImageSourcePropType;
  title: string;
  subTitle?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A card that tells what to do next, and leads there when pressed. */
export function BannerButton({ icon, title, subTitle, onPress, style, containerStyle }: Props) {
  return (
    <View style={containerStyle}>
      <Row style={[styles.card, style]} onPress={onPress}>
        <SizedImage source={icon ?? AppAssets.images.illustration._40.document} size={40} />
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          {subTitle ? (
            <Row style={styles.next}>
              <Text style={styles.subTitle}>{subTitle}</Text>
              {onPress && <VectorIcon name="chevron-forward" size={14} color={Color.Grayscale_6} />}
            </Row>
          ) : null}
        </View>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  card: Style({ bgColor: Color.Grayscale_1, r: 12, px: 16, py: 14, g: 14 }),
  texts: Style({ layout: ['fit'], g: 2 }),
  title: Style({ t: 'b1-m' }),
  next: Style({ g: 2 }),
  subTitle: Style({ t: 'c1-r', tColor: Color.Grayscale_6, shrink: 1 }),
});
