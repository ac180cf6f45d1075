/*
 * Loads a tutor's recent and starred proposals and hands them to the shared SavedTextsPage. The
 * query files its result under offerTexts, which the store names as its home, so the page gets no
 * lists as props. What this code adds is the service calls, the mapping to the general shape and
 * the words. A chosen text goes back through onComplete.
 */
import { useCheckedParams } from '@/platform/navigation';
import type { SavedOfferText } from '@/records/offer';
import type { SavedText, SavedTexts } from '@/records/savedText';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { offerTexts } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { AppAssets } from '@/theme/assets';
import { SavedTextsPage } from '@/ui/components/savedTexts/SavedTextsPage';
import type { TextStore } from '@/ui/components/savedTexts/useStars';

import { samples } from './samples';

/**
 * Lives outside the component, so its identity stays the same across renders.
 */
const store: TextStore = {
  home: offerTexts,
  // The general names are mapped to the service here: textId is the id of the proposal, title the
  // name the tutor gave it.
  star: ({ textId, title }) => LessonOfferApiService.AddBookmark(textId, title),
  unstar: ({ textId }) => LessonOfferApiService.RemoveBookmark(textId),
  starredNotice: '제안서 내용이 즐겨찾기에 등록되었습니다.',
};

/**
 * Turns an offer record into the general form. isStarred is derived from the title: '수학' gives
 * true, a missing or empty title false.
 */
const toText = ({ id, comment, bookmarkTitle, createdAt }: SavedOfferText): SavedText => ({
  id,
  text: comment,
  title: bookmarkTitle,
  isStarred: !!bookmarkTitle,
  createdAt,
});

/** Proposals that the tutor has written before, and samples of others. */
export default function LessonOfferBookmarkPage() {
  const { onComplete } = useCheckedParams<'LessonOfferBookmarkPage'>();
  const { user } = useLoginUser();
  const userId = user?.id;

  // The user's id is part of the key, so one user's result isn't taken for another's after a
  // change of login.
  const { missing } = useSyncQuery<SavedTexts>(
    ['bookmarked-offers', userId],
    async ({ signal }) => {
      // Without a user nothing is requested, and the query ends without a value.
      if (userId === undefined) return;
      const { isSuccess, recentOffers, bookmarkedOffers } =
        await LessonOfferApiService.GetBookmarks(userId, signal);
      // Both lists must be there. An answer with one of them missing counts as no result, so a
      // half-filled record can't pass for an empty list.
      if (!isSuccess || !recentOffers || !bookmarkedOffers) return;
      return {
        id: userId,
        recent: recentOffers.map(toText),
        starred: bookmarkedOffers.map(toText),
      };
    },
    { records: offerTexts },
  );

  return (
    <SavedTextsPage
      store={store}
      recent={{
        name: '최근',
        title: '작성된 제안서가 없어요',
        text: '제안서를 작성하고 불러오기 기능을 통해\n편리하게 과외를 제안해보세요.',
        missing,
      }}
      starred={{
        name: '즐겨찾기',
        title: '즐겨찾는 제안서가 없어요',
        text: '즐겨찾는 제안서를 등록하고\n편리하게 과외를 제안해보세요.',
        missing,
      }}
      samples={samples}
      picture={AppAssets.images.illustration._80.empty_folder}
      onComplete={onComplete}
    />
  );
}
