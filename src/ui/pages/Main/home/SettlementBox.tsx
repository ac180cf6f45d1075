import { StyleSheet, View } from 'react-native';

import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

/** What the tutor's safe-payment lessons will pay out. */
export const SettlementBox = ({ amount, onPress }: { amount: number; onPress: () => void }) => (
  <View style={styles.box}>
    <Row style={styles.row}>
      <Text style={styles.label}>정산 예정 수업료</Text>
      <Text style={styles.amount}>{Parser.numberWithCommas(amount)}원</Text>
    </Row>
    <TextButton
      title="수업일지 작성하고 수업료 정산받기"
      buttonColor={Color.VelmosBlue}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  box: Style({ mx: 16, mb: 20, p: 16, r: 16, g: 14, b: 1, bColor: Color.Grayscale_2 }),
  row: Style({ flex: 'between' }),
  label: Style({ t: 'b1-m' }),
  amount: Style({ t: 'h2-b', tColor: Color.VelmosBlue }),
});
