import { useAppNavigation } from '@/platform/navigation';
import { Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { goAuthenticationPage } from '@/ui/pages/Authentication';
import { quiet } from '@/ui/components/buttons/looks';

import { WelcomeSheet } from './WelcomeSheet';

export default function SignupCompleteTutorModal() {
  const navigation = useAppNavigation();
  const verify = () => {
    navigation.goBack();
    goAuthenticationPage(navigation, { initialTabIndex: 0 });
  };
  return (
    <WelcomeSheet
      picture={AppAssets.images.illustration._100.certified}
      title="신원 및 학력인증"
      text="신원 및 학력인증을 완료하면 과외를 제안할 수 있어요!"
    >
      <TextButton {...quiet} title="다음에" style={{ width: 100 }} onPress={navigation.goBack} />
      <TextButton title="완전인증 바로가기" style={Layout.fit} onPress={verify} />
    </WelcomeSheet>
  );
}
