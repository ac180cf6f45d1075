/*
 * Shows a notice that the screen is still being prepared, with one button to leave it.
 */
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';

export default function UnbuiltPage() {
  const navigation = useAppNavigation();
  // When this page is the first of its stack there is nothing to go back to, so the stack is reset
  // to the main page; otherwise the button would lead nowhere.
  const leave = () =>
    navigation.canGoBack() ? navigation.goBack() : navigation.resetTo('MainPage');
  return (
    <View style={styles.page}>
      <Text style={styles.title}>준비 중인 화면이에요</Text>
      <Text style={styles.text}>조금만 기다려 주세요.{'\n'}곧 만나보실 수 있어요.</Text>
      <TextButton title="돌아가기" onPress={leave} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: Style({ layout: ['fit', 'center'], px: 24, g: 8, bgColor: Color.White }),
  title: Style({ t: 'h1-b', tx: 'center' }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_6 }),
  button: Style({ mt: 16, w: 200 }),
});
