import { View } from 'react-native';

import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { CommunityLoadingList } from '../lists/CommunityLoadingList';
import { NotLoaded } from './NotLoaded';
import { PageIndicator } from './PageIndicator';
import { UnopenedPage } from './UnopenedPage';

export default {
  title: '불러오는 중',
  items: [
    { name: 'CommunityLoadingList', render: () => <CommunityLoadingList /> },
    {
      name: 'PageIndicator',
      render: () => (
        <View style={Style({ h: 240, b: 1 })}>
          <PageIndicator />
        </View>
      ),
    },
    { name: 'NotLoaded', render: () => <NotLoaded hasFailed reload={() => {}} /> },
    {
      name: 'UnopenedPage',
      render: () => (
        <View style={Style({ h: 320, b: 1 })}>
          <UnopenedPage onRetry={() => {}} />
        </View>
      ),
    },
  ],
} satisfies GallerySection;
