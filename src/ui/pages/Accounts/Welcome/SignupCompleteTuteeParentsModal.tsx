import { useAppNavigation } from '@/platform/navigation';
import { Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { quiet } from '@/ui/components/buttons/looks';

import { WelcomeSheet } from './WelcomeSheet';

export default function SignupCompleteTuteeParentsModal() {
  const navigation = useAppNavigation();
  return (
    <WelcomeSheet
      picture={AppAssets.images.illustration.highfive}
      title="가입을 축하드려요!"
      text="과외 선생님 찾기 메뉴의 [과외 모집공고 관리]화면에서 공고를 등록하시면 선생님들에게 맞춤 과외 제안을 받아 보실 수 있어요."
    >
      <TextButton {...quiet} title="확인" style={Layout.fit} onPress={navigation.goBack} />
    </WelcomeSheet>
  );
}
