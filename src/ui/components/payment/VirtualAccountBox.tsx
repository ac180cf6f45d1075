/*
 * Shows the virtual account to pay into: bank and number in a line that copies the number when
 * pressed, the holder, and below the box the expiry and a button for a new account. It keeps no
 * state of its own; copying goes through `useCopyText` with the caller's toast, and the new
 * account is left to `onReissue`.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { useCopyText } from '@/ui/components/toast/useCopyText';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { parseDate } from '@/utils/date';
import { Parser } from '@/utils/Parser';

interface Props {
  bankName?: string;
  /**
   * Without it the line still shows the bank, but a press copies nothing.
   */
  accountNumber?: string;
  holderLabel: string;
  holder: string;
  /** Without a readable time nothing is said of it. */
  expireTime?: string;
  /** Said once the number is copied. */
  copied: string;
  showToast: ShowToast;
  /**
   * Called right on the press, with no question before it; a caller that wants one has to ask it
   * here.
   */
  onReissue: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The account into which a member pays, and the way to another one. */
export function VirtualAccountBox({
  bankName = '',
  accountNumber = '',
  holderLabel,
  holder,
  expireTime,
  copied,
  showToast,
  onReissue,
  style,
}: Props) {
  const copy = useCopyText(showToast);
  // A falsy result of `parseDate` ends the expression, so only a readable time gets formatted, and
  // the `!` rests on that. The line below then stays empty, but its text element remains in the
  // row beside the button.
  const expiry =
    parseDate(expireTime) && Parser.convertDateTimeToDateFormat(expireTime!, 'YY.MM.DD HH:mm');
  // The box and the row below it are siblings without a wrapper, so `style` reaches the box alone
  // and the parent lays out two children.
  return (
    <>
      <Column style={[styles.box, style]}>
        <Row
          role="button"
          aria-label="계좌번호 복사"
          style={styles.account}
          onPress={() => accountNumber && void copy(accountNumber, copied)}
        >
          <Text style={styles.label}>계좌정보</Text>
          <Text style={styles.number}>
            {bankName} {accountNumber}
          </Text>
          <VectorIcon name="copy" size={16} color={Color.Grayscale_6} />
        </Row>
        <LabeledValueText label={holderLabel}>{holder}</LabeledValueText>
      </Column>
      <Row style={styles.below}>
        <Text style={styles.expiry}>{expiry ? `${expiry} 계좌 만료` : ''}</Text>
        <Row role="button" hitSlop={10} style={styles.reissue} onPress={onReissue}>
          <Text style={styles.reissueText}>가상계좌 재발급</Text>
          <VectorIcon name="refresh" size={14} color={Color.Grayscale_7} />
        </Row>
      </Row>
    </>
  );
}

const styles = {
  box: Style({ mt: 12, p: 16, g: 12, r: 8, b: 1, bColor: Color.Grayscale_2 }),
  account: Style({ g: 6 }),
  label: Style({ t: 'b1-r', mr: 6, tColor: Color.Grayscale_5 }),
  number: Style({ layout: ['fit'], t: 'b1-m', tx: 'right', tColor: Color.Grayscale_7 }),
  below: Style({ mt: 8, flex: 'between' }),
  expiry: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  reissue: Style({ g: 4 }),
  reissueText: Style({ t: 'c1-m', tColor: Color.Grayscale_7 }),
};
