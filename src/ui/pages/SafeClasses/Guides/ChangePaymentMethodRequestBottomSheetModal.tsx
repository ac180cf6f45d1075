/*
 * Tells the parent that the tutor was asked again; the sheet sends nothing itself, and its one
 * button goes back.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PictureSheet } from '@/ui/components/sheets/PictureSheet';

/** The tutor was asked once more, for lessons that are paid directly. */
export default function ChangePaymentMethodRequestBottomSheetModal() {
  const navigation = useAppNavigation();
  // Without a name the title would begin with the space that follows it; trimStart takes that
  // away, so it opens with "선생님께".
  const { tutorName = '' } = useScreenParams<'ChangePaymentMethodRequestBottomSheetModal'>();
  return (
    <PictureSheet
      picture={AppAssets.images.illustration._100.send}
      title={`${tutorName} 선생님께\n다시 상담을 요청했어요!`.trimStart()}
      description={
        '선생님께 요청했던 안심결제 공고를\n직접결제 공고로 복사한 후,\n이 직접결제 공고로 선생님께 상담을 요청했어요.'
      }
      buttons={
        <TextButton title="확인" {...quiet} style={Layout.fit} onPress={navigation.goBack} />
      }
    />
  );
}
