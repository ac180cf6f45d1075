import { useAppNavigation } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import { askedItems, paymentStageOf } from '@/rules/payment';
import { settings } from '@/settings';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { outline } from '@/ui/components/buttons/looks';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { LessonClassInfoItem } from '@/ui/components/lessons/LessonClassInfoItem';
import { LessonMakeUpSessionInfoItem } from '@/ui/components/lessons/LessonMakeUpSessionInfoItem';
import { PromiseRows } from '@/ui/components/lessons/PromiseRows';
import { promises } from '@/ui/components/lessons/promises';
import { ScrollView, Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { Utility } from '@/utils/Utility';

import { DepositFrame } from './DepositFrame';
import { depositParams } from '../openPayment';
import { openStage } from '../shared/goOn';
import { useDeposit } from './useDeposit';

function Lessons({ transaction }: { transaction: EscrowTransaction }) {
  const { class_, sessions } = transaction;
  if (sessions?.length) return <LessonMakeUpSessionInfoItem class_={class_} sessions={sessions} />;
  const asked = askedItems(transaction);
  return asked.map(({ id, class_: one, plan }, index) => (
    <Column key={id} style={styles.class}>
      <Text role="heading" aria-level={2} style={styles.subtitle}>
        {asked.length > 1 ? `수업 ${index + 1}` : '수업정보'}
      </Text>
      <LessonClassInfoItem class_={{ ...one, plan }} />
    </Column>
  ));
}

const small = { ...outline, isSmall: true, style: Layout.fit };

/** The transfer is on its way. The parent may ask by hand whether it has arrived. */
export default function EscrowCheckPaymentByParentPage() {
  const navigation = useAppNavigation();
  const { toast, showToast } = usePageToast();
  const deposit = useDeposit(showToast);

  const refresh = () =>
    void deposit.ask((now) =>
      paymentStageOf(now) === 'paid'
        ? openStage(navigation, now)
        : showToast('입금 확인 중입니다.'),
    );
  const showAccount = () =>
    void deposit.ask((now) =>
      paymentStageOf(now) === 'paid'
        ? openStage(navigation, now)
        : navigation.replace('EscrowVirtualAccountPaymentInfoPage', depositParams(now)),
    );

  return (
    <>
      <HeaderAction icon="close" name="닫기" onPress={navigation.goBack} />
      <DepositFrame deposit={deposit} toast={toast}>
        {(transaction) => (
          <>
            <ScrollView style={Layout.fit} contentContainerStyle={styles.content}>
              <Column style={styles.top}>
                <SizedImage source={AppAssets.images.illustration._80.searching} size={80} />
                <Text role="heading" aria-level={1} style={styles.title}>
                  입금내역을 확인 중이에요
                </Text>
                <Text style={styles.text}>
                  {
                    '수업료 납부 10분 후에 새로고침을 해도\n이 화면이 노출되는 경우, 고객센터에 문의해주세요.'
                  }
                </Text>
              </Column>
              <ButtonRow>
                <TextButton
                  {...small}
                  title="고객센터 문의하기"
                  onPress={() => Utility.OpenURL(settings.customerCentre)}
                />
                <TextButton {...small} title="가상계좌 다시보기" onPress={showAccount} />
              </ButtonRow>
              <Lessons transaction={transaction} />
              <Text style={[styles.subtitle, styles.promise]}>
                {'수업료 입금이 확인된 후,\n안심결제 수업이 시작되면!'}
              </Text>
              <Column style={styles.promises}>
                <PromiseRows rows={promises('첫 달 과외비의 0.5%를 페이백 해드려요.')} />
              </Column>
            </ScrollView>
            <TextButton
              title="새로고침"
              buttonColor={Color.Grayscale_2}
              textColor={Color.Grayscale_7}
              style={styles.footer}
              onPress={refresh}
            />
          </>
        )}
      </DepositFrame>
    </>
  );
}

const styles = {
  content: Style({ px: 16, pt: 24, pb: 24, g: 24 }),
  top: Style({ item: 'center', g: 8 }),
  title: Style({ t: 'h1-b', tx: 'center', mt: 8, tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
  class: Style({ g: 12 }),
  subtitle: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  promise: Style({ tx: 'center', mt: 8 }),
  promises: Style({ mt: -8, g: 8 }),
  footer: Style({ px: 16, pt: 8, pb: 16 }),
};
