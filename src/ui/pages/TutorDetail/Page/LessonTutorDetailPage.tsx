/*
 * Lays out the full page of a tutor's introduction. The params give the id, and useTutorDetail
 * gives first what a list knew and then the loaded tutor. Each part waits for as much as it needs:
 * the body takes the early record, the header buttons and the bookmark count want the loaded one,
 * and the bottom bar mounts without waiting for it.
 */
import { useScreenParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { useGoesWhenBlocked } from '@/ui/hooks/useGoesWhenBlocked';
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
  // Holds the request back until the viewer is there, whose id is sent along with it.
  const { tutor, known, missing } = useTutorDetail(tutorId, viewer?.id, { isReady: !!viewer });
  useGoesWhenBlocked(tutor?.user);

  // From here on tutorId is defined, as BottomBar requires; the hooks above accept it missing.
  if (tutorId === undefined) return <MissingPage />;
  const isVisitor = isTuteeParent && !sameId(viewer?.id, known?.user?.id);
  return (
    <PageView title="선생님 소개서" toast={toast} toastPosition={toastPosition} style={page}>
      {known && <LessonTutorDetail tutor={known} isLoading={!tutor} showToast={showToast} />}
      {tutor && <HeaderButtons tutor={tutor} showToast={showToast} />}
      {isVisitor && <BottomBar tutorId={tutorId} tutor={tutor} showToast={showToast} />}
      {tutor && !isVisitor && <BookmarkCount>{tutor.bookmarkCount}</BookmarkCount>}
      {!known && missing && <NotLoaded {...missing} title="소개서를 불러오지 못했어요" />}
    </PageView>
  );
}

const toastPosition = { b: 60 };
const page = Style({ p: 0 });
