import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Column } from '../layout/Column';
import { Text } from '../native';
import { EmptyReslutView } from './EmptyReslutView';
import { LessonListFooterView } from './LessonListFooterView';
import { LessonListHeaderView } from './LessonListHeaderView';
import { LinkBand } from './LinkBand';
import { NothingFound } from './NothingFound';

export default {
  title: '검색',
  items: [
    {
      name: 'NothingFound',
      render: () => (
        <NothingFound top={0}>
          <Text style={Style({ t: 'b1-m' })}>일치하는 학교가 없어요.</Text>
        </NothingFound>
      ),
    },
    {
      name: 'LessonListHeaderView, LinkBand',
      render: () => (
        <Column>
          <LessonListHeaderView fromRequestList={false} />
          <LessonListHeaderView fromRequestList />
          <LinkBand title="벨모과외 랭킹 안내" onPress={() => {}} />
        </Column>
      ),
    },
    { name: 'LessonListFooterView', render: () => <LessonListFooterView fromRequestList /> },
    { name: 'EmptyReslutView', render: () => <EmptyReslutView fromRequestList /> },
  ],
} satisfies GallerySection as GallerySection;
