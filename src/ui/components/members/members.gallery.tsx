/*
 * Gives the gallery sample states of `MemberLine`, and one of `BlockedText`, each as a name with a
 * function that draws it. The samples share one made-up user and differ in the props that bring
 * out their state.
 */
import type { GallerySection } from '@/ui/gallery/types';

import { Label } from '../labels/Label';
import { ContextMenu } from '../menu/ContextMenu';
import { Facts } from '../text/Facts';
import { BlockedText } from './BlockedText';
import { MemberLine } from './MemberLine';

const user = { id: '1', nickname: '민지쌤', userRole: 'tutor', gender: 'F' } as const;
const menu = <ContextMenu menus={[{ name: '차단', onPress() {} }]} />;

export default {
  title: '회원',
  items: [
    {
      name: 'MemberLine',
      render: () => (
        <MemberLine user={user} facts="서울대 수학교육과">
          {menu}
        </MemberLine>
      ),
    },
    {
      name: 'MemberLine mark',
      render: () => <MemberLine user={user} mark={<Label title="작성자" />} />,
    },
    { name: 'MemberLine size', render: () => <MemberLine user={user} size={24} /> },
    {
      name: 'MemberLine, without a name',
      // `null` drops the whole title row, and a `mark` would go with it. Leaving `name` out would
      // show the user's own name instead.
      render: () => (
        <MemberLine
          user={user}
          avatarOnly
          size={24}
          name={null}
          facts={<Facts isSmall>{['선생님', '여자', '26.12.01 작성']}</Facts>}
        />
      ),
    },
    {
      name: 'MemberLine, blocked',
      // The shared user is copied, not changed, so the other samples stay unblocked.
      render: () => <MemberLine user={{ ...user, isBlock: true }} />,
    },
    {
      name: 'MemberLine, gone',
      render: () => <MemberLine user={{ ...user, deletedAt: '2026-12-01' }} />,
    },
    { name: 'BlockedText', render: () => <BlockedText>글이에요.</BlockedText> },
  ],
} satisfies GallerySection as GallerySection;
