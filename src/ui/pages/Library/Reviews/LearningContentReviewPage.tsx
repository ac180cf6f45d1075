import { useEffect } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { LearningContentReviewApiService } from '@/services/LearningContentReviewApiService';
import { loadAnew } from '@/state/queryClient';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Utility } from '@/utils/Utility';

import { FILE } from '../Detail/useStudyFile';
import { ReviewForm } from './ReviewForm';

/** Writes what the member thinks of a file, or changes it once it has come. */
export default function LearningContentReviewPage() {
  const { file, didReview, onSave } = useScreenParams<'LearningContentReviewPage'>();
  const { goBack } = useAppNavigation();
  const userId = useLoginUser().user?.id;
  const fileId = file?.id;
  const { data: written, missing } = useSyncQuery(
    ['contents', didReview, fileId, userId],
    async ({ signal }) => {
      const ids = { userId: userId!, fileId: fileId! };
      const answer = await LearningContentReviewApiService.GetReview(ids, signal);
      if (answer.isSuccess) return answer.item;
      // It has been deleted on another phone: the file beneath doesn't know yet.
      void loadAnew(FILE);
      return refused(answer);
    },
    // What was loaded for an earlier change may have been changed since.
    { enabled: !!didReview && fileId !== undefined && userId !== undefined, gcTime: 0 },
  );

  useEffect(() => {
    if (fileId !== undefined) return;
    Utility.NormalToast('정보를 가져오지 못했습니다.');
    goBack();
  }, [fileId, goBack]);

  const isReady = !didReview || !!written;
  return (
    <PageView title="후기 남기기" withKeyboard style={Layout.noPadding}>
      {file && isReady && <ReviewForm file={file} review={written} onSave={onSave} />}
      {file && !isReady && missing && <NotLoaded {...missing} title="후기를 불러오지 못했어요" />}
    </PageView>
  );
}
