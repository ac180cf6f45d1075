import { useScreenParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageMessage } from '@/ui/components/layout/PageMessage';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { sameId } from '@/utils/ids';

import { LessonTutorDetail } from '../Body/LessonTutorDetail';
import { BookmarkCount, BottomBar } from './BottomBar';
import { HeaderButtons } from './HeaderButtons';
import { useTutorDetail } from './useTutorDetail';

/** An introduction as others see it; its tutor comes here for a preview. */
export default function LessonTutorDetailPage() {
  const { lessonTutor } = useScreenParams<'LessonTutorDetailPage'>();
  const { user: viewer, isTuteeParent } = useLoginUser({ required: false });
  const { toast, showToast } = usePageToast();
  const tutorId = lessonTutor?.id;
  const { tutor, hasFailed, reload } = useTutorDetail(tutorId, viewer?.id, { isReady: !!viewer });

  if (tutorId === undefined) return <MissingPage />;
  const isVisitor = isTuteeParent && !sameId(viewer?.id, tutor?.user?.id);
  return (
    <PageView title="선생님 소개서" toast={toast} toastPosition={toastPosition} style={page}>
      {tutor && <LessonTutorDetail tutor={tutor} showToast={showToast} />}
      {tutor && <HeaderButtons tutor={tutor} showToast={showToast} />}
      {isVisitor && <BottomBar tutorId={tutorId} tutor={tutor} showToast={showToast} />}
      {tutor && !isVisitor && <BookmarkCount>{tutor.bookmarkCount}</BookmarkCount>}
      {hasFailed && (
        <PageMessage
          title="소개서를 불러오지 못했어요"
          text={'인터넷 연결을 확인하고\n다시 시도해 주세요.'}
        >
          <TextButton title="다시 시도" onPress={() => void reload()} />
        </PageMessage>
      )}
    </PageView>
  );
}

const toastPosition = { b: 60 };
const page = Style({ p: 0 });
