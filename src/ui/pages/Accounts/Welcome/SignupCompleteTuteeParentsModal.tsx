/*
 * Congratulates a new member in a sheet that says where to post a request for a tutor; the confirm
 * button only goes back, so the screen below the sheet is shown again and nothing is stored.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PictureSheet } from '@/ui/components/sheets/PictureSheet';

export default function SignupCompleteTuteeParentsModal() {
  const navigation = useAppNavigation();
  return (
    <PictureSheet
      picture={AppAssets.images.illustration.highfive}
      title="가입을 축하드려요!"
      description="과외 선생님 찾기 메뉴의 [과외 모집공고 관리]화면에서 공고를 등록하시면 선생님들에게 맞춤 과외 제안을 받아 보실 수 있어요."
      closesBy="touch"
      buttons={
        <TextButton {...quiet} title="확인" style={Layout.fit} onPress={navigation.goBack} />
      }
    />
  );
}
