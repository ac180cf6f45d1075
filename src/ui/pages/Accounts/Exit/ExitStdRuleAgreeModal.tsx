import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import { quiet } from '@/ui/components/buttons/looks';

/** Asks a member back who leaves the standard rules without agreeing to them. */
export default function ExitStdRuleAgreeModal() {
  const { goBack } = useAppNavigation();
  const { onCancel } = useCheckedParams<'ExitStdRuleAgreeModal'>();
  const leave = () => {
    goBack();
    onCancel?.();
  };
  return (
    <BottomSheet backButtonEnabled={false} contentContainerStyle={styles.body}>
      <SizedImage source={AppAssets.images.illustration.noReport} size={100} style={styles.image} />
      <Text role="heading" aria-level={1} style={styles.title}>
        정말 화면을 나가시겠어요?
      </Text>
      <Text style={styles.text}>
        {
          '과외 서비스 이용을 위한 필수 이용약관인\n벨모과외 표준규정에 동의하지 않으면\n과외 매칭 기능을 이용하실 수 없어요.'
        }
      </Text>
      <TextButton {...quiet} title="나가기" onPress={leave} />
      <TextButton title="표준규정 다시 확인하기" style={styles.back} onPress={goBack} />
    </BottomSheet>
  );
}

const styles = {
  body: Style({ px: 16, pt: 24, pb: 8 }),
  image: { alignSelf: 'center' },
  title: Style({ t: 'h2-b', tx: 'center', mt: 16, tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', mt: 8, mb: 24, tColor: Color.Grayscale_6 }),
  back: { marginTop: 8 },
} as const;
