/*
 * Checks the path from a form's first values to the body that is saved, once for a new review and
 * once for an existing one.
 */
import type { LessonReview } from '@/records/review';

import {
  firstForm,
  hasBestScores,
  requesterReview,
  toSavedReview,
  tutorReview,
} from './reviewKinds';

const ids = { offerId: 7, userId: 201 };
/**
 * A JSON round trip drops keys that are undefined, so an absent class or picture list disappears
 * while an empty list stays.
 */
const sent = (body: LessonReview): unknown => JSON.parse(JSON.stringify(body));

test('a new review starts with the best scores and names neither a class nor pictures', () => {
  const form = firstForm(tutorReview);
  expect(hasBestScores(tutorReview, form)).toBe(true);
  expect(sent(toSavedReview(tutorReview, { ...form, comment: ' ' }, ids))).toEqual({
    ...ids,
    comment: ' ',
    expertiseScore: 10,
    teachingAbilityScore: 10,
    preparationScore: 10,
    onTimeScore: 10,
  });
});

// The old ids are replaced, user 9 by 201 and offer 8 by 7, and the review's own id 3 is left out.
test('a changed review is known by its deal, and keeps an empty list of pictures', () => {
  const old = { id: 3, userId: 9, offerId: 8, score: 7, comment: '좋아요', images: [] };
  const form = firstForm(requesterReview, old);
  expect(hasBestScores(requesterReview, form)).toBe(false);
  expect(sent(toSavedReview(requesterReview, form, { ...ids, classId: 5 }))).toEqual({
    ...ids,
    classId: 5,
    comment: '좋아요',
    score: 7,
    images: [],
  });
});
