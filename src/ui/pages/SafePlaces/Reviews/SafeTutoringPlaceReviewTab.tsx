/*
 * Lists the reviews of a place under a box that invites the member to write one or to change their
 * own. The reviews come with the place from `usePlace`, so the tab makes no request of its own for
 * them. Blocking or unblocking an author hides their reviews here at once, by a list of ids kept
 * in this tab.
 */
import { useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { outline } from '@/ui/components/buttons/looks';
import { ButtonsWait, TextButton } from '@/ui/components/buttons/TextButton';
import { Box } from '@/ui/components/layout/Box';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Text } from '@/ui/components/native';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { TabFlashList } from '@/ui/layouts/TabView';
import { type Id, sameId } from '@/utils/ids';

import { ReviewRow } from './ReviewRow';
import { usePlace } from '../usePlace';

interface Props {
  placeId: Id;
  showToast: ShowToast;
}

/** What members think of the place. */
export function SafeTutoringPlaceReviewTab({ placeId, showToast }: Props) {
  const navigation = useAppNavigation();
  const { place, missing } = usePlace(placeId);
  /** Whoever was blocked or unblocked here is gone until the page opens again. */
  const [gone, setGone] = useState<readonly Id[]>([]);
  // Goes by author, not by review: one id in `gone` takes out all reviews of that member. Until
  // the place has come this is undefined, not an empty list.
  const reviews = place?.reviews?.filter(({ user }) => !gone.some((id) => sameId(id, user?.id)));

  // Serves both the button in the box and the menu of a review; the form finds out by itself
  // whether there is a review to change.
  const write = () =>
    navigation.navigate('SafeTutoringPlaceReviewFormPage', {
      safePlaceId: placeId,
      onComplete: (isFirst) =>
        showToast(isFirst ? '리뷰가 등록되었습니다.' : '리뷰가 수정되었습니다.'),
    });
  // Until the place is here this is false whether or not a review exists, so the button waits for
  // the place.
  const isWritten = !!place?.myReview;
  return (
    <TabFlashList
      data={reviews}
      keyExtractor={({ id }, index) => String(id ?? index)}
      renderItem={({ item }) => (
        <ReviewRow
          review={item}
          showToast={showToast}
          onModify={write}
          onBlockChange={(isBlocked) => {
            // Happens after blocking and unblocking alike, since the loaded reviews still carry
            // the old block state of the author.
            if (item.user) setGone([...gone, item.user.id]);
            showToast(isBlocked ? '작성자를 차단했습니다.' : '작성자를 차단 해제했습니다.');
          }}
        />
      )}
      ListHeaderComponent={
        <Box style={styles.box}>
          <Text style={styles.text}>
            {isWritten
              ? '작성한 리뷰는 언제든지 수정할 수 있어요'
              : '장소를 방문하셨나요? 리뷰를 작성해보세요!'}
          </Text>
          <ButtonsWait value={!place}>
            <TextButton
              {...outline}
              isSmall
              title={isWritten ? '리뷰 수정' : '리뷰 작성'}
              onPress={write}
            />
          </ButtonsWait>
        </Box>
      }
      ListEmptyComponent={
        missing && !place ? (
          <NotLoaded {...missing} title="리뷰를 불러오지 못했어요" />
        ) : (
          <EmptyView
            picture={AppAssets.images.illustration._80.no_chat}
            title="아직 등록된 리뷰가 없어요."
          />
        )
      }
    />
  );
}

const styles = {
  box: Style({ item: 'center', g: 12, m: 16 }),
  text: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_7 }),
};
