import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Text } from '../native';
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
  ],
} satisfies GallerySection as GallerySection;
