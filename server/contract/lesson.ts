/*
 * Checks tutor bookmarks, academies and tutoring places by making a call and reading the result
 * from a detail or list call. The reads often go through another method or service than the
 * change, so a row breaks if either side drifts. Counts and averages rest on the reset state.
 */
import { LessonApiService } from '@/services/LessonApiService';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { SEOUL } from '../scenarios/build';
import {
  done,
  gorae,
  haeun,
  jiwoo,
  logged,
  minji,
  seojun,
  some,
  state,
  text,
  type Rows,
} from './rows';

/**
 * Shared by the row that adds a review and the one that modifies one. Place 1 has a single review
 * of 10, so adding this 8 gives a count of 2 and a score of (10 + 8) / 2 = 9. Modifying puts id
 * 7101 and seojun after the spread, so they win over jiwoo; the one review becomes 8, with the
 * count still 1 and the score 8.
 */
const review = { userId: jiwoo, placeId: 1, comment: '밝아요', score: 8, feature: ['조용해요'] };
/**
 * Sent twice unchanged, because the second report of the same place by the same member has to
 * bring an alertMessage.
 */
const report = { userId: jiwoo, placeId: 1, ment: '입구가 옆 골목으로 바뀌었어요' };
/**
 * A city without academies is a success with an empty list, not a refusal; that second step names
 * done itself because the runner adds it only to the first answer.
 */
export const lessons: Rows<typeof LessonApiService> = {
  AddBookmark: [
    () => LessonApiService.AddBookmark({ userId: gorae, targetTutorId: haeun }),
    done,
    () => LessonTutorApiService.GetDetail({ tutorId: haeun, userId: gorae }),
    { tutor: { isBookmark: true, bookmarkCount: 2 } },
  ],
  RemoveBookmark: [
    () => LessonApiService.RemoveBookmark({ userId: gorae, targetTutorId: minji }),
    done,
    () => LessonTutorApiService.GetDetail({ tutorId: minji, userId: gorae }),
    { tutor: { isBookmark: false, bookmarkCount: 1 } },
  ],
  GetAcademyAdBanner: [
    () => LessonApiService.GetAcademyAdBanner({ userId: gorae, stateIds: [SEOUL], cityIds: [] }),
    { list: some({ academy: expect.objectContaining({ id: 1 }), isVelmoAd: false }) },
    () => LessonApiService.GetAcademyAdBanner({ userId: gorae, stateIds: [], cityIds: [2] }),
    { list: [{ velmoAdBanner: { type: 'icon' }, isVelmoAd: true }] },
  ],
  GetAcademyAddress: [
    () => LessonApiService.GetAcademyAddress(),
    { addresses: some({ id: SEOUL, name: text, cities: some({ id: 1, name: '강남구' }) }) },
  ],
  GetAcademyListByAddress: [
    () => LessonApiService.GetAcademyListByAddress({ stateId: SEOUL, cityId: 1, page: 1 }),
    { academies: some({ id: 1, academyName: text }), totalCount: 3 },
    () => LessonApiService.GetAcademyListByAddress({ stateId: SEOUL, cityId: 9 }),
    { ...done, academies: [] },
  ],
  sendReservationConsultingRequest: [
    () => LessonApiService.sendReservationConsultingRequest(gorae, 1),
    done,
    () => LessonApiService.getAcademyDetailForTutee(1, gorae),
    { academy: { isReserved: true } },
  ],
  RecommendAcademy: [
    () => LessonApiService.RecommendAcademy({ userId: gorae, cityId: 1, name: '새봄학원' }),
    done,
    state('logs'),
    logged({ kind: 'recommendation', name: '새봄학원' }),
  ],
  GetSafeTutoringPlace: [
    () => LessonApiService.GetSafeTutoringPlace({ stateId: SEOUL, cityId: 1, page: 1 }),
    {
      list: some({ id: 1, name: text, x: text, y: text, score: 10, reviewCount: 1 }),
      address: { stateId: SEOUL, cityId: 1 },
      avgX: expect.any(Number),
      avgY: expect.any(Number),
    },
  ],
  ReviewSafeTutoringPlace: [
    () => LessonApiService.ReviewSafeTutoringPlace(review),
    { review: { id: expect.any(Number), comment: '밝아요' } },
    () => LessonApiService.GetSafeTutoringPlaceDetail(jiwoo, 1),
    { item: { reviewCount: 2, score: 9, myReview: { comment: '밝아요' } } },
  ],
  ModifyReviewSafeTutoringPlace: [
    () => LessonApiService.ModifyReviewSafeTutoringPlace({ ...review, id: 7101, userId: seojun }),
    { review: { id: 7101, score: 8 } },
    () => LessonApiService.GetSafeTutoringPlaceDetail(seojun, 1),
    { item: { reviewCount: 1, score: 8 } },
  ],
  reportSafeTutoringPlace: [
    () => LessonApiService.reportSafeTutoringPlace(report),
    done,
    () => LessonApiService.reportSafeTutoringPlace(report),
    { alertMessage: text },
  ],
};
