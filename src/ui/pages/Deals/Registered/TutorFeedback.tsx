import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';
import { refusalOfHidden } from '@/rules/review';
import { useAvailableReviewForm } from '@/state/hooks/useAvailableReviewForm';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { OpenNeedTwoWeeksModal } from '@/ui/components/dialogs/openers';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { tellRefusal } from '@/ui/components/reviews/tellRefusal';
import { useReputationForm } from '@/ui/components/reviews/useReputationForm';

import { useReviewForm } from '../shared/useReviewForm';
import { reviewInvitation } from './benefits';

interface Props {
  deal: LessonMatching;
  offer: LessonOffer;
  onChange?: (offer: LessonOffer) => void;
}

const orange = { buttonColor: Color.VelmosOrange };

/** What the student or parent can say about the tutor: in public, and for the service alone. */
export function TutorFeedback({ deal, offer, onChange }: Props) {
  const navigation = useAppNavigation();
  const openReviewForm = useReviewForm();
  const tutor = offer.tutor?.user;
  const available = useAvailableReviewForm(offer.tutorId, '', offer.id);
  const openReputationForm = useReputationForm(tutor, available, 'tutor');

  const review = () => {
    if (deal.canWriteReview) {
      return openReviewForm({ offer, target: tutor, onSaved: onChange });
    }
    const hiddenType =
      deal.offer?.review?.hiddenType ?? deal.review?.hiddenType ?? offer.review?.hiddenType;
    if (hiddenType) tellRefusal(refusalOfHidden(hiddenType));
    else OpenNeedTwoWeeksModal(navigation);
  };

  const invitation = reviewInvitation(deal);
  return (
    <>
      {invitation && (
        <Section>
          <Text style={styles.text}>{invitation}</Text>
          <TextButton
            {...orange}
            title={deal.review || offer.review ? '후기 수정' : '후기 남기기'}
            onPress={review}
          />
        </Section>
      )}
      <Section>
        <Text style={styles.text}>이 선생님의 평판을 남겨주세요.</Text>
        <TextButton {...orange} title="평판 남기기" onPress={openReputationForm} />
      </Section>
    </>
  );
}

const styles = { text: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }) };
