import { useCheckedParams } from '@/platform/navigation';
import { FullSizeBottomSheet } from '@/ui/components/sheets/FullSizeBottomSheet';

import { LessonRequestDetail } from '../Body/LessonRequestDetail';
import { useShownRequest } from './useShownRequest';

/** A request over another screen, also before anybody has signed in: it loads as for its owner. */
export default function LessonRequestDetailModal() {
  const { lessonRequest } = useCheckedParams<'LessonRequestDetailModal'>();
  const ownerId = lessonRequest?.user?.id;
  const { request } = useShownRequest(lessonRequest?.id, ownerId, lessonRequest);
  return (
    <FullSizeBottomSheet title="과외 모집공고 상세">
      {request && <LessonRequestDetail lessonRequest={request} />}
    </FullSizeBottomSheet>
  );
}
