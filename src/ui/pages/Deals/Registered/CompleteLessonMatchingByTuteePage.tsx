/*
 * Brings together one registered deal and its offer, then shows the sections that apply. The deal
 * comes from useDeal, while the offer is the one from the screen's parameters overlaid with the
 * stored record, so changes to the record show up here. Further lessons are offered only for a
 * deal that is not 'normal', and feedback is left out once the tutor's account is deleted.
 */
import { useScreenParams } from '@/platform/navigation';
import { dealKeyOf } from '@/rules/deal';
import { offers, useRecord } from '@/state/records';
import { Color, Style } from '@/theme';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView } from '@/ui/components/native';

import { useDeal } from '../shared/useDeal';
import { BenefitBlock } from './BenefitBlock';
import { LessonFacts } from './LessonFacts';
import { NextLessons } from './NextLessons';
import { TutorFeedback } from './TutorFeedback';

/** The deal that a student or parent has registered with a tutor, and what it has brought. */
export default function CompleteLessonMatchingByTuteePage() {
  const { isChangeToNormal, onChange, ...params } =
    useScreenParams<'CompleteLessonMatchingByTuteePage'>();
  const matchingKey = dealKeyOf(params, isChangeToNormal && 'trial');
  // Looks the deal up by one route only: the offer's id is passed just when no key could be
  // derived.
  const { deal, missing } = useDeal({
    matchingKey,
    // After a reload of the browser the page knows the offer alone.
    offerId: matchingKey === undefined ? params.offer?.id : undefined,
  });

  // Called before the early return because hooks must run on every render, even without an offer
  // id.
  const held = useRecord(offers, params.offer?.id);
  if (!params.offer?.id) return <NoRecord />;
  // Stored fields win over the parameters. Matching and tutor are set again because a record that
  // holds them as undefined would otherwise wipe out the values that came with the screen.
  const offer = {
    ...params.offer,
    ...held,
    matching: held?.matching ?? params.offer.matching,
    tutor: held?.tutor ?? params.offer.tutor,
  };
  const context = { offer, onChange };
  return (
    <PageView title="수업정보" style={styles.page}>
      {missing && <NotLoaded {...missing} title="수업정보를 불러오지 못했어요" />}
      {deal && (
        <ScrollView contentContainerStyle={styles.content}>
          <LessonFacts deal={deal} />
          {deal.lessonType !== 'normal' && <NextLessons {...context} deal={deal} />}
          {!offer.tutor?.user?.deletedAt && <TutorFeedback {...context} deal={deal} />}
          <BenefitBlock deal={deal} hasReview={!!offer.review} />
        </ScrollView>
      )}
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0, bgColor: Color.Grayscale_1 }),
  content: Style({ g: 8, pb: 24, bgColor: Color.Grayscale_1 }),
};
