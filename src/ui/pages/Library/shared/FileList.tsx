import type { ReactNode } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LearningContentFile } from '@/records/learningContent';
import type { Pages } from '@/state/queries/usePages';
import { PagedList } from '@/ui/components/lists/PagedList';
import { TabFlashList } from '@/ui/layouts/TabView';

import { FileRow } from './LearningContentListItem';

const renderFile = (content: LearningContentFile) => <FileRow content={content} />;

interface Props {
  pages: Pages<LearningContentFile>;
  header?: ReactNode;
  /** `null` for a list that can be asked for something else: it then begins at its top. */
  bar?: null;
  empty: ReactNode;
  /** One of several tabs to swipe between. */
  isTab?: boolean;
}

export function FileList({ isTab, ...props }: Props) {
  const navigation = useAppNavigation();
  return (
    <PagedList
      {...props}
      frame={isTab ? TabFlashList : undefined}
      renderRow={renderFile}
      onRowPress={(content) => navigation.navigate('LearningContentDetailPage', { content })}
    />
  );
}
