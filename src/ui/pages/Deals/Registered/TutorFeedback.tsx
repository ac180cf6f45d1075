/*
 * Asks for two kinds of feedback about the tutor of an offer. The review section needs both a step
 * from useReview and an invitation that fits the deal, while the reputation section is shown in
 * any case. A saved review goes back to the caller through onChange, as a whole offer.
 */
import type { LessonMatching } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';
import { useAvailableReviewForm } from '@/state/hooks/useAvailableReviewForm';
import { offers } from '@/state/records';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { useReputationForm } from '@/ui/components/reviews/useReputationForm';
import { useReview } from '@/ui/pages/Reviews';

import { reviewInvitation } from './benefits';

interface Props {
  deal: LessonMatching;
  offer: LessonOffer;
  onChange?: (offer: LessonOffer) => void;
}

const orange = { buttonColor: Color.VelmosOrange };

/** What the student or parent can say about the tutor: in public, and for the service alone. */
export function TutorFeedback({ deal, offer, onChange }: Props) {
  const tutor = offer.tutor?.user;
  const available = useAvailableReviewForm(offer.tutorId, '', offer.id);
  const openReputationForm = useReputationForm(tutor, available, 'tutor');

  // The review hook gets a list of one deal. The offer of the props is laid over the one inside
  // the deal: its facts win, and those that only the deal knows remain.
  const { step, press } = useReview(tutor, [{ ...deal, offer: { ...deal.offer, ...offer } }], {
    asksStore: true,
    explains: true,
    // The offer in the shared records is preferred; if it is not held there, the one from the
    // props is handed on with the new review put into it.
    onSaved: (review) => onChange?.(offers.get(offer.id) ?? { ...offer, review }),
  });

  // Undefined for a deal that is not worth a review, which hides the section even where there is a
  // step.
  const invitation = reviewInvitation(deal);
  return (
    <>
      {step && invitation && (
        <Section>
          <Text style={styles.text}>{invitation}</Text>
          <TextButton {...orange} title={step.title} onPress={press} />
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
