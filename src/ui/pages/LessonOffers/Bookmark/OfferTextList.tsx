/*
 * Shows one of a user's two lists of proposals, the recent or the starred ones. Both tabs are the
 * same component with another list name and other words for the empty case. The texts are read
 * from the offerTexts record of the logged-in user, and stars are changed through useStars.
 */
import type { SavedOfferText } from '@/records/offer';
import type { Missing } from '@/state/queries/useSyncQuery';
import { offerTexts, useRecord } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView } from '@/ui/components/native';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { BookmarkOfferItem } from './BookmarkOfferItem';
import { useStars } from './useStars';

/**
 * What the page around the tabs passes in. missing describes a load that has brought nothing yet;
 * onComplete receives the chosen text.
 */
interface TabProps {
  onComplete: (text: string) => void;
  missing?: Missing;
  showToast?: ShowToast;
}

/**
 * Adds what sets the two tabs apart: the field of the record to read and the words for an empty
 * list.
 */
interface Props extends TabProps {
  list: 'recentOffers' | 'bookmarkedOffers';
  title: string;
  text: string;
}

function OfferTextList({ list, title, text, onComplete, missing, showToast }: Props) {
  const { user } = useLoginUser();
  // Undefined while there is no record for the user, which is not the same as an empty list: the
  // first may show NotLoaded, the second EmptyView.
  const texts: SavedOfferText[] | undefined = useRecord(offerTexts, user?.id)?.[list];
  const toggleStar = useStars(user?.id, showToast);
  // missing counts only while there are no texts, so a list that is already there stays visible
  // when a later load fails. A proposal without a comment is handed on as an empty string.
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {!texts && missing && <NotLoaded {...missing} shape="card" />}
      {texts?.length === 0 && (
        <EmptyView
          picture={AppAssets.images.illustration._80.empty_folder}
          title={title}
          text={text}
        />
      )}
      {texts?.map((one) => (
        <BookmarkOfferItem
          key={one.id}
          text={one}
          onPress={() => onComplete(one.comment ?? '')}
          onStarPress={() => toggleStar(one)}
        />
      ))}
    </ScrollView>
  );
}

/**
 * The props are spread first, so the fixed list, title and text after them win.
 */
export const RecentOfferListTab = (props: TabProps) => (
  <OfferTextList
    {...props}
    list="recentOffers"
    title="작성된 제안서가 없어요"
    text={'제안서를 작성하고 불러오기 기능을 통해\n편리하게 과외를 제안해보세요.'}
  />
);

/**
 * Differs from the recent tab in the field it reads and in the words for no stars.
 */
export const BookmarkedOfferListTab = (props: TabProps) => (
  <OfferTextList
    {...props}
    list="bookmarkedOffers"
    title="즐겨찾는 제안서가 없어요"
    text={'즐겨찾는 제안서를 등록하고\n편리하게 과외를 제안해보세요.'}
  />
);

const styles = { list: Style({ p: 16, g: 12 }) };
