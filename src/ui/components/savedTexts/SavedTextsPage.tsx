import { useAnswer } from '@/platform/navigation';
import type { Missing } from '@/state/queries/useSyncQuery';
import { Color, Style } from '@/theme';
import TabView, { ChipTabBar } from '@/ui/layouts/TabView';

import type { SizedImageProps } from '../images/SizedImage';
import { PageView } from '../layout/PageView';
import { usePageToast } from '../toast/usePageToast';
import { type Sample, SampleTab } from './SampleTab';
import { SavedTextList } from './SavedTextList';
import type { TextStore } from './useStars';

interface Tab {
  name: string;
  /** What is said when there is no text. */
  title: string;
  text: string;
  missing?: Missing;
}

interface Props {
  store: TextStore;
  recent: Tab;
  starred: Tab;
  samples: readonly Sample[];
  /** Of a list without texts. */
  picture: SizedImageProps['source'];
  /** The texts show to their end, and without titles. */
  isWhole?: boolean;
  /** Gets the chosen text, once the page has left the stack. */
  onComplete?: (text: string) => void;
}

/** What the tutor has written before, to be taken into a form, and samples of others. */
export function SavedTextsPage({ recent, starred, samples, onComplete, ...more }: Props) {
  const { store, picture, isWhole } = more;
  const { closeAndAnswer } = useAnswer();
  const { toast, showToast } = usePageToast();

  const listTab = (list: 'recent' | 'starred', { name, missing, title, text }: Tab) => ({
    name,
    contentTab: SavedTextList,
    tabProps: {
      store,
      list,
      missing,
      isWhole,
      empty: { picture, title, text },
      onChoose: (chosen: string) => closeAndAnswer(() => onComplete?.(chosen)),
    },
  });
  const tabs = [
    listTab('recent', recent),
    listTab('starred', starred),
    { name: '가이드', contentTab: SampleTab, tabProps: { samples } },
  ];

  return (
    <PageView title="불러오기" isGrey style={styles.page} toast={toast}>
      <TabView tabItems={tabs} tabBar={ChipTabBar} showToast={showToast} style={styles.tabs} />
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  tabs: Style({ bgColor: Color.Grayscale_1 }),
};
