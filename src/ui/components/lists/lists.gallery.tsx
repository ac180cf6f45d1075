import { AppAssets } from '@/theme/assets';
import type { GallerySection } from '@/ui/gallery/types';

import { TextButton } from '../buttons/TextButton';
import { EmptyView } from './EmptyView';

export default {
  title: '목록',
  items: [
    {
      name: 'EmptyView',
      render: () => (
        <EmptyView
          picture={AppAssets.images.illustration._80.no_chat}
          title="아직 채팅이 없어요"
          text="선생님에게 상담을 요청해보세요."
        >
          <TextButton isSmall title="선생님 찾기" />
        </EmptyView>
      ),
    },
  ],
} satisfies GallerySection;
