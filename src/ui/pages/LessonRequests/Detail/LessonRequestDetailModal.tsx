import { useAtomValue } from 'jotai';

import { useCheckedParams } from '@/platform/navigation';
import { LoginUserIDState } from '@/state/atoms/session';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { FullSizeBottomSheet } from '@/ui/components/sheets/FullSizeBottomSheet';

import { LessonRequestDetail } from '../Body/LessonRequestDetail';
import { useShownRequest } from './useShownRequest';

/**
 * A request over another screen. Who chooses among the accounts of a phone number has signed in to
 * none yet: each loads as for its owner.
 */
export default function LessonRequestDetailModal() {
  const { lessonRequest } = useCheckedParams<'LessonRequestDetailModal'>();
  const viewerId = useAtomValue(LoginUserIDState) ?? lessonRequest?.user?.id;
  const { request, known, missing } = useShownRequest(lessonRequest?.id, viewerId, lessonRequest);
  const isLoading = !request && viewerId !== undefined;
  return (
    <FullSizeBottomSheet title="과외 모집공고 상세">
      {known && <LessonRequestDetail lessonRequest={known} isLoading={isLoading} />}
      {!known && missing && <NotLoaded {...missing} title="공고를 불러오지 못했어요" />}
    </FullSizeBottomSheet>
  );
}
