/*
 * The stored form of a lesson request, with the two sums that depend on it: how complete it is,
 * and whether it may be lifted again.
 */
import type { LessonRequest, LessonRequestExtraProfile, NamedSubject } from '@/records/request';

export interface StoredRequest extends Omit<
  LessonRequest,
  'user' | 'offer' | 'reviews' | 'alreadySeen' | 'isChat'
> {
  id: string;
  userId: string;
  requirementState: NonNullable<LessonRequest['requirementState']>;
  subjects: NamedSubject[];
  viewCount: number;
  /** The tutors who have opened it. */
  seenBy: string[];
  createdAt: string;
  updatedAt: string;
  liftedAt?: string;
}

/** How much a request tells, in percent: one share for each thing that helps a tutor decide. */
export function degreeOf(request: StoredRequest): number {
  const extra: LessonRequestExtraProfile = request.extraProfile ?? {};
  // `tuteeLevel` stands in for three of the nine shares, so a request with nothing but that level
  // scores 3 / 9, which is 33. Empty lists count as untold because their length is 0.
  const told = [
    request.requestComment,
    request.extraSchedule,
    extra.listPlace?.length,
    extra.schoolName || extra.tuteeLevel,
    extra.schoolGrade || extra.mockExamGrade || extra.tuteeLevel,
    extra.authSchool?.photo || extra.tuteeLevel,
    extra.listPersonality?.length,
    extra.reason,
    extra.extraPhoto?.length,
  ];
  return Math.round((told.filter(Boolean).length / told.length) * 100);
}

const LIFT_INTERVAL = 24 * 60 * 60 * 1000;

/**
 * A request never lifted passes at once; after that exactly 24 hours are enough, 23 are not.
 */
export const canLift = (request: StoredRequest, now: number) =>
  !request.liftedAt || now - Date.parse(request.liftedAt) >= LIFT_INTERVAL;
