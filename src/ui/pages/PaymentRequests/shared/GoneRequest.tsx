import { useAppNavigation } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageMessage } from '@/ui/components/layout/PageMessage';
import { goMyLessonListPage } from '@/ui/hooks/goMyLessonListPage';

/** For a request for money that the server has no more. Another may have taken its place. */
export function GoneRequest({ reason }: { reason: string }) {
  const navigation = useAppNavigation();
  const { isTutor } = useLoginUser({ required: false });
  function openLessons() {
    navigation.goBack();
    goMyLessonListPage(navigation, { mainTab: 'escrow', subTab: 'wait_payment' });
  }
  return (
    <PageMessage
      title={reason}
      text={`${isTutor ? '' : '선생님이 '}다시 요청한 수업료는\n내 수업에서 확인할 수 있어요.`}
    >
      <TextButton title="내 수업 보기" onPress={openLessons} />
    </PageMessage>
  );
}
