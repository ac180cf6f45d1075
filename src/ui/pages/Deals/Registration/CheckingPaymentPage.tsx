/*
 * Shows that a payment is still being looked for, and lets the tutor ask again. The refresh button
 * runs the check; once the deposit has arrived, the matching goes to onComplete and the page goes
 * back. Leaving by the page's own back handling calls onClose instead, which is up to the page
 * that opened this one.
 */
import { useLayoutEffect } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useScreenSize } from '@/platform/screen';
import { settings } from '@/settings';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Box } from '@/ui/components/layout/Box';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { Utility } from '@/utils/Utility';

import { useDepositCheck } from './useDepositCheck';

/** The tutor has paid, and the server has not heard of it yet. */
export default function CheckingPaymentPage() {
  const navigation = useAppNavigation();
  const { onComplete, onClose } = useScreenParams<'CheckingPaymentPage'>();
  // The space above the picture grows with the screen: at a height of 800 it is 112. That is why
  // it is set inline and not among the styles.
  const { height } = useScreenSize();
  const check = useDepositCheck({
    onArrived(matching) {
      // The opener gets the matching first, while this page is still there, and only then is the
      // page left.
      onComplete?.(matching);
      navigation.goBack();
    },
  });

  // Whoever has paid is done with the registration beneath, too.
  useLayoutEffect(() => {
    // As a layout effect this is in place before the page is painted. It runs again when onClose
    // changes, since the handler would otherwise keep calling the old one.
    navigation.setOptions({
      onGoBack() {
        onClose?.();
        return true;
      },
    });
  }, [navigation, onClose]);

  // The help text and the refresh button stand outside the scroll view, so they stay in sight when
  // the text above has to scroll.
  return (
    <PageView>
      <ScrollView
        style={Layout.fit}
        contentContainerStyle={[styles.body, { paddingTop: height * 0.14 }]}
      >
        <SizedImage source={AppAssets.images.illustration._80.searching} size={80} />
        <Text role="heading" aria-level={2} style={styles.title}>
          입금내역을 확인하고 있어요
        </Text>
        <Text style={styles.text}>10분 후에 이 화면을 다시 확인해주세요.</Text>
      </ScrollView>
      <Box style={styles.help}>
        <Text style={styles.helpText}>
          이용요금 납부 후 10분 뒤에도 이 화면이 노출되는 경우 고객센터에 문의해주세요.
        </Text>
        <TextButton
          {...outline}
          isSmall
          title="고객센터 문의하기"
          onPress={() => Utility.OpenURL(settings.customerCentre)}
        />
      </Box>
      <TextButton
        title="새로고침"
        buttonColor={Color.Grayscale_2}
        textColor={Color.Grayscale_7}
        onPress={() => void check()}
      />
    </PageView>
  );
}

const styles = {
  body: Style({ item: 'center', pb: 24 }),
  title: Style({ t: 'h2-m', tx: 'center', mt: 16, tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  help: Style({ item: 'center', mb: 16 }),
  helpText: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
};
