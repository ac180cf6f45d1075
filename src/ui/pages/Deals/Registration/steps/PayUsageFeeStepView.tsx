/*
 * Shows what the tutor owes and the virtual account to pay it into, then has the server confirm
 * the deposit. The amounts and the account come from the shared form, which useDepositCheck also
 * updates when news of a deposit brings a different account. Reporting the deposit stores an
 * unsaved account first and asks the server afterwards. A confirmed payment ends the registration
 * through finish.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { Box } from '@/ui/components/layout/Box';
import { Column } from '@/ui/components/layout/Column';
import { VirtualAccountBox } from '@/ui/components/payment/VirtualAccountBox';
import { DotText } from '@/ui/components/text/DotText';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';

import { useRegistrationForm } from '../formState';
import { RegistrationStep, type RegistrationStepProps } from '../RegistrationStep';
import { useDepositCheck } from '../useDepositCheck';
import { useVirtualAccount } from '../useVirtualAccount';

const HOLDER = '(주)오스트렐';

const notes = [
  '발급된 가상계좌는 일회성으로 현재 성사등록 중인 수업에 관한 이용요금만 납부해주셔야 합니다.',
  '다른 수업에 관한 이용요금을 납부하실 경우, 정상 처리되지 않습니다.',
  '첫 수업일로부터 7일이 지나기 전에 입금해주세요.',
  '계좌이체를 진행한 후 입금완료 버튼을 눌러주세요.',
];

/**
 * Turns a rate into a percentage with at most two decimals: 0.075 becomes 750, then 7.5. Rounding
 * before the division removes floating-point tails, so 0.07 gives 7 and not 7.000000000000001.
 */
const percent = (rate: number) => Math.round(rate * 10_000) / 100;

export function PayUsageFeeStepView({
  step,
  stepSize,
  save,
  finish,
  leave,
  showToast,
}: RegistrationStepProps) {
  const navigation = useAppNavigation();
  const { form } = useRegistrationForm();
  const { matching, stored } = form;
  const issueAccount = useVirtualAccount({ save, showToast });
  const check = useDepositCheck({
    onArrived: finish,
    // Runs only when the server answered and the deal is not completed. A failed request calls
    // neither callback, so the tutor stays here and can press again.
    onMissing: () =>
      navigation.navigate('CheckingPaymentPage', { onComplete: finish, onClose: leave }),
  });
  // The || moves on from a missing or zero amount to the next source. A final 0 hides the row, so
  // no deduction of nothing is shown.
  const paidForTrial = matching.demoMatching?.paidUsageFee || matching.paidDemoUsageFee || 0;

  const reportDeposit = async () => {
    // The form gets a new account before the save that follows its issue. If that save failed, the
    // two numbers differ here, and the account must be stored before the deposit is asked about.
    // When this save fails too, the check is skipped.
    const isAccountStored = matching.vbankAccountNumber === stored?.vbankAccountNumber;
    if (isAccountStored || (await save(form))) await check();
  };

  // A reissue passes no follow-up to issueAccount, so the tutor stays on this step and sees the
  // new account from the form.
  return (
    <RegistrationStep
      step={step}
      stepSize={stepSize}
      title={'납부하실 금액을\n가상계좌로 입금해주세요'}
      button={{ title: '입금완료', onPress: reportDeposit }}
    >
      <Column style={styles.box}>
        <LabeledValueText label="첫 달 수업료">{Parser.won(matching.lessonFee)}</LabeledValueText>
        <LabeledValueText label="이용요금">
          {matching.usageFeeRate !== undefined &&
            `첫 달 수업료의 ${percent(matching.usageFeeRate)}%`}
        </LabeledValueText>
        {paidForTrial > 0 && (
          <LabeledValueText label="납부한 시범과외 이용요금" childrenStyle={styles.paid}>
            -{Parser.won(paidForTrial)}
          </LabeledValueText>
        )}
      </Column>
      <Column style={[styles.box, styles.due]}>
        <LabeledValueText
          label="납부하실 금액"
          labelStyle={styles.dueLabel}
          childrenStyle={styles.amount}
        >
          {Parser.won(matching.needPayFee)}
        </LabeledValueText>
      </Column>
      <VirtualAccountBox
        bankName={matching.vbankName}
        accountNumber={matching.vbankAccountNumber}
        holderLabel="계좌주"
        holder={matching.vbankAccountHolder || HOLDER}
        expireTime={matching.vbankExpireTime}
        copied="계좌번호를 복사했습니다."
        showToast={showToast}
        onReissue={() => issueAccount(form)}
      />
      <Box style={styles.notes} title="꼭 읽어주세요.">
        {notes.map((note) => (
          <DotText key={note}>{note}</DotText>
        ))}
      </Box>
    </RegistrationStep>
  );
}

const styles = {
  box: Style({ p: 16, g: 12, r: 8, b: 1, bColor: Color.Grayscale_2 }),
  paid: { color: Color.ZidudiVov },
  due: Style({ mt: 12, bgColor: Color.ZuzodiRizuz_L3, bColor: Color.ZuzodiRizuz_L3 }),
  dueLabel: { color: Color.Grayscale_8 },
  amount: Style({ t: 'h2-b', tColor: Color.ZuzodiRizuz_D2 }),
  notes: Style({ mt: 24 }),
};
