/*
 * Draws one centred column on white: an icon of size 80, a bold title, a grey text and then
 * whatever the caller nests as children. It holds no state and decides nothing; wording, picture
 * and any extra button come from the page that renders it.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Color, Style } from '@/theme';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Text } from '@/ui/components/native';

interface Props {
  icon: ImageSourcePropType;
  title: string;
  text: string;
  children?: ReactNode;
}

/** Holds the place of a tab whose content is still to come. */
export const InterimPage = ({ icon, title, text, children }: Props) => (
  <View style={styles.page}>
    <SizedImage source={icon} size={80} />
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: Style({ layout: ['fit', 'center'], px: 24, pb: 40, g: 8, bgColor: Color.White }),
  title: Style({ t: 'h2-b', tx: 'center', tColor: Color.Grayscale_9, mt: 12 }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_6 }),
});
