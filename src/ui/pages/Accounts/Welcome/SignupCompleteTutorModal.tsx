/*
 * Invites a new tutor to verify identity and education, and leads from the sheet to the checks tab
 * of the authentication page.
 */
import { useAppNavigation } from '@/platform/navigation';
import { AppAssets } from '@/theme/assets';
import { InvitationButtons, PictureSheet } from '@/ui/components/sheets/PictureSheet';
import { goAuthenticationPage } from '@/ui/pages/Authentication';
import { authenticationTab } from '@/utils/tabs';

export default function SignupCompleteTutorModal() {
  const navigation = useAppNavigation();
  const verify = () => {
    // The sheet is closed first, so that coming back from the authentication page does not land on
    // it again.
    navigation.goBack();
    goAuthenticationPage(navigation, { initialTabIndex: authenticationTab.checks });
  };
  return (
    <PictureSheet
      picture={AppAssets.images.illustration._100.certified}
      title="신원 및 학력인증"
      description="신원 및 학력인증을 완료하면 과외를 제안할 수 있어요!"
      closesBy="touch"
      buttons={<InvitationButtons title="완전인증 바로가기" onPress={verify} />}
    />
  );
}
