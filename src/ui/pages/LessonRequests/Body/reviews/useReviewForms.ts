import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import type { LessonRequest } from '@/records/request';
import type { LessonReview } from '@/records/review';
import { checkShowReviewGuide } from '@/ui/hooks/reviewGuide';
import {
  AFTER_REVIEW_TEXT_REQUEST,
  AFTER_REVIEW_TEXT_TUTOR,
  useReviewThanks,
} from '@/ui/hooks/useReviewThanks';
import * as records from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { OpenNeedTwoWeeksModal } from '@/ui/components/dialogs/openers';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';

import { answered, isSameDeal, reviewPress, withOwnReview } from './rules';

interface Subject {
  request: LessonRequest;
  matchings: LessonMatching[];
  onReviewChanged?: (review: LessonReview) => void;
  showToast?: ShowToast;
}

/** An entry of the choice between several deals. */
const toClass = (matching: LessonMatching) => {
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
type ClassEntry = ReturnType<typeof toClass>;

/** The ways to review the requester, or the tutor who reviewed the requester. */
export function useReviewForms(subject: Subject) {
  const { request, matchings, onReviewChanged, showToast } = subject;
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser({ required: false });
  const thank = useReviewThanks();

  function openTuteeReviewForm(offerId?: Id, classId?: Id, review?: LessonReview) {
    if (!user || !request.user) return;
    navigation.navigate('LessonRequestReviewFormPage', {
      offerId,
      classId,
      targetUser: request.user,
      review,
      onSave(written: LessonReview) {
        const saved = answered(written);
        records.requests.change(request.id, (held) => withOwnReview(held, saved, user.id));
        const reviewed = matchings.filter((deal) => isSameDeal(deal, saved));
        for (const { key } of reviewed) records.matchings.change(key, { review: saved });
        onReviewChanged?.(saved);
        thank(AFTER_REVIEW_TEXT_REQUEST, saved);
      },
    });
  }

  function openTutorReviewForm(offerId?: Id, classId?: Id, review?: LessonReview) {
    if (!review?.userId) return;
    navigation.navigate('LessonTutorReviewFormPage', {
      offerId,
      classId,
      targetUser: review.offer?.tutor?.user ?? {},
      onSave() {
        records.reviews.change(review.id, answered);
        thank(AFTER_REVIEW_TEXT_TUTOR);
      },
    });
  }

  const OpenReviewFormPage = (offerId?: Id, classId?: Id, review?: LessonReview) =>
    void checkShowReviewGuide(navigation, () =>
      (isTutor ? openTuteeReviewForm : openTutorReviewForm)(offerId, classId, review),
    );

  function chooseDeal() {
    if (!user) return;
    const writable = matchings.filter(({ canWriteReview }) => canWriteReview);
    const [deal] = writable;
    if (writable.length === 1) {
      if (deal.offerId) OpenReviewFormPage(deal.offerId, deal.class_?.id, deal.review);
      return;
    }
    navigation.navigate('SelectLessonClassModal', {
      classes: writable.map(toClass),
      title: '어떤 수업에 대한 후기를 남길까요?',
      buttonName: '후기 남기기',
      fromTutorDetail: true,
      fromChat: false,
      onComplete({ id, offer, matching }: ClassEntry) {
        if (offer?.id) OpenReviewFormPage(offer.id, id, matching.review);
      },
    });
  }

  function onReviewPress() {
    const next = reviewPress(matchings);
    if (next === 'write') chooseDeal();
    if (next === 'explain') OpenNeedTwoWeeksModal(navigation);
    if (next === 'wait') showToast?.('첫 수업일로부터 14일이 지나야 후기를 남길 수 있어요.');
  }

  return { OpenReviewFormPage, onReviewPress };
}
