/*
 * Lists the reviews of a file in a tab and, for a member who has bought it, puts an invitation to
 * write on top. Reviews and purchase state both come from the file record, read by id. Writing and
 * changing lead to the same review page, and removing goes through a shared hook that is given the
 * file.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { LearningContentFile, LearningContentReview } from '@/records/learningContent';
import type { Missing } from '@/state/queries/useSyncQuery';
import { files, useRecord } from '@/state/records';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { BlockedText } from '@/ui/components/members/BlockedText';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { TabFlashList } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';
import { Utility } from '@/utils/Utility';

import { LearningContentsReviewMent } from '../Reviews/LearningContentsReviewMent';
import { ReviewHead } from '../Reviews/ReviewHead';
import { useRemoveReview } from '../Reviews/useRemoveReview';
import { OwnReview } from './OwnReview';

interface Props {
  fileId: Id;
  missing?: Missing;
  showToast: ShowToast;
}

interface ItemProps {
  review: LearningContentReview;
  file: LearningContentFile;
  showToast: ShowToast;
  onModify: () => void;
  onRemove: (file: LearningContentFile) => void;
}

/**
 * A review by a blocked member keeps its head but has a notice in place of its words, and one
 * without words is just the head. The words are also the key, so changed words get a fresh
 * component that keeps no state of the old ones.
 */
const ReviewItem = ({ review, file, showToast, onModify, onRemove }: ItemProps) => (
  <View style={styles.item}>
    <ReviewHead
      review={review}
      showToast={showToast}
      onModify={onModify}
      onRemove={() => onRemove(file)}
    />
    {review.user?.isBlock ? (
      <BlockedText>후기예요.</BlockedText>
    ) : (
      !!review.ment && (
        <LearningContentsReviewMent key={review.ment}>{review.ment}</LearningContentsReviewMent>
      )
    )}
  </View>
);

/** What those who have the file think of it. */
export function LearningContentReviewTab({ fileId, missing, showToast }: Props) {
  const navigation = useAppNavigation();
  const removeReview = useRemoveReview();
  const file = useRecord(files, fileId);
  // Comes after the hooks, which React needs to run in the same order on each render.
  if (!file) return null;
  const { reviews, userFile } = file;

  // The invitation passes the words to be said after saving. A change begun from the list passes
  // none, so this page then says nothing.
  const write = (didReview: boolean, notice?: string) =>
    navigation.navigate('LearningContentReviewPage', {
      file,
      didReview,
      onSave: () => notice && Utility.NormalToast(notice),
    });
  // The id of the author is the key, so a member may have only one review in the list; without a
  // user the index stands in. An empty list has two readings: when reviews are undefined and
  // something is missing, loading or failure is shown, otherwise the invitation to write the first
  // one.
  return (
    <TabFlashList
      data={reviews}
      keyExtractor={({ user }, index) => String(user?.id ?? index)}
      renderItem={({ item }) => (
        <ReviewItem
          review={item}
          file={file}
          showToast={showToast}
          onModify={() => write(true)}
          onRemove={removeReview}
        />
      )}
      ListHeaderComponent={
        userFile?.isPurchased ? (
          <OwnReview
            didReview={userFile.didReview}
            onWrite={(notice) => write(!!userFile.didReview, notice)}
          />
        ) : null
      }
      ListEmptyComponent={
        missing && !reviews ? (
          <NotLoaded {...missing} title="후기를 불러오지 못했어요" />
        ) : (
          <EmptyView
            picture={AppAssets.images.illustration._80.no_write}
            title={'아직 작성된 후기가 없어요!\n이 자료의 첫번째 후기를 달아보세요.'}
          />
        )
      }
    />
  );
}

const styles = {
  item: Style({ px: 16, py: 16, g: 10, bb: 1, bColor: Color.Grayscale_1 }),
};
