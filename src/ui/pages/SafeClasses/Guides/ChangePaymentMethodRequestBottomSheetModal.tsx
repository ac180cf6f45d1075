import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { quiet } from '@/ui/components/buttons/looks';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

/** The tutor was asked once more, for lessons that are paid directly. */
export default function ChangePaymentMethodRequestBottomSheetModal() {
  const navigation = useAppNavigation();
  const { tutorName = '' } = useScreenParams<'ChangePaymentMethodRequestBottomSheetModal'>();
  return (
    <BottomSheet contentContainerStyle={styles.body}>
      <SizedImage source={AppAssets.images.illustration._100.send} size={100} />
      <Text role="heading" aria-level={1} style={styles.title}>
        {`${tutorName} 선생님께\n다시 상담을 요청했어요!`.trimStart()}
      </Text>
      <Text style={styles.text}>
        {
          '선생님께 요청했던 안심결제 공고를\n직접결제 공고로 복사한 후,\n이 직접결제 공고로 선생님께 상담을 요청했어요.'
        }
      </Text>
      <TextButton title="확인" {...quiet} style={styles.button} onPress={navigation.goBack} />
    </BottomSheet>
  );
}

const styles = {
  body: Style({ item: 'center', px: 16, pt: 32, pb: 16, g: 12 }),
  title: Style({ t: 'h2-m', tx: 'center', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_6 }),
  button: Style({ self: 'stretch', mt: 12 }),
};
