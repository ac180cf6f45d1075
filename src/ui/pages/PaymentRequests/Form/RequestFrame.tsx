import type { ReactNode, Ref } from 'react';
import { type ScrollViewInstance, View } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { ScrollView } from '@/ui/components/native';

interface Props {
  /** Above all else. */
  picture?: SizedImageProps['source'];
  header: ReactNode;
  children: ReactNode;
  /** The buttons, which stay in view. */
  footer: ReactNode;
  ref?: Ref<ScrollViewInstance>;
}

/** How a request for money is written, the first time and again. */
export const RequestFrame = ({ picture, header, children, footer, ref }: Props) => (
  <>
    <ScrollView
      ref={ref}
      style={Layout.fit}
      contentContainerStyle={styles.content}
      keyboardDismissMode="on-drag"
    >
      {picture && (
        <View style={styles.picture}>
          <SizedImage source={picture} size={100} />
        </View>
      )}
      <View style={styles.header}>{header}</View>
      <View style={styles.band} />
      {children}
    </ScrollView>
    <View style={styles.footer}>{footer}</View>
  </>
);

const styles = {
  // A toast lies over no field once the last one has been scrolled to.
  content: Style({ pb: 48 }),
  picture: Style({ item: 'center', mt: 8 }),
  header: Style({ px: 16, pt: 8, pb: 24 }),
  band: Style({ h: 8, bgColor: Color.Grayscale_1 }),
  footer: Style({ px: 16, pt: 12, pb: 16, g: 16 }),
};
