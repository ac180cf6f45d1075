import type { AppNavigation } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import type { LessonMatching } from '@/records/matching';
import type { LessonReview } from '@/records/review';
import type { Id } from '@/utils/ids';

export type OpenReviewForm = (offerId?: Id, classId?: Id, review?: LessonReview) => void;

/** An entry of the choice between several deals. */
const toClass = (matching: LessonMatching): EscrowClass => {
  const { class_, subjects, lessonType, offer } = matching;
  const request = offer?.request;
  return {
    ...class_,
    title: class_?.title || request?.title,
    subjects: subjects ?? request?.subjects,
    lessonType,
    matching,
    offer: offer && { ...offer, paymentMethod: request?.paymentMethod },
  };
};

/** Opens the form for the deal that may be reviewed. Where there are several, the member chooses. */
export function reviewDeal(
  navigation: AppNavigation,
  matchings: readonly LessonMatching[],
  openForm: OpenReviewForm,
  description?: string,
): void {
  const writable = matchings.filter(({ canWriteReview }) => canWriteReview);
  if (writable.length < 2) {
    const [deal] = writable;
    if (deal?.offerId) openForm(deal.offerId, deal.class_?.id, deal.review);
    return;
  }
  navigation.navigate('SelectLessonClassModal', {
    classes: writable.map(toClass),
    title: '어떤 수업에 대한 후기를 남길까요?',
    description,
    buttonName: '후기 남기기',
    fromTutorDetail: true,
    fromChat: false,
    onComplete({ id, offer, matching }) {
      if (offer?.id) openForm(offer.id, id, matching?.review);
    },
  });
}
