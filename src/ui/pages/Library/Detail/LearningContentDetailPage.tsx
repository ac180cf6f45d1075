/*
 * Shows one learning file as a page with tabs for details and reviews, a bookmark heart and a
 * bottom bar. The id comes from the screen parameters and the file from a hook; the tabs get just
 * the id and read the record themselves. Asking to read swaps the whole page for the PDF reader.
 */
import { useMemo, useState } from 'react';

import { useScreenParams } from '@/platform/navigation';
import { Layout } from '@/theme';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { HeaderTabView } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { BookmarkHeart } from './BookmarkHeart';
import { BottomBar } from './BottomBar';
import { FileHead } from './FileHead';
import { LearningContentDetailTab } from './LearningContentDetailTab';
import { LearningContentReviewTab } from './LearningContentReviewTab';
import { PdfReader } from './PdfReader';
import { useStudyFile } from './useStudyFile';

export default function LearningContentDetailPage() {
  const { content } = useScreenParams<'LearningContentDetailPage'>();
  // The check stands outside FilePage, so that its hooks can count on an id.
  return content?.id === undefined ? <NoRecord /> : <FilePage fileId={content.id} />;
}

/** One file of the store: what it is, what others think of it, and how to get and read it. */
function FilePage({ fileId }: { fileId: Id }) {
  const { file, missing, isOwnKnown } = useStudyFile(fileId);
  const { toast, showToast } = usePageToast();
  const [isRead, setRead] = useState(false);
  const { reviewCount = 0 } = file ?? {};
  // Keeps the same list while only the toast or the reading state changes; a new review count
  // renames the second tab.
  const tabItems = useMemo(
    () => [
      { name: '자료상세', contentTab: LearningContentDetailTab, tabProps: { fileId } },
      {
        id: 'reviews',
        name: `후기(${Parser.numberWithCommas(reviewCount)})`,
        contentTab: LearningContentReviewTab,
        tabProps: { fileId, missing },
      },
    ],
    [fileId, reviewCount, missing],
  );

  // Stands below all hooks, because returning sooner would change how many of them run. Without a
  // url the page stays as it is.
  if (isRead && file?.url) return <PdfReader url={file.url} title={file.name ?? ''} />;
  // The heart and the bar wait for isOwnKnown, as a bought or bookmarked file could look otherwise
  // until then. With neither a file nor anything missing, the page is empty.
  return (
    <PageView toast={toast} toastPosition={toastPosition} style={Layout.noPadding}>
      {file ? (
        <>
          {isOwnKnown && <BookmarkHeart file={file} showToast={showToast} />}
          <HeaderTabView
            tabItems={tabItems}
            tabHeader={<FileHead file={file} />}
            showToast={showToast}
          />
          {isOwnKnown && (
            <BottomBar file={file} showToast={showToast} onRead={() => setRead(true)} />
          )}
        </>
      ) : (
        missing && <NotLoaded {...missing} title="자료를 불러오지 못했어요" />
      )}
    </PageView>
  );
}

const toastPosition = { b: 60 };
