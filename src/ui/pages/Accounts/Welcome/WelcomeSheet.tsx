/*
 * Draws a sheet with a picture, a title and a text above the caller's buttons, and goes back on a
 * touch beside them. Two press areas share the same props: one fills the frame behind the card,
 * the other fills the card behind its content. The content lets touches through to the second.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/platform/navigation';
import { Pressable } from '@/platform/pressable';
import { Color, Style } from '@/theme';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { SheetCard, SheetFrame } from '@/ui/components/sheets/SheetFrame';

interface Props {
  picture: SizedImageProps['source'];
  title: string;
  text: string;
  /** The buttons: a touch anywhere else closes the sheet. */
  children: ReactNode;
}

export function WelcomeSheet({ picture, title, text, children }: Props) {
  const { goBack } = useAppNavigation();
  // Added to a base of 8: an inset of 34 gives the buttons a bottom margin of 42.
  const { bottom } = useSafeAreaInsets();
  // Screen readers and the tab key pass these areas by, so the children should include a button
  // that closes the sheet.
  const outside = { 'aria-hidden': true, tabIndex: -1, onPress: goBack } as const;
  // Order matters here: a press area placed after its neighbours would cover them.
  return (
    <SheetFrame>
      <Pressable {...outside} testID="sheet-outside" style={StyleSheet.absoluteFill} />
      <SheetCard style={styles.card}>
        <Pressable {...outside} style={StyleSheet.absoluteFill} />
        <View pointerEvents="none" style={styles.content}>
          <SizedImage source={picture} size={100} />
          <Text role="heading" aria-level={1} style={styles.title}>
            {title}
          </Text>
          <Text style={styles.text}>{text}</Text>
        </View>
        <Row style={[styles.buttons, { marginBottom: 8 + bottom }]}>{children}</Row>
      </SheetCard>
    </SheetFrame>
  );
}

const styles = {
  card: Style({ px: 16, pt: 32 }),
  content: Style({ item: 'center' }),
  title: Style({ t: 'h1-b', tx: 'center', mt: 16, tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', mt: 8, px: 8, tColor: Color.Grayscale_6 }),
  buttons: Style({ g: 8, mt: 28 }),
};
