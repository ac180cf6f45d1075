/*
 * Shows the building blocks of the guide pages in the gallery, with fixed texts and nothing to
 * press.
 */
import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import type { GallerySection } from '@/ui/gallery/types';

import { Column } from '../layout/Column';
import { Card, GuideSection, Headline, Note, Points, WidePicture, Words } from './parts';

const list = Style({ g: 8 });

export default {
  title: '안내',
  items: [
    {
      name: 'Headline, Words, Note, Points',
      // The marked phrases are written just as they occur in their text. `Points` gets both of its
      // forms: a plain string, and a list whose first entry is the text and whose others are the
      // phrases to mark.
      render: () => (
        <Column style={list}>
          <Headline marked={['학습자료 캐시']}>벨모과외 학습자료 캐시로 할인받아 보세요</Headline>
          <Words marked={['사용하기 직전']}>꼭 사용하기 직전에 구매해주세요.</Words>
          <Note>구매 후 7일 이내에 취소할 수 있어요.</Note>
          <Points>{['쿠폰은 1장만 사용할 수 있어요.', ['직접 관리해주세요.', '직접 관리']]}</Points>
        </Column>
      ),
    },
    {
      name: 'GuideSection, Card, WidePicture',
      render: () => (
        <GuideSection glyph="shield-checkmark" title="안심하고 이용하세요">
          <Card tint="green">
            <Words>수업료는 수업이 끝난 뒤에 정산돼요.</Words>
            <WidePicture source={AppAssets.images.illustration.banner.vudu_img_2} ratio={1.7} />
          </Card>
        </GuideSection>
      ),
    },
  ],
} satisfies GallerySection;
