import type { ReactNode } from 'react';

import { device } from '@/platform/device';
import { useAppNavigation } from '@/platform/navigation';
import { LearningContentApiService } from '@/services/LearningContentApiService';
import { MEMBERSHIP } from '@/state/hooks/useMembership';
import { cashMoved } from '@/state/hooks/useMyLearningContentCash';
import { queryClient } from '@/state/queryClient';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { UnderlineTextButton } from '@/ui/components/buttons/UnderlineTextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { ScrollView, Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { Parser } from '@/utils/Parser';

const Strong = ({ children }: { children: ReactNode }) => (
  <Text style={styles.strong}>{children}</Text>
);

/** Sells a year with all files for members. */
export default function MemberPassPurchasePage() {
  const navigation = useAppNavigation();
  const userId = useLoginUser().user?.id;
  const { toast, showToast } = usePageToast();
  const { data: price = 0, missing } = useSyncQuery(
    ['membership_price', userId],
    async ({ signal }) => {
      const answer = await LearningContentApiService.getMembershipPrice(
        userId!,
        device.systemName,
        signal,
      );
      return answer.isSuccess ? (answer.price ?? 0) : refused(answer);
    },
    { enabled: userId !== undefined },
  );

  const pay = () =>
    navigation.navigate('InicisPaymentPage', {
      payment: 'Card',
      type: 'learning_content_membership',
      productName: '멤버십 이용권',
      price,
      onComplete({ is_success, message }) {
        if (is_success !== 1) return message && showToast(message);
        // The pass brings cash, and opens the files for members.
        cashMoved();
        void queryClient.invalidateQueries({ queryKey: [MEMBERSHIP] });
      },
    });

  return (
    <PageView toast={toast} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Section title="멤버십전용 이용권 안내">
          <DotText>멤버십전용 자료를 1년 동안 무제한으로 볼 수 있는 이용권이에요.</DotText>
          <DotText>
            사용 기간은 <Strong>결제일로부터 1년</Strong>이며, 사용 기간 내에 벨모과외에서 과외를
            구할 경우 20만원을 돌려드려요.
          </DotText>
          <DotText>학습자료 찾기에서 사용 가능한 10만원의 캐시를 드려요.</DotText>
        </Section>
        <Section title="결제 방법">
          <TextButton
            title="신용/체크카드"
            isOutline
            buttonColor={Color.Grayscale_3}
            textColor={Color.Grayscale_50}
            buttonStyle={styles.square}
            disabled={price <= 0}
            onPress={pay}
          />
          <Row style={styles.price}>
            <Text style={styles.label}>결제금액</Text>
            <Row style={styles.amount}>
              {missing?.hasFailed && (
                <UnderlineTextButton title="다시 불러오기" onPress={() => void missing.reload()} />
              )}
              <Text style={styles.won}>{Parser.won(price)}</Text>
            </Row>
          </Row>
        </Section>
      </ScrollView>
    </PageView>
  );
}

const styles = {
  page: [Layout.noPadding, { backgroundColor: Color.Grayscale_1 }],
  content: Style({ g: 8 }),
  strong: { color: Color.ZuzodiRizuz_D1 },
  square: { borderRadius: 0 },
  price: Style({ flex: 'between', p: 16, r: 8, bgColor: Color.Grayscale_1 }),
  label: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  amount: Style({ g: 12 }),
  won: Style({ t: 'h2-b', tColor: Color.ZuzodiRizuz }),
};
