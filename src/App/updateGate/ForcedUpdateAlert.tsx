/*
 * Covers the app with an alert whose single button leads to the store. It keeps no state of its
 * own: whoever shows it decides through onClose when it goes away.
 */
import { Modal, StyleSheet, View } from 'react-native';

import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';

import { openStore } from './openStore';

/** Neither the back key nor a touch beside it closes this alert. */
export default function ForcedUpdateAlert({ onClose }: { onClose: () => void }) {
  const goToStore = () => {
    // The alert is told to close before the store is opened, and the result of opening is not
    // waited for.
    onClose();
    void openStore();
  };
  // Android calls onRequestClose for the back key, so the empty handler is what keeps the alert
  // open.
  return (
    <Modal transparent animationType="fade" statusBarTranslucent onRequestClose={() => {}}>
      <View style={styles.scrim}>
        <View style={styles.box} role="alertdialog" aria-label="업데이트가 필요합니다.">
          <Text style={styles.title}>업데이트가 필요합니다.</Text>
          <Text style={styles.message}>
            {'죄송합니다.\n최신 버전으로 업데이트 후에\n벨모과외를 이용하실 수 있습니다'}
          </Text>
          <TextButton title="업데이트 하러가기" onPress={goToStore} />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  scrim: Style({ layout: ['fit', 'center'], bgColor: Color.Scrim_50, p: 32 }),
  box: Style({ w: '100%', maxW: 340, bgColor: Color.White, r: 16, px: 20, pt: 28, pb: 20 }),
  title: Style({ t: 'h2-b', tx: 'center', tColor: Color.Grayscale_9 }),
  message: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_7, mt: 12, mb: 24 }),
});
