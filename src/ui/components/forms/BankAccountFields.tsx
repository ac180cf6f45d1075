/*
 * Edits a bank account in three fields: the bank comes from a sheet, holder and number are typed.
 * Nothing is stored here; every edit goes to the parent.
 */
import { useAppNavigation } from '@/platform/navigation';
import { PickerButton } from '@/ui/components/dropdown/PickerButton';

import { LineInput } from './LineInput';

interface BankAccount {
  bankName?: string;
  holder?: string;
  /** Digits alone. */
  accountNumber?: string;
}

interface Props extends BankAccount {
  /**
   * Gets just the field that changed, to be merged into the rest.
   */
  onChange: (changes: BankAccount) => void;
}

/** Where money of the service goes to. */
export function BankAccountFields({ bankName, holder, accountNumber, onChange }: Props) {
  const navigation = useAppNavigation();
  return (
    <>
      <PickerButton
        value={bankName}
        placeholder="은행 선택"
        onPress={() =>
          navigation.navigate('BankListBottomSheetModal', {
            // The sheet holds the `onChange` of the render in which it was opened, so the parent
            // should merge into its current state, not into values captured earlier.
            onComplete: (name) => onChange({ bankName: name }),
          })
        }
      />
      <LineInput
        label="예금주명"
        placeholder="예금주명"
        value={holder}
        onChangeText={(text) => onChange({ holder: text })}
      />
      <LineInput
        label="계좌번호"
        placeholder="'-'를 제외한 계좌번호 입력"
        isNumber
        value={accountNumber}
        onChangeText={(text) => onChange({ accountNumber: text })}
      />
    </>
  );
}
