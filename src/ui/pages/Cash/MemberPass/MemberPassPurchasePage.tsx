/*
 * Offers the one-year pass, shows its price and starts the card payment. The price, the member's
 * access and the payment come from useMemberPass, which is given showToast so that the message of
 * a failed payment appears on this page. Once the member has access, a section at the top says so,
 * but the pay button stays usable.
 */
import type { ReactNode } from 'react';

import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { ReloadLink } from '@/ui/components/loaders/ReloadLink';
import { PageView } from '@/ui/components/layout/PageView';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { ScrollView, Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { Parser } from '@/utils/Parser';

import { useMemberPass } from './useMemberPass';

const Strong = ({ children }: { children: ReactNode }) => (
  <Text style={styles.strong}>{children}</Text>
);

/**
 * Shown after a payment made while this page is open. isPaid is state of the mounted page, so a
 * later visit goes by the membership level and shows the wording of open instead.
 */
const bought = {
  title: '이용권을 결제했어요',
  text: '결제일로부터 1년 동안 멤버십전용 자료를 모두 볼 수 있어요.',
};
const open = {
  title: '멤버십전용 자료를 모두 볼 수 있어요',
  text: '이용권을 새로 결제하지 않으셔도 돼요.',
};

/** Sells a year with all files for members. */
export default function MemberPassPurchasePage() {
  const { toast, showToast } = usePageToast();
  // pay looks the membership up again before anything else: if that fails it stops, without a
  // level it opens the payment page, and with one, or after a payment here, a dialog asks first.
  // isOpen is true as soon as isPaid is, so the section appears without waiting for the new level.
  const { price, missing, isPaid, isOpen, pay } = useMemberPass(showToast);
  // price is 0 until it has loaded, and the button is disabled at 0 so that no payment starts
  // without a real amount. missing may be undefined; spreading it then gives ReloadLink no props.
  return (
    <PageView toast={toast} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        {isOpen && (
          <Section>
            <PictureRow
              picture={AppAssets.images.category.membership}
              size={40}
              {...(isPaid ? bought : open)}
            />
          </Section>
        )}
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
            onPress={() => void pay()}
          />
          <Row style={styles.price}>
            <Text style={styles.label}>결제금액</Text>
            <Row style={styles.amount}>
              <ReloadLink {...missing} />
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
