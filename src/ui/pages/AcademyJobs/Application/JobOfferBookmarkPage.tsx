/*
 * Offers the application letters a tutor has saved, recent and starred, through the shared
 * SavedTextsPage. Two useTexts calls load the lists; each answer goes through toText into the
 * applicationTexts records, which the store names as its home. From these queries the page itself
 * takes just the missing state. The caller's onComplete is passed on untouched.
 */
import { useCheckedParams } from '@/platform/navigation';
import type { JobApplicationText } from '@/records/academy';
import type { SavedText, SavedTexts } from '@/records/savedText';
import { AcademyApplyApiService } from '@/services/AcademyApplyApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { applicationTexts } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { AppAssets } from '@/theme/assets';
import { SavedTextsPage } from '@/ui/components/savedTexts/SavedTextsPage';
import type { TextStore } from '@/ui/components/savedTexts/useStars';

import { samples } from './samples';

/**
 * The shared page speaks of textId, this API of applyId; the other fields of a request pass
 * through unchanged.
 */
const store: TextStore = {
  home: applicationTexts,
  star: ({ textId, ...more }) => AcademyApplyApiService.AddBookmark({ applyId: textId, ...more }),
  unstar: ({ textId, ...more }) =>
    AcademyApplyApiService.RemoveBookmark({ applyId: textId, ...more }),
  starredNotice: '지원서 내용이 즐겨찾기에 등록되었습니다.',
};

/**
 * The id must stay apply_id, because star and unstar send it back as applyId.
 */
const toText = (text: JobApplicationText): SavedText => ({
  id: text.apply_id,
  text: text.apply_introduce,
  createdAt: text.created_at,
  isStarred: text.is_bookmarked,
});

/** Each list comes by itself. */
function useTexts(list: 'recent' | 'starred', load: typeof AcademyApplyApiService.GetRecentList) {
  const userId = useLoginUser().user?.id;
  const { missing } = useSyncQuery<SavedTexts>(
    ['job-application-texts', list, userId],
    async ({ signal }) => {
      // Besides enabled, this check narrows userId to a defined value for load and for the
      // record's id.
      if (userId === undefined) return;
      const { isSuccess, list: texts } = await load(userId, signal);
      // Writes just the list it has loaded: for user 7 and 'starred' that is { id: 7, starred:
      // [...] }. A failed answer or one without a list gives undefined, while an empty list still
      // counts as loaded.
      return isSuccess && texts ? { id: userId, [list]: texts.map(toText) } : undefined;
    },
    { records: applicationTexts, enabled: userId !== undefined, refetchOnMount: 'always' },
  );
  return missing;
}

/** What the tutor has written to academies before, and two samples. */
export default function JobOfferBookmarkPage() {
  const { onComplete } = useCheckedParams<'JobOfferBookmarkPage'>();
  return (
    <SavedTextsPage
      store={store}
      recent={{
        name: '최신',
        title: '작성된 지원서가 없어요',
        text: '지원서를 작성하고 불러오기 기능을 통해\n편리하게 채용 공고에 지원해보세요.',
        missing: useTexts('recent', AcademyApplyApiService.GetRecentList),
      }}
      starred={{
        name: '즐겨찾기',
        title: '즐겨찾는 지원서가 없어요',
        text: '즐겨찾는 지원서를 등록하고\n편리하게 채용 공고에 지원해보세요.',
        missing: useTexts('starred', AcademyApplyApiService.GetBookmarkedList),
      }}
      samples={samples}
      picture={AppAssets.images.illustration._80.no_request_teacher}
      isWhole
      onComplete={onComplete}
    />
  );
}
