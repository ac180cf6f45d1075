/*
 * Shows a `ContextMenu` with a narrowed box and one greyed entry. Its items have no `onPress`, so
 * choosing one only closes the menu.
 */
import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Column } from '../layout/Column';
import { ContextMenu } from './ContextMenu';

export default {
  title: '더보기 메뉴',
  items: [
    {
      name: 'ContextMenu',
      render: () => (
        <Column style={Style({ item: 'end' })}>
          <ContextMenu
            wrapperStyle={{ width: 120 }}
            menus={[{ name: '수정' }, { name: '삭제' }, { name: '해지 신청 완료', disabled: true }]}
          />
        </Column>
      ),
    },
  ],
} satisfies GallerySection as GallerySection;
