/*
 * Tells the tutor to complete a one-time identity check with the payment provider, which arrives
 * as a message outside the app. The page does not check whether that has happened. The close icon
 * and the button at the bottom do the same thing: they pass the opener a function that closes the
 * page, and the opener goes on from there.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useScreenSize } from '@/platform/screen';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';

const TEXT =
  '수업료 정산은 토스페이먼츠를 통해 안전하게 처리됩니다.\n\n정산을 위해 토스페이먼츠 정책에 따라 최초 1회 본인 인증이 필요합니다. 알림톡을 받으시면 인증을 진행해 주세요.\n(*알림톡 발송이 다소 지연될 수 있습니다.)';
/**
 * Width divided by height of the guide picture. It has to change along with the picture, or the
 * picture is given a box of the wrong shape.
 */
const PICTURE_RATIO = 0.9857;

/** Before the first settlement the payment provider checks who the tutor is, outside the app. */
export default function EscrowPaymentTossAuthGuidePage() {
  const navigation = useAppNavigation();
  const { onComplete } = useScreenParams<'EscrowPaymentTossAuthGuidePage'>();
  // Takes off the 15 of padding on either side of the body. A screen 390 wide gives a picture 360
  // wide and 360 / 0.9857, or about 365, high.
  const width = useScreenSize().width - 30;
  // goBack is handed over uncalled, so the opener sets the order: the account step closes this
  // page first and then moves on.
  const finish = () => onComplete?.(navigation.goBack);
  return (
    <PageView style={styles.page}>
      <HeaderAction icon="close" name="닫기" onPress={finish} />
      <ScrollView contentContainerStyle={styles.body}>
        <VectorIcon name="shield-checkmark" size={48} color={Color.ZuzodiRizuz} />
        <Text role="heading" aria-level={2} style={styles.title}>
          본인인증을 진행해주세요
        </Text>
        <Text style={styles.text}>{TEXT}</Text>
        <SizedImage
          source={AppAssets.images.large_images.escrow_payment_toss_auth_guide}
          width={width}
          height={width / PICTURE_RATIO}
        />
      </ScrollView>
      <TextButton title="확인" style={styles.button} onPress={finish} />
    </PageView>
  );
}

const styles = {
  page: { padding: 0 },
  body: Style({ item: 'center', px: 15, pt: 16, pb: 24 }),
  title: Style({ t: 'h2-b', mt: 16, tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', mt: 12, mb: 24, tColor: Color.Grayscale_6 }),
  button: Style({ px: 16, pt: 12, pb: 16 }),
};
