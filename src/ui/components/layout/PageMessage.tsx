import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Color, Style } from '@/theme';

import { Text } from '../native';

interface Props {
  title: string;
  text: string;
  /** The buttons. */
  children?: ReactNode;
}

/** Fills a page that has nothing else to show. */
export const PageMessage = ({ title, text, children }: Props) => (
  <View style={styles.page}>
    <Text role="heading" aria-level={1} style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
    <View style={styles.buttons}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  page: Style({ layout: ['fit', 'center'], px: 24, g: 8, bgColor: Color.White }),
  title: Style({ t: 'h1-b', tx: 'center' }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_6 }),
  buttons: Style({ mt: 16, w: 200, g: 8 }),
});
