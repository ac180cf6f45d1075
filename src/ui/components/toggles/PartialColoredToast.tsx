import { Modal, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Color, Radius, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  isVisible: boolean;
  text1?: string;
  /** A second text, which can be pressed. */
  text2?: string;
  text2Style?: StyleProp<TextStyle>;
  onText2Press?: () => void;
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: 15, paddingBottom: 110 },
  box: Style({ bgColor: Color.Scrim_70, r: Radius.md, py: 12, px: 14 }),
  text1: Style({ layout: ['fit'], t: 'c1-r', tColor: Color.White, tx: 'left' }),
  text2: { textAlign: 'right' },
});

export const PartialColoredToast = ({
  isVisible,
  text1,
  text2,
  text2Style,
  onText2Press,
}: Props) => (
  <Modal visible={isVisible} transparent animationType="fade">
    <View style={styles.screen}>
      <Row style={styles.box}>
        <Text style={styles.text1} role="status">
          {text1}
        </Text>
        <ThrottledPressable hitSlop={12} onPress={() => onText2Press?.()}>
          <Text style={[styles.text2, text2Style]}>{text2}</Text>
        </ThrottledPressable>
      </Row>
    </View>
  </Modal>
);
