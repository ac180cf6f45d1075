/*
 * Decides what happens when a member asks to review: a form, a chooser or a refusal. Deals are
 * first filtered to those that may be reviewed and reshaped into classes, then take the same path
 * as classes do.
 */
import type { AppNavigation } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import type { LessonMatching } from '@/records/matching';
import type { LessonReview } from '@/records/review';
import { refusalOfHidden } from '@/rules/review';
import type { Id } from '@/utils/ids';

import { tellRefusal } from './tellRefusal';

export type OpenReviewForm = (offerId?: Id, classId?: Id, review?: LessonReview) => void;

interface Sheet {
  description?: string;
  fromChat?: boolean;
}

/**
 * Opens the form for the class, or lets the member choose among several. A review that is withheld
 * can't be changed.
 */
export function reviewClass(
  navigation: AppNavigation,
  classes: readonly EscrowClass[],
  openForm: OpenReviewForm,
  { description, fromChat = false }: Sheet = {},
): void {
  // Runs both for a single class and as the answer of the chooser, so a withheld review is refused
  // either way. A class without an offer id opens nothing.
  const open = ({ id, offer, matching }: EscrowClass) => {
    const review = matching?.review;
    if (review?.hiddenType) tellRefusal(refusalOfHidden(review.hiddenType));
    else if (offer?.id) openForm(offer.id, id, review);
  };
  // No class means nothing happens, and one class opens without a chooser.
  if (classes.length < 2) return classes.forEach(open);
  navigation.navigate('SelectLessonClassModal', {
    classes,
    title: '어떤 수업에 대한 후기를 남길까요?',
    description,
    buttonName: '후기 남기기',
    fromTutorDetail: true,
    fromChat,
    onComplete: open,
  });
}

const toClass = (matching: LessonMatching): EscrowClass => {
  const { class_, subjects, lessonType, offerId, offer } = matching;
  const { title, subjects: wanted, paymentMethod } = offer?.request ?? {};
  // The id of the offer itself wins over offerId. With neither, the class gets no offer, and
  // choosing it does nothing.
  const id = offer?.id ?? offerId;
  // The class is spread first, so the fields after it override its own. An empty title falls back
  // to that of the request, but an empty subjects value is kept, as ?? replaces just null and
  // undefined.
  return {
    ...class_,
    title: class_?.title || title,
    subjects: subjects ?? wanted,
    lessonType,
    matching,
    offer: id === undefined ? undefined : { ...offer, id, paymentMethod },
  };
};

/** The same for deals, of which some may be reviewed. */
export const reviewDeal = (
  navigation: AppNavigation,
  matchings: readonly LessonMatching[],
  openForm: OpenReviewForm,
  sheet?: Sheet,
): void =>
  reviewClass(
    navigation,
    matchings.filter(({ canWriteReview }) => canWriteReview).map(toClass),
    openForm,
    sheet,
  );
