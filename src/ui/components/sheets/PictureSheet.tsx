import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Layout, Space, Style } from '@/theme';

import { SizedImage, type SizedImageProps } from '../images/SizedImage';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { BottomSheet } from './BottomSheet';

interface Props {
  picture: SizedImageProps['source'];
  title?: string;
  description?: string;
  /** The buttons, side by side. */
  children: ReactNode;
  /** Closes by its buttons alone. */
  isFirm?: boolean;
}

/** A sheet that says one thing with a picture. */
export const PictureSheet = ({ picture, title, description, children, isFirm }: Props) => (
  <BottomSheet backButtonEnabled={!isFirm} contentContainerStyle={styles.sheet}>
    <View style={Layout.itemCenter}>
      <SizedImage source={picture} size={100} />
    </View>
    <Text style={styles.title}>{title}</Text>
    {!!description && <Text style={styles.description}>{description}</Text>}
    <Row style={styles.buttons}>{children}</Row>
  </BottomSheet>
);

export const narrow = Style({ w: 100 });

const styles = {
  sheet: Style({ px: Space.xl, pt: Space.xxl }),
  title: Style({ t: 'h2-m', tx: 'center', mt: 16, tColor: Color.Grayscale_9 }),
  description: Style({ t: 'h3-r', tx: 'center', mt: 12, tColor: Color.Grayscale_6 }),
  buttons: Style({ g: 8, mt: 30, mb: 16 }),
};
