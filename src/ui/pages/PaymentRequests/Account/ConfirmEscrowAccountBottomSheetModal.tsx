/*
 * Asks the tutor to confirm bank, number and owner before the account is saved. It saves nothing
 * itself: confirming hands the opener a function that closes the sheet, and the opener decides
 * when to call it. Cancelling closes the sheet at once.
 */
import { useCallback } from 'react';

import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import { GreyNote, SheetText } from '@/ui/components/sheets/confirmBodies';

/**
 * Throttle time of the confirm button. The sheet stays open while the account is being saved, so a
 * quick second press would otherwise start a second save.
 */
const REST = 1500;

/** Shows the account once more. Whoever opened the sheet closes it when the account is saved. */
export default function ConfirmEscrowAccountBottomSheetModal() {
  const navigation = useAppNavigation();
  const { bankName, bankAccountNum, bankOwnerName, onPressConfirmBtn } =
    useCheckedParams<'ConfirmEscrowAccountBottomSheetModal'>(
      'bankName',
      'bankAccountNum',
      'bankOwnerName',
    );
  // goBack is passed on, not called. If the opener never calls it, as after a failed save, the
  // sheet stays open.
  const confirm = useCallback(
    () => onPressConfirmBtn?.(navigation.goBack),
    [onPressConfirmBtn, navigation],
  );
  // Bank and number, parted by a space. The owner's name goes in front with a comma, and is left
  // out when it is empty.
  const account = `${bankName} ${bankAccountNum}`;
  return (
    <BottomSheet
      title="계좌정보가 정확한지 꼭 확인해주세요!"
      backButtonEnabled={false}
      contentContainerStyle={styles.body}
    >
      <SheetText>
        정산 계좌는 1개만 등록 가능하며, 현재 진행중인 모든 안심결제 수업료가 아래 계좌번호로
        정산됩니다.
      </SheetText>
      <GreyNote align="center">{bankOwnerName ? `${bankOwnerName}, ${account}` : account}</GreyNote>
      <ButtonRow>
        <TextButton title="취소" {...quiet} style={styles.cancel} onPress={navigation.goBack} />
        <TextButton
          title="계좌정보가 정확해요"
          style={Layout.fit}
          needThrottle
          throttleTime={REST}
          onPress={confirm}
        />
      </ButtonRow>
    </BottomSheet>
  );
}

const styles = {
  body: Style({ px: 20, pt: 12, pb: 16, g: 24 }),
  cancel: { width: 100 },
};
