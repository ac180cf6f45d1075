/*
 * Shows a tutor the sum waiting to be settled, above a button whose press is left to the caller.
 * The hook's data decides whether anything is drawn, so a parent can place the box without asking
 * first.
 */
import { StyleSheet, View } from 'react-native';

import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { useGetSettlementAmount } from './useGetSettlementAmount';

interface Props {
  userId: Id;
  onPress: () => void;
}

/** What the tutor's safe-payment lessons will pay out, once there are such lessons. */
export function SettlementBox({ userId, onPress }: Props) {
  const { settlementAmountData } = useGetSettlementAmount({ isTutor: true, userId });
  // Covers both the time before the data is there and a tutor without such lessons. The hook has
  // to stay above this return, since hooks must run on every render.
  if (!settlementAmountData?.isOnEscrowClass) return null;
  // The default steps in for undefined only.
  const { waitingSettlementAmount = 0 } = settlementAmountData;
  return (
    <View style={styles.box}>
      <Row style={styles.row}>
        <Text style={styles.label}>정산 예정 수업료</Text>
        <Text style={styles.amount}>{Parser.won(waitingSettlementAmount)}</Text>
      </Row>
      <TextButton
        title="수업일지 작성하고 수업료 정산받기"
        buttonColor={Color.VelmosBlue}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: Style({ mx: 16, mb: 20, p: 16, r: 16, g: 14, b: 1, bColor: Color.Grayscale_2 }),
  row: Style({ flex: 'between' }),
  label: Style({ t: 'b1-m' }),
  amount: Style({ t: 'h2-b', tColor: Color.VelmosBlue }),
});
