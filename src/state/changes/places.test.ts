/*
 * Drives savePlaceReview with the three service calls for writing, changing and reading replaced
 * by spies, and checks what is sent and what the place then shows. Place 3 begins with an average
 * of 8 over three reviews, none of them the member's own. The lost answers matter most here: they
 * make the code read the place before it decides between success, failure and sending again.
 */
import type { SafePlaceDetail, SafePlaceReview } from '@/records/safePlace';
import { LessonApiService } from '@/services/LessonApiService';

import { places } from '../records';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import { savePlaceReview } from './places';

const written = {
  userId: '7',
  score: 6,
  visitDate: '2026-12-30',
  feature: ['조용해요'],
  images: [],
};
const other = { id: 1, score: 8 };
const stored = { ...written, id: 9 };
const listed: SafePlaceDetail = { id: 3, score: 8, reviewCount: 3, reviews: [other] };

const write = jest.spyOn(LessonApiService, 'ReviewSafeTutoringPlace');
const modify = jest.spyOn(LessonApiService, 'ModifyReviewSafeTutoringPlace');
const load = jest.spyOn(LessonApiService, 'GetSafeTutoringPlaceDetail');
/**
 * isUnanswered is what sets this apart from a plain refusal: it makes savePlaceReview ask the
 * server what it has.
 */
const lost = { isSuccess: false, isUnanswered: true };

const shown = () => {
  const { score, reviewCount, reviews, myReview } = places.get(3)!;
  return { score, reviewCount, ids: reviews?.map(({ id }) => id), own: myReview?.score };
};

// clearAllMocks forgets the calls but not the answers set before, so a test must set each answer
// it relies on. The doubts about lost answers live in a map of the module, outside the store;
// every test here ends with its doubt settled, or the next one would begin with a read.
beforeEach(() => {
  jest.clearAllMocks();
  store.set(ResetSessionAtoms);
  places.put(listed);
});

test('a first review stands on top and counts in the average, a changed one in place of the old', async () => {
  write.mockResolvedValue({ isSuccess: true, review: stored });
  expect(await savePlaceReview(3, written)).toEqual({ isSuccess: true, isFirst: true });
  // (8 * 3 + 6) / 4 makes 7.5.
  expect(shown()).toEqual({ score: 7.5, reviewCount: 4, ids: [9, 1], own: 6 });

  const better: SafePlaceReview = { ...stored, score: 10 };
  modify.mockResolvedValue({ isSuccess: true, review: better });
  expect(await savePlaceReview(3, { ...written, score: 10 })).toMatchObject({ isFirst: false });
  expect(modify).toHaveBeenCalledWith(expect.objectContaining({ id: 9, placeId: 3 }));
  // The old score leaves the sum and the new one enters it, while the count stays: (7.5 * 4 - 6 +
  // 10) / 4 makes 8.5.
  expect(shown()).toEqual({ score: 8.5, reviewCount: 4, ids: [9, 1], own: 10 });
});

const arrived = {
  ...listed,
  score: 7.5,
  reviewCount: 4,
  reviews: [stored, other],
  myReview: stored,
};

// The place that was read already counts the review, so withReview must not run on top of it; the
// count would become 5.
test('a review whose answer got lost counts once', async () => {
  write.mockResolvedValue(lost);
  load.mockResolvedValue({ isSuccess: true, item: arrived });
  expect(await savePlaceReview(3, written)).toEqual({ isSuccess: true, isFirst: true });
  expect(shown()).toEqual({ score: 7.5, reviewCount: 4, ids: [9, 1], own: 6 });
});

// The first call sends and can't learn the outcome, so the doubt is kept. The second only reads,
// fails at that and stops before sending. The third reads the stored review, finds it equal to the
// form and reports success, still as a first review.
test('as long as nobody knows whether it has arrived, nothing is sent again', async () => {
  write.mockResolvedValue(lost);
  load.mockResolvedValue(lost);
  expect(await savePlaceReview(3, written)).toMatchObject({ isSuccess: false });
  expect(await savePlaceReview(3, written)).toMatchObject({ isSuccess: false });
  load.mockResolvedValue({ isSuccess: true, item: arrived });
  expect(await savePlaceReview(3, written)).toEqual({ isSuccess: true, isFirst: true });
  expect(write).toHaveBeenCalledTimes(1);
  expect(modify).not.toHaveBeenCalled();
});

// An address that the earlier review didn't have counts as new, whatever it is. While the server
// still holds 'old', the sent picture has not arrived and the lost answer is returned. Once it
// holds 'new', that matches the data address of the form.
test('a changed picture whose answer got lost is known by its address', async () => {
  const [old, sent] = [
    { fileUrl: 'old' },
    { fileData: 'AAAA', fileUrl: 'data:image/png;base64,AAAA' },
  ];
  const holding = (images: { fileUrl: string }[]) => ({
    isSuccess: true,
    item: { ...arrived, myReview: { ...stored, images } },
  });
  places.put(holding([old]).item);
  modify.mockResolvedValue(lost);
  load.mockResolvedValue(holding([old]));
  expect(await savePlaceReview(3, { ...written, images: [sent] })).toEqual(lost);
  load.mockResolvedValue(holding([{ fileUrl: 'new' }]));
  expect(await savePlaceReview(3, { ...written, images: [sent] })).toEqual({
    isSuccess: true,
    isFirst: false,
  });
});

test('what has not arrived is sent again', async () => {
  write.mockResolvedValueOnce(lost).mockResolvedValue({ isSuccess: true, review: stored });
  // The place comes back without a review of the member, which settles the doubt: nothing was
  // stored, and the second call may write again.
  load.mockResolvedValue({ isSuccess: true, item: listed });
  expect(await savePlaceReview(3, written)).toMatchObject({ isSuccess: false });
  expect(await savePlaceReview(3, written)).toEqual({ isSuccess: true, isFirst: true });
  expect(shown().reviewCount).toBe(4);
});

test('a change leaves what another device has changed since its form was opened', async () => {
  places.put(arrived);
  const now = { ...stored, comment: '콘센트가 많아요.' };
  load.mockResolvedValue({ isSuccess: true, item: { ...arrived, myReview: now } });
  modify.mockResolvedValue({ isSuccess: true, review: now });
  // The form differs from what was opened in its score alone. The comment added elsewhere must
  // therefore go out with the request, not be emptied by the form.
  await savePlaceReview(3, { ...written, comment: undefined, score: 10 }, stored);
  expect(modify).toHaveBeenCalledWith(
    expect.objectContaining({ score: 10, comment: '콘센트가 많아요.' }),
  );
});
