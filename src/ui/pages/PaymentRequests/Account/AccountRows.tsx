/*
 * Shows the four fields of a settlement account: bank, number, holder and email. It keeps no
 * state: values come from `form`, each edit goes up through `onChange` as an object with just the
 * changed field, and the parent merges it. Whether the rows can be used depends on `held`, the
 * account as loaded, and not on what has been typed.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { TutorEscrowAccount } from '@/records/escrow';
import type { Missing } from '@/state/queries/useSyncQuery';
import { Style } from '@/theme';
import { LabeledPickerButtonBox } from '@/ui/components/forms/LabeledPickerButtonBox';
import { LabeledTextInputBox } from '@/ui/components/forms/LabeledTextInputBox';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { getEscrowBankCode, getEscrowBankName } from '@/utils/banks';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';

import { isOnFile } from './settlementAccount';

interface Props {
  /** As the server has it. */
  held?: TutorEscrowAccount;
  missing?: Missing;
  /**
   * What the rows display: the loaded account with the tutor's edits laid over it.
   */
  form?: TutorEscrowAccount;
  /**
   * Opens the holder row alone; the other rows do not depend on it.
   */
  isHolderOpen: boolean;
  onChange: (edits: TutorEscrowAccount) => void;
  /** Tells why a row can't be changed. */
  refuse: (reason: string) => void;
}

/** Where fees are settled to. Until the account has loaded, each row says that it can't be told. */
export function AccountRows({ held, missing, form, isHolderOpen, onChange, refuse }: Props) {
  const navigation = useAppNavigation();
  const isReady = isOnFile(held);
  // Undefined once the holder's name is known, which leaves the inputs to behave normally. Before
  // that, focusing an input or pressing the bank row calls `refuse` instead.
  const onFocus = isReady ? undefined : () => refuse(API_CALL_NOT_SUCCESS_MESSAGE);
  const chooseBank = () =>
    navigation.navigate('BankListBottomSheetModal', {
      isEscorw: true,
      // The sheet answers with a bank's name, but the account holds its code. The row turns the
      // code back into a name for display.
      onComplete: (name) => onChange({ bank: getEscrowBankCode(name) }),
    });
  // A failed load replaces all the rows, so no empty fields are offered as if the account were
  // blank.
  if (missing?.hasFailed) {
    return <NotLoaded {...missing} title="정산 계좌를 불러오지 못했어요" />;
  }
  return (
    <View style={styles}>
      <LabeledPickerButtonBox
        isCol
        labelText="은행"
        placeholder="선택"
        value={getEscrowBankName(form?.bank)}
        onPress={onFocus ?? chooseBank}
      />
      <LabeledTextInputBox
        isCol
        labelText="계좌번호"
        placeholder="숫자만 입력"
        needNumFormat
        value={form?.accountNumber}
        onFocus={onFocus}
        onChangeText={(accountNumber) => onChange({ accountNumber })}
      />
      <LabeledTextInputBox
        isCol
        labelText="예금주"
        placeholder="정산계좌 예금주명"
        needStrFormat
        keyboardType="default"
        disabled={!isHolderOpen}
        value={form?.holderName}
        onFocus={onFocus}
        onChangeText={(holderName) => onChange({ holderName })}
      />
      <LabeledTextInputBox
        isCol
        labelText="이메일 주소"
        placeholder="정산내역을 받을 이메일 주소"
        needStrFormat
        keyboardType="email-address"
        textInputProps={{ autoCapitalize: 'none', autoCorrect: false }}
        value={form?.email}
        onFocus={onFocus}
        onChangeText={(email) => onChange({ email })}
      />
    </View>
  );
}

const styles = Style({ px: 16, py: 24, g: 20 });
