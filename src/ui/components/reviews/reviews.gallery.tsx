/*
 * Gallery entries for the review components, with fixed sample props. Items that need a press
 * handler get one that does nothing, so they can be pressed here without effect.
 */
import { Color, Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Row } from '../layout/Row';
import { BlurredReview } from './BlurredReview';
import { CounterpartButton, CounterpartSection } from './CounterpartSection';
import { ReviewHiddenItem } from './ReviewHiddenItem';
import { Score } from './Score';
import { StarView } from './StarView';

const nothing = () => {};

/**
 * The satisfies check tests the literal against the section type, and the cast then exports it as
 * plain GallerySection.
 */
export default {
  title: '후기',
  items: [
    {
      name: 'Score, StarView',
      // The 9 shows as 4.5, since Score halves it. StarView takes its value in stars, so 3.5
      // lights three full and one half. Without onSelectScore it is a picture.
      render: () => (
        <Row style={Style({ g: 12 })}>
          <Score value={9} />
          <StarView value={3.5} />
        </Row>
      ),
    },
    {
      name: 'CounterpartSection',
      render: () => (
        <CounterpartSection text={'나와 과외가 성사된 선생님입니다.\n후기 또는 평판을 남겨주세요!'}>
          <CounterpartButton
            icon="star"
            title="후기 남기기"
            color={Color.ZuzodiRizuz_D1}
            fill={Color.ZuzodiRizuz_L2}
            onPress={nothing}
          />
        </CounterpartSection>
      ),
    },
    {
      name: 'ReviewHiddenItem',
      render: () => (
        <ReviewHiddenItem
          hiddenType="temp_delete"
          lesson="수업 시작 24.03.04"
          writtenAt="24.04.01"
        />
      ),
    },
    { name: 'BlurredReview', render: () => <BlurredReview whom="선생님" onPress={nothing} /> },
  ],
} satisfies GallerySection as GallerySection;
