/*
 * Shows two cards on how to come by cash: registering a lesson that was found here, or charging on
 * the web site. Nothing is bought on this page; its button merely goes back. While it is open it
 * uses the balance query, and on leaving it calls `cashMoved`.
 */
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { cashMoved, useMyLearningContentCash } from '@/state/hooks/useMyLearningContentCash';
import { Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';

import { WayCard } from '../WayCard';

const { diamond, cashback } = AppAssets.images.illustration._60;

/** How a member comes by more cash. */
export default function LearningContentChargeCashPage() {
  const navigation = useAppNavigation();
  // Who comes here from the web site goes back to the balance as it is now.
  useMyLearningContentCash();
  // Returns `cashMoved` as the cleanup and does not call it here, so it runs when the page goes
  // away and not when it opens. Calling it inside the arrow would turn that round.
  useEffect(() => cashMoved, []);
  return (
    <PageView title="캐시 충전" style={Layout.noPadding}>
      <ScrollView contentContainerStyle={styles.content}>
        <WayCard
          picture={diamond}
          badge="캐시 충전방법 1"
          title="과외 성사 등록"
          question="벨모과외에서 과외를 구했다면?"
          text={'벨모과외에서 성사등록을 진행해주시면\n이용요금의 5%를 적립해드려요.'}
        />
        <WayCard
          picture={cashback}
          badge="캐시 충전방법 2"
          title="캐시 직접 충전"
          question="캐시를 추가로 충전하고 싶다면?"
          text="벨모과외 웹사이트에서 충전할 수 있어요."
        />
      </ScrollView>
      <TextButton title="확인" {...quiet} style={styles.button} onPress={navigation.goBack} />
    </PageView>
  );
}

const styles = {
  content: Style({ p: 16, g: 16 }),
  button: Style({ px: 16, py: 12 }),
};
