/*
 * Draws the account part of the decision form: the texts about the payback, a notice once a bank
 * is named, and the inputs for bank, holder and number. It holds no state. The values come from
 * the form, and edits go up through onChange to the page, which lays them over what it already
 * has.
 */
import { View } from 'react-native';

import { Color, Layout, Radius, Style } from '@/theme';
import { BankAccountFields } from '@/ui/components/forms/BankAccountFields';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import type { DecisionForm } from './decisionForm';

interface Props {
  form: DecisionForm;
  isConversion: boolean;
  /**
   * Takes only the fields that changed. The receiver has to merge them, because replacing the form
   * with them would lose the date and the fee.
   */
  onChange: (changes: Partial<DecisionForm>) => void;
}

const ChangeNotice = () => (
  <Row style={styles.notice}>
    <VectorIcon name="alert-circle-outline" size={18} color={Color.Grayscale_6} />
    <View style={Layout.fit}>
      <Text style={styles.noticeTitle}>계좌 정보를 수정하고 싶으신가요?</Text>
      <Text style={styles.noticeText}>
        기존에 페이백 혜택을 신청하고 지급대기 상태인 경우, 변경한 계좌정보로 혜택이 지급됩니다.
      </Text>
    </View>
  </Row>
);

/** Where the payback goes. All of it may stay empty. */
export function AccountFields({ form, isConversion, onChange }: Props) {
  // The bank name alone decides over the notice. It shows for a loaded name as well as for one
  // just entered, while a holder or number without a bank does not bring it up.
  const { bankName, holder, accountNumber } = form;
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} style={styles.title}>
        벨모과외 페이백 혜택
      </Text>
      <Text style={styles.text}>
        첫 달 과외비의 0.5%를 고객님의 계좌로 입금해드려요. 입금받으실 계좌번호를 알려주세요.
      </Text>
      {isConversion && (
        <>
          <Text style={styles.text}>
            수업 후 2주 뒤 후기까지 작성하시면 추가로 0.5%를 더 받을 수 있어요.
          </Text>
          <Text style={styles.text}>
            이미 시범과외비에 대한 페이백 혜택을 받으셨다면, 받은 금액만큼 제외하고 지급해드려요.
          </Text>
        </>
      )}
      {!!bankName && <ChangeNotice />}
      <View style={styles.fields}>
        <BankAccountFields
          bankName={bankName}
          holder={holder}
          accountNumber={accountNumber}
          onChange={onChange}
        />
      </View>
    </View>
  );
}

/**
 * The side margin of -16 cancels the padding of 16 around the page's content, so the thick top
 * border runs from edge to edge, and the section's own padding of 16 puts the text back in line.
 */
const styles = {
  section: Style({ mt: 32, mx: -16, px: 16, pt: 32, bt: 8, bColor: Color.Grayscale_1 }),
  title: Style({ t: 'h2-b', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', mt: 8, tColor: Color.Grayscale_6 }),
  notice: Style({
    item: 'start',
    mt: 16,
    px: 12,
    py: 12,
    g: 8,
    r: Radius.md,
    bgColor: Color.Grayscale_1,
  }),
  noticeTitle: Style({ t: 'b2-m', tColor: Color.Grayscale_7 }),
  noticeText: Style({ t: 'b2-r', mt: 4, tColor: Color.Grayscale_6 }),
  fields: Style({ mt: 16, g: 8 }),
};
