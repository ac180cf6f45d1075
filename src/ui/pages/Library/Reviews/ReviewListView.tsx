/*
 * Loads the signed-in member's reviews page by page and gives their rows the actions to change and
 * delete. Changing opens the review form for the row's file, and deleting goes through the
 * question of `useRemoveReview`.
 */
import { useCallback } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LearningContentReview } from '@/records/learningContent';
import { LearningContentReviewApiService } from '@/services/LearningContentReviewApiService';
import { FILE_REVIEWS } from '@/state/changes/fileReviews';
import { usePages } from '@/state/queries/usePages';
import { files, members } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { PagedList } from '@/ui/components/lists/PagedList';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { Utility } from '@/utils/Utility';

import { LearningContentFileReviewItem } from './LearningContentFileReviewItem';
import { useRemoveReview } from './useRemoveReview';

/**
 * Tells `usePages` which records a review's `user` and `file` belong to. It stands outside the
 * component, so renders share one object.
 */
const records = { user: members, file: files };

/** What members think of their files, each above the file. */
export function ReviewListView({ showToast }: { showToast: ShowToast }) {
  const { navigate } = useAppNavigation();
  const userId = useLoginUser().user?.id;
  const removeReview = useRemoveReview();
  // The member's id is part of the key, which keeps the lists of two members apart. `userId!`
  // relies on `enabled`, which holds the request back until the id is known.
  const pages = usePages(
    [FILE_REVIEWS, userId],
    (page, signal) => LearningContentReviewApiService.GetList({ userId: userId!, page }, signal),
    { records, enabled: userId !== undefined },
  );
  const renderReview = useCallback(
    (review: LearningContentReview) => {
      // A review may come without its file; both actions then do nothing, since there is no file
      // to open or to name.
      const { file } = review;
      return (
        <LearningContentFileReviewItem
          review={review}
          showToast={showToast}
          onModify={() =>
            file &&
            navigate('LearningContentReviewPage', {
              file,
              didReview: true,
              onSave: () => Utility.NormalToast('후기가 수정되었습니다.'),
            })
          }
          // Here the member needs the cash of a reward whatever the file has cost.
          onRemove={() => file && removeReview({ id: file.id })}
        />
      );
    },
    [navigate, removeReview, showToast],
  );
  return <PagedList pages={pages} shape="person" renderRow={renderReview} empty={null} />;
}
