import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import { refusalOfHidden, TOO_EARLY_TO_REVIEW } from '@/rules/review';
import { Color, Layout, Radius, Style } from '@/theme';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { tellRefusal } from '@/ui/components/reviews/tellRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { useReviewForm } from '../../shared/useReviewForm';
import { canReview, reviewTitleOf } from './reviewOfDeal';
import { useDealSteps } from './useDealSteps';

interface Props {
  deal: LessonMatching;
  counterpart: Partial<Member>;
  isTutor: boolean;
  showToast?: ShowToast;
}

/** The next step of the deal, and the member's review of it. */
export function ItemButtons({ deal, counterpart, isTutor, showToast }: Props) {
  const openStep = useDealSteps(deal, counterpart);
  const openReviewForm = useReviewForm();
  const reviewTitle = reviewTitleOf(deal, counterpart);

  const review = () => {
    const { offer } = deal;
    const answer = canReview(deal);
    if (answer === 'hidden') tellRefusal(refusalOfHidden(offer!.review!.hiddenType!));
    if (answer === 'wait') showToast?.(TOO_EARLY_TO_REVIEW);
    if (answer === 'yes' && offer) {
      openReviewForm({ offer, target: counterpart as Member });
    }
  };

  return (
    <Row style={styles.buttons}>
      {isTutor && !deal.completedAt ? (
        <Row style={styles.unfinished} onPress={openStep}>
          <VectorIcon name="alert-circle" size={18} color={Color.ZidudiVov} />
          <Text style={styles.unfinishedText}>성사등록을 마무리해주세요</Text>
        </Row>
      ) : (
        <TextButton
          {...lightGreen}
          {...size}
          title="수업 정보"
          style={Layout.fit}
          onPress={openStep}
        />
      )}
      {reviewTitle && (
        <TextButton
          {...size}
          title={reviewTitle}
          isOutline={reviewTitle === '후기 수정'}
          style={Layout.fit}
          onPress={review}
        />
      )}
    </Row>
  );
}

const size = { buttonStyle: Style({ py: 8 }), textStyle: Style({ t: 'b2-m' }) };
const styles = {
  buttons: Style({ g: 8, mt: 12 }),
  unfinished: {
    ...Layout.fit,
    ...Style({ flex: 'center', g: 6, py: 9, r: Radius.md, bgColor: Color.ZidudiVov_L3 }),
  },
  unfinishedText: Style({ t: 'b2-m', tColor: Color.ZidudiVov }),
};
