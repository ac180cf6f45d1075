/*
 * Sets lesson components up with fixed sample data for the gallery. Each item pairs a name with a
 * `render` function that builds its elements only when called. The two info components share one
 * sample class, so a change to it reaches both.
 */
import type { EscrowClass } from '@/records/escrow';
import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import type { GallerySection } from '@/ui/gallery/types';

import { EscrowLessonTypeLabel } from '../labels/EscrowLessonTypeLabel';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { BenefitPanels, RankPanel } from './BenefitPanels';
import { DecisionCard } from './DecisionCard';
import { LessonClassInfoItem } from './LessonClassInfoItem';
import { LessonMakeUpSessionInfoItem } from './LessonMakeUpSessionInfoItem';
import { PromiseRows } from './PromiseRows';

const nothing = () => {};
/**
 * A regular class with one subject and a plan of 8 lessons for 400,000 won. No `matching` is
 * passed beside it, so date and fee have no other source.
 */
const class_: EscrowClass = {
  lessonType: 'normal',
  subjects: [{ id: 'S1', name: '수학' }],
  plan: { firstLessonDate: '2024-03-04', totalSessionCount: 8, lessonFee: 400_000 },
};

/**
 * `satisfies` checks the literal against `GallerySection`, and `as` then exports it under that
 * type.
 */
export default {
  title: '수업',
  items: [
    {
      name: 'EscrowLessonTypeLabel',
      render: () => (
        <Row>
          <EscrowLessonTypeLabel lessonType="normal" />
          <EscrowLessonTypeLabel lessonType="short_term" />
          <EscrowLessonTypeLabel lessonType="demo_class" />
          <EscrowLessonTypeLabel lessonType="makeup_session" />
        </Row>
      ),
    },
    {
      name: 'LessonClassInfoItem, LessonMakeUpSessionInfoItem',
      // The session has no `id`, so its index 0 serves as the key, and being the first it gets no
      // dividing line.
      render: () => (
        <Column style={Style({ g: 24 })}>
          <LessonClassInfoItem class_={class_} />
          <LessonMakeUpSessionInfoItem
            class_={class_}
            sessions={[{ makeUpSessionLessonDate: '2024-03-09', makeUpSessionLessonFee: 50_000 }]}
          />
        </Column>
      ),
    },
    {
      name: 'DecisionCard',
      // `onWithdraw` is given although it does nothing, because its mere presence brings out the
      // lower part of the card.
      render: () => (
        <DecisionCard
          firstLessonDate="2024-03-04"
          fee={400_000}
          onChange={nothing}
          onWithdraw={nothing}
        />
      ),
    },
    {
      name: 'PromiseRows',
      render: () => (
        <PromiseRows
          rows={[{ picture: AppAssets.images.illustration._60.trophyup, text: '랭킹이 올라요' }]}
        />
      ),
    },
    {
      name: 'BenefitPanels',
      render: () => (
        <BenefitPanels>
          <RankPanel label="이 수업으로 받은 과외 성사 점수" points="12 + a" />
        </BenefitPanels>
      ),
    },
  ],
} satisfies GallerySection as GallerySection;
