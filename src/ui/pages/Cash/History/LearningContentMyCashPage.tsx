/*
 * Shows the member's cash balance above three tabs with what was gained, spent and charged. The
 * balance comes from `useMyLearningContentCash`, while the screen's parameters can announce a
 * finished charge, which leads to a toast and to `cashMoved`. The page owns the toast and lends
 * `showToast` to the tabs. From the top part one button leads to the charge page and another to a
 * guide that fits the member's role.
 */
import { useEffect } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { settings } from '@/settings';
import { cashMoved, useMyLearningContentCash } from '@/state/hooks/useMyLearningContentCash';
import { useBusyWhile } from '@/state/queries/useBusyWhile';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Radius, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { ReloadLink } from '@/ui/components/loaders/ReloadLink';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';
import TabView from '@/ui/layouts/TabView';
import { Parser } from '@/utils/Parser';

import { LearningContentPurchaseHistoryListTab } from './LearningContentPurchaseHistoryListTab';
import { ChargeListTab, UsageListTab } from './moves';

/**
 * Stands outside the component, so the array and its tab components stay the same from one render
 * to the next.
 */
const tabs = [
  { name: '적립 내역', contentTab: ChargeListTab },
  { name: '사용 내역', contentTab: UsageListTab },
  { name: '캐시 충전 내역', contentTab: LearningContentPurchaseHistoryListTab },
];

/** What the member has to spend, where it came from and where it went. */
export default function LearningContentMyCashPage() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'LearningContentMyCashPage'>();
  const { isTutor } = useLoginUser();
  // `myCash` is compared with `undefined` below and not tested for truth, so a balance of 0 is
  // still shown as a number.
  const { myCash, missing } = useMyLearningContentCash();
  const { toast, showToast } = usePageToast();
  // Busy only while the balance is on its way: a failed load ends that, and `missing` is then
  // handed to the reload link beside the amount.
  useBusyWhile(!!missing && !missing.hasFailed);

  // Each charge opens the page anew, also with the same amount. A link brings texts.
  useEffect(() => {
    // The text "5000" becomes 5000. A missing amount becomes `NaN`, which is not greater than 0,
    // so no toast appears; the same goes for 0 and for text that is no number.
    const added = Number(params.addedCash);
    if (added > 0) showToast(`${Parser.numberWithCommas(added)} 캐시가 충전되었습니다.`);
    // Compared as text so that both `true` and "true" count; a plain truth test would also take
    // "false" from a link for a yes.
    if (String(params.needRefetch) === 'true') cashMoved();
  }, [params, showToast]);

  // Any falsy `isTutor` opens the guide for learners.
  const { cashForTutor, cashForLearners } = settings.guides;
  return (
    <PageView title="내 캐시" toast={toast} style={Layout.noPadding}>
      <Column style={styles.top}>
        <Row style={styles.card}>
          <VectorIcon name="won" size={24} color={Color.ZuzodiRizuz_D1} />
          <Text style={styles.cash}>{myCash !== undefined && Parser.numberWithCommas(myCash)}</Text>
          <ReloadLink {...missing} />
          <TextButton
            title="캐시 충전"
            isSmall
            onPress={() => navigation.navigate('LearningContentChargeCashPage')}
          />
        </Row>
        <DotText>우 상단의 캐시충전 버튼을 눌러 캐시를 구매하실 수 있어요.</DotText>
        <DotText>벨모과외에서 과외를 구하실 경우, 보너스 캐시를 지급해드려요.</DotText>
        <TextButton
          title="캐시 지급 안내"
          {...outline}
          isSmall
          style={styles.guide}
          onPress={() =>
            OpenCommonWebviewPage(navigation, { uri: isTutor ? cashForTutor : cashForLearners })
          }
        />
      </Column>
      <TabView tabItems={tabs} showToast={showToast} />
    </PageView>
  );
}

const styles = {
  top: Style({ px: 16, pt: 8, pb: 12, g: 4 }),
  card: Style({ g: 8, p: 16, mb: 8, r: Radius.lg, bgColor: Color.Grayscale_1 }),
  cash: Style({ layout: ['fit'], t: 'h1-b', tColor: Color.Grayscale_9 }),
  guide: Style({ self: 'start', mt: 4 }),
};
