/*
 * Shows the banks as a grid of logos and hands the name of the pressed one to the opener. A param
 * picks between the escrow banks and the general list; both are drawn alike. There is no
 * confirming step: the press on a bank gives the answer and closes the sheet through
 * `answerAndClose`.
 */
import { StyleSheet, View } from 'react-native';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { Pressable } from '@/platform/pressable';
import { Color, Style } from '@/theme';
import { bankLogos } from '@/theme/assets/banks';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { ScrollView, Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

import { BankList, EscrowBankList } from './banks';

/**
 * Three cells of 33.33% come to 99.99% and so fit in one row; a fourth wraps.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 15, paddingBottom: 15 },
  cell: { width: '33.33%', padding: 5 },
  bank: Style({ layout: ['grow', 'center'], g: 8, py: 12, r: 8, bgColor: Color.Grayscale_1 }),
  name: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_9 }),
});

export default function BankListBottomSheetModal() {
  // `onComplete` may be missing, in which case a press just closes. The name is both the answer
  // and the React key, so it must be unique within a list.
  const { isEscorw, onComplete } = useCheckedParams<'BankListBottomSheetModal'>();
  const { answerAndClose } = useAnswer();
  return (
    <BottomSheet title="은행을 선택해주세요" bodyHeight={1074}>
      <ScrollView contentContainerStyle={styles.grid}>
        {(isEscorw ? EscrowBankList : BankList).map(({ name, logo }) => (
          <View key={name} style={styles.cell}>
            <Pressable
              role="button"
              style={styles.bank}
              onPress={() => answerAndClose(() => onComplete?.(name))}
            >
              <SizedImage source={bankLogos[logo]} size={24} />
              <Text style={styles.name}>{name}</Text>
            </Pressable>
          </View>
        ))}
      </ScrollView>
    </BottomSheet>
  );
}
