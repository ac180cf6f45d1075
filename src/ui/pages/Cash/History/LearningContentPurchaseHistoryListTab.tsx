/*
 * Lists a member's cash purchases, one row for each charge. The tab hands HistoryList the service
 * call that loads them, the captions, an empty view and renderRow, which wraps a charge in Charge.
 * Charge looks up the wording and colour for its state, and while the deposit is awaited it also
 * shows the virtual account to pay into. Copying the account number reports through the showToast
 * that the tab was given.
 */
import { useCallback } from 'react';

import type { LearningContentCashCharge } from '@/records/learningContent';
import { UsageHistoryApiService } from '@/services/UsageHistoryApiService';
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { HistoryRow } from '@/ui/components/lists/HistoryRow';
import { Text } from '@/ui/components/native';
import { useCopyText } from '@/ui/components/toast/useCopyText';
import type { TabBodyProps } from '@/ui/layouts/TabView';

import { HistoryList } from './HistoryList';
import { signedCash } from './signedCash';

const states = {
  waiting: { text: ' 입금 확인 중 ', color: Color.ZuzodiRizuz_D1 },
  complete: { text: ' 결제 완료 ', color: Color.Grayscale_7 },
  cancel: { text: ' 결제 취소 ', color: Color.ZidudiVov },
};
/**
 * Reads like waiting, but in grey. Charge tests for 'waiting' itself, so a charge that falls back
 * to this shows no account to pay into.
 */
const otherState = { ...states.waiting, color: Color.Grayscale_7 };

/**
 * The cast only satisfies the type checker: an undefined or unlisted state finds no entry, and ??
 * then gives otherState, so text and color can be taken out without a check.
 */
const stateOf = (state: string | undefined) => states[state as keyof typeof states] ?? otherState;

interface Props extends TabBodyProps {
  charge: LearningContentCashCharge;
}

function Charge({ charge, showToast }: Props) {
  // The defaults keep the word "undefined" out of the account line. The copy button takes the
  // number alone, without the bank's name.
  const { createdAt, cash, state, vbankName = '', vbankAccountNumber = '' } = charge;
  const copy = useCopyText(showToast);
  const { text, color } = stateOf(state);
  return (
    <Column>
      <HistoryRow createdAt={createdAt} amount={signedCash(cash, '+')}>
        <Text style={{ color }}>{text}</Text>
      </HistoryRow>
      {state === 'waiting' && (
        <Row style={styles.account}>
          <Column style={styles.texts}>
            <Text style={styles.label}>입금 가상계좌</Text>
            <Text style={styles.number}>{`${vbankName} ${vbankAccountNumber}`}</Text>
          </Column>
          <TextButton
            title="복사"
            isSmall
            onPress={() => void copy(vbankAccountNumber, '계좌번호를 복사했습니다.')}
          />
        </Row>
      )}
    </Column>
  );
}

/** What the member has ordered on the web site. */
export function LearningContentPurchaseHistoryListTab({ showToast }: TabBodyProps) {
  // Stays the same function until showToast changes, so a new render of the tab alone gives
  // HistoryList no new renderRow.
  const renderRow = useCallback(
    (charge: LearningContentCashCharge) => <Charge charge={charge} showToast={showToast} />,
    [showToast],
  );
  return (
    <HistoryList
      kind="charge"
      load={UsageHistoryApiService.GetLearningContentPaymentHistory}
      captions={['충전일', '결제 현황', '캐시']}
      renderRow={renderRow}
      empty={
        <EmptyView
          picture={AppAssets.images.illustration._80.no_cash}
          title="학습자료 충전내역이 없어요"
          text={'학습자료 캐시로 다양한 자료와 혜택을\n받아보실 수 있어요.'}
        />
      }
    />
  );
}

const styles = {
  account: Style({ mx: 16, my: 8, p: 12, g: 12, r: Radius.md, bgColor: Color.Grayscale_1 }),
  texts: Style({ layout: ['fit'], g: 2 }),
  label: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  number: Style({ t: 'b2-m', tColor: Color.Grayscale_9 }),
};
