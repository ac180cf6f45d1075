/*
 * Puts up to two buttons under a deal: one goes on with the deal, the other with the member's own
 * review of it. Where the first leads is settled by useDealSteps at the press, so the two looks it
 * can have share one handler. The title and the action of the second come from useReview, and
 * without a step from there it is left out.
 */
import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import { Color, Layout, Radius, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { AFTER_REVIEW_TEXT_REQUEST, useReview } from '@/ui/pages/Reviews';

import { isGone } from './reviewOfDeal';
import { useDealSteps } from './useDealSteps';

interface Props {
  deal: LessonMatching;
  counterpart: Partial<Member>;
  isTutor: boolean;
}

/** The next step of the deal, and the member's review of it. */
export function ItemButtons({ deal, counterpart, isTutor }: Props) {
  const openStep = useDealSteps(deal, counterpart);
  // For a counterpart who is gone the hook gets an empty list instead of being skipped, since
  // hooks must run in the same order on each render. The cast only quiets the compiler: fields of
  // the counterpart may still be missing.
  const { step, press } = useReview(counterpart as Member, isGone(counterpart) ? [] : [deal], {
    thanks: AFTER_REVIEW_TEXT_REQUEST,
    asksStore: true,
  });

  // The call to finish is for tutors alone; a learner with an uncompleted deal sees the plain
  // button, which then leads to the form or the decision. The outline of the review button hangs
  // on the exact title '후기 수정', so rewording that step elsewhere changes the look here.
  return (
    <ButtonRow style={styles.buttons}>
      {isTutor && !deal.completedAt ? (
        <Row style={styles.unfinished} onPress={openStep}>
          <VectorIcon name="alert-circle" size={18} color={Color.ZidudiVov} />
          <Text style={styles.unfinishedText}>성사등록을 마무리해주세요</Text>
        </Row>
      ) : (
        <TextButton
          {...lightGreen}
          isSmall
          title="수업 정보"
          style={Layout.fit}
          onPress={openStep}
        />
      )}
      {step && (
        <TextButton
          isSmall
          title={step.title}
          isOutline={step.title === '후기 수정'}
          style={Layout.fit}
          onPress={press}
        />
      )}
    </ButtonRow>
  );
}

const styles = {
  buttons: Style({ g: 8, mt: 12 }),
  unfinished: {
    ...Layout.fit,
    ...Style({ flex: 'center', g: 6, py: 9, r: Radius.md, bgColor: Color.ZidudiVov_L3 }),
  },
  unfinishedText: Style({ t: 'b2-m', tColor: Color.ZidudiVov }),
};
