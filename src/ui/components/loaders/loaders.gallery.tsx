/*
 * Gallery samples of what stands in for content that is loading or has failed. The LoadingRows
 * entries are made from a list of shapes, the others are written out, and their retry handlers do
 * nothing.
 */
import { View } from 'react-native';

import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { CommunityLoadingList } from '../lists/CommunityLoadingList';
import { LoadingRows, type RowShape } from './LoadingRows';
import { NotLoaded } from './NotLoaded';
import { PageIndicator } from './PageIndicator';
import { UnopenedPage } from './UnopenedPage';

export default {
  title: '불러오는 중',
  items: [
    { name: 'CommunityLoadingList', render: () => <CommunityLoadingList /> },
    ...(['picture', 'person', 'card', 'text'] satisfies RowShape[]).map((shape) => ({
      name: `LoadingRows ${shape}`,
      // Cards stand two side by side, so two lines give four cards; other shapes give two rows.
      render: () => <LoadingRows shape={shape} count={2} columns={shape === 'card' ? 2 : 1} />,
    })),
    {
      name: 'PageIndicator',
      // The indicator fills its parent absolutely, so this box needs a height of its own to hold
      // it.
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
