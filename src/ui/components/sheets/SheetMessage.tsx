import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';

import { SizedImage, type SizedImageProps } from '../images/SizedImage';
import { ScrollView, Text } from '../native';

export interface SheetMessageProps {
  picture?: SizedImageProps['source'];
  title?: string;
  description?: string;
  /** What else there is to say, below the words. */
  children?: ReactNode;
}

/** What a sheet says, centred. It scrolls where the screen is too low for it. */
export const SheetMessage = ({ picture, title, description, children }: SheetMessageProps) => (
  <ScrollView style={styles.message}>
    {!!picture && (
      <View style={Layout.itemCenter}>
        <SizedImage source={picture} size={100} />
      </View>
    )}
    {!!title && (
      <Text role="heading" aria-level={1} style={[styles.title, { marginTop: picture ? 16 : 8 }]}>
        {title}
      </Text>
    )}
    {!!description && <Text style={styles.description}>{description}</Text>}
    {children}
  </ScrollView>
);

const styles = {
  message: { flexGrow: 0 },
  title: Style({ t: 'h2-m', tx: 'center', tColor: Color.Grayscale_9 }),
  description: Style({ t: 'h3-r', tx: 'center', mt: 12, tColor: Color.Grayscale_6 }),
};
