/*
 * Tells that a page is still to come, and leads back to the page before it, or to MainPage when
 * there is none to go back to.
 */
import { useAppNavigation } from '@/platform/navigation';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageMessage } from '@/ui/components/layout/PageMessage';

export default function UnbuiltPage() {
  const navigation = useAppNavigation();
  const leave = () =>
    navigation.canGoBack() ? navigation.goBack() : navigation.resetTo('MainPage');
  return (
    <PageMessage
      title="준비 중인 화면이에요"
      text={'조금만 기다려 주세요.\n곧 만나보실 수 있어요.'}
    >
      <TextButton title="돌아가기" onPress={leave} />
    </PageMessage>
  );
}
