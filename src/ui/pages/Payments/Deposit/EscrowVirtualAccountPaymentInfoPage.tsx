/*
 * Shows a parent the account for the fee and offers two actions: asking for a new account and
 * reporting that the money was sent. Neither relies on the screen alone. Both go through
 * `deposit.ask`, which reads the request again and hands the fresh copy to a callback as `now`,
 * and the callback picks the next step from the stage of that copy. `DepositFrame` gets a render
 * function, whose `transaction` feeds the amount, the account box and both buttons.
 */
import { useState } from 'react';

import { useAppState } from '@/platform/appState';
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import { paymentStageOf } from '@/rules/payment';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Radius, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Box } from '@/ui/components/layout/Box';
import { Column } from '@/ui/components/layout/Column';
import { ScrollView, Text } from '@/ui/components/native';
import { VirtualAccountBox } from '@/ui/components/payment/VirtualAccountBox';
import { DotText } from '@/ui/components/text/DotText';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { parseDate } from '@/utils/date';

import { AmountBox } from './AmountBox';
import { DepositFrame } from './DepositFrame';
import { depositParams } from '../openPayment';
import { openStage, reissueAccount } from '../shared/goOn';
import { useDeposit } from './useDeposit';

/**
 * The texts double as React keys in the list below, so no two of them may be alike.
 */
const notes = [
  '주식회사 오스트렐(벨모과외) 예금주명으로 토스페이먼츠(PG사)에 안전하게 보관됩니다.',
  '발급된 가상계좌는 일회용이므로, 다음 수업료를 이 계좌로 입금하지 않도록 유의부탁드립니다.',
  '위에 안내드린 결제 금액과 다른 금액을 입금할 경우 정상 처리되지 않습니다.',
  '수업료 입금 후 [입금 완료] 버튼을 눌러 주세요.',
];

/**
 * Without a date from `parseDate` the answer is false, so an account whose end is unknown is shown
 * as open, not as expired.
 */
const isPast = (time: string | undefined) => {
  const date = parseDate(time);
  return !!date && date < new Date();
};

interface AccountProps {
  transaction: EscrowTransaction;
  showToast: ShowToast;
  onReissue: () => void;
}

/**
 * The expiry is checked once per mount, in the initializer of `isExpired`. New props alone don't
 * repeat the check; that takes a new mount, which the page brings about through `key`.
 */
function Account({ transaction, showToast, onReissue }: AccountProps) {
  const { bankName, accountNumber, expireTime } = transaction;
  // One that runs out while it is read stays on screen, until the app comes back another time.
  const [isExpired] = useState(() => isPast(expireTime));
  if (isExpired) {
    return (
      <Column style={[styles.account, styles.expired]}>
        <Text style={styles.expiredText}>
          {'가상계좌가 만료되었습니다.\n가상계좌 번호를 재발급 해주세요.'}
        </Text>
        {/* On a phone whose clock is ahead it may still be good. */}
        <Text style={styles.expiredAccount}>{`${bankName ?? ''} ${accountNumber ?? ''}`}</Text>
        <TextButton title="가상계좌 재발급" isSmall onPress={onReissue} />
      </Column>
    );
  }
  return (
    <VirtualAccountBox
      bankName={bankName}
      accountNumber={accountNumber}
      holderLabel="예금주"
      holder="주식회사 오스트렐"
      expireTime={expireTime}
      copied="계좌번호를 복사했어요."
      showToast={showToast}
      onReissue={onReissue}
      style={styles.account}
    />
  );
}

/** The account into which a parent transfers the fee. */
export default function EscrowVirtualAccountPaymentInfoPage() {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { toast, showToast } = usePageToast();
  const deposit = useDeposit(showToast);
  // Needed only for the key of `Account`. The key joins the expiry time and this state, so either
  // a reissued account or a change of the app state mounts the box anew and checks the expiry
  // again.
  const appState = useAppState();

  // The fresh copy decides whether a new account may still be asked for, while the request on
  // screen is what gets reissued. Once the stage is 'paid' there is only a toast, and the page
  // stays.
  const reissue = (request: EscrowTransaction) =>
    deposit.ask((now) =>
      paymentStageOf(now) === 'paid'
        ? showToast('입금처리가 완료되어 재발급을 받을 수 없는 계좌입니다.')
        : reissueAccount(navigation, request),
    );

  const report = (request: EscrowTransaction) =>
    deposit.ask(async (now) => {
      // The stage may have moved since the page was drawn, so it is taken from `now`. A paid
      // request leaves at once for its own page, and nothing is reported for it.
      const stage = paymentStageOf(now);
      if (stage === 'paid') return openStage(navigation, now);
      // At 'account' and 'deposit' nothing is sent and the parent goes straight on to the check
      // page. Any other stage that gets here has to be reported first.
      if (stage !== 'account' && stage !== 'deposit') {
        // `ask` returns before it calls back when nobody is logged in, which is why `user` is
        // taken as present here.
        const ids = { userId: user!.id, transactionId: now.id! };
        const answer = await EscrowLessonClassApiService.sendPaymentComplete(ids);
        // A failed report ends here with its reason in a toast, so the parent stays on this page
        // and can press again.
        if (!answer.isSuccess) return sayRefusal(answer, showToast);
      }
      // `replace` takes this page off the stack, so going back from the check page doesn't return
      // to the account.
      navigation.replace('EscrowCheckPaymentByParentPage', depositParams(request));
    });

  return (
    <DepositFrame deposit={deposit} toast={toast}>
      {(transaction) => (
        <>
          <ScrollView style={Layout.fit} contentContainerStyle={styles.content}>
            <Text role="heading" aria-level={1} style={styles.title}>
              아래 가상계좌로 수업료를 입금해주세요
            </Text>
            <Text style={styles.text}>
              {
                '입금하신 수업료는 수업 전까지 안전하게 보관한 후\n수업이 완료될 때마다 선생님에게 정산해드릴게요.'
              }
            </Text>
            <AmountBox transaction={transaction} />
            <Account
              key={`${transaction.expireTime} ${appState}`}
              transaction={transaction}
              showToast={showToast}
              onReissue={() => void reissue(transaction)}
            />
            <Box style={styles.notes} title="꼭 읽어주세요!">
              {notes.map((note) => (
                <DotText key={note}>{note}</DotText>
              ))}
            </Box>
          </ScrollView>
          <TextButton
            title="입금 완료"
            style={styles.footer}
            buttonStyle={styles.button}
            onPress={() => void report(transaction)}
          />
        </>
      )}
    </DepositFrame>
  );
}

const styles = {
  content: Style({ px: 16, pt: 8, pb: 32 }),
  title: Style({ t: 'h1-b', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', mt: 8, tColor: Color.Grayscale_6 }),
  account: Style({ mt: 8, bgColor: Color.ZuzodiRizuz_L3, bColor: Color.ZuzodiRizuz_L3 }),
  expired: Style({ item: 'center', p: 16, g: 12, r: Radius.md }),
  expiredText: Style({ t: 'b1-m', tx: 'center', tColor: Color.Grayscale_8 }),
  expiredAccount: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
  notes: Style({ mt: 24 }),
  footer: Style({ px: 16, pt: 8, pb: 16 }),
  button: Style({ h: 48 }),
};
