/*
 * Shows a tutor's introduction in a full-size sheet, loading it by the id in the params and
 * falling back to a notice when nothing about the tutor is known.
 */
import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { FullSizeBottomSheet } from '@/ui/components/sheets/FullSizeBottomSheet';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { LessonTutorDetail } from '../Body/LessonTutorDetail';
import { useTutorDetail } from './useTutorDetail';

/**
 * One shared object, so that comparing by identity below tells params without an id from a tutor
 * who is still loading.
 */
const nobody = {};

/** An introduction over another screen, also before anybody has signed in. */
export default function LessonTutorDetailModal() {
  const navigation = useAppNavigation();
  const { lessonTutor } = useCheckedParams<'LessonTutorDetailModal'>();
  const { toast, showToast } = usePageToast();
  // No viewer id is passed and isReady keeps its default, so the load does not wait for a login.
  const { tutor, known, missing } = useTutorDetail(lessonTutor?.id, undefined, {
    onRefused: () => setTimeout(navigation.goBack, TIME_TO_READ),
  });
  const shown = lessonTutor?.id ? known : nobody;
  return (
    <FullSizeBottomSheet title="" toast={toast}>
      {shown ? (
        <LessonTutorDetail
          tutor={shown}
          isLoading={!tutor && shown !== nobody}
          showToast={showToast}
        />
      ) : (
        missing && <NotLoaded {...missing} title="소개서를 불러오지 못했어요" />
      )}
    </FullSizeBottomSheet>
  );
}
