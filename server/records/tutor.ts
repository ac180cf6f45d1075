import type { ClassInfo, LessonCareer, LessonMatchingCareer, LessonTutor } from '@/records/tutor';

/** A tutor's introduction. Its id is the id of the tutor's account. */
export interface StoredTutor extends Omit<
  LessonTutor,
  'user' | 'offers' | 'isBookmark' | 'bookmarkCount' | 'isReview' | 'univAuthStatus' | 'deletedAt'
> {
  id: string;
  classInfo: ClassInfo;
  matchingCareers: (LessonMatchingCareer & { isHidden?: boolean })[];
  etcCareers: LessonCareer[];
}

type OrNull<T> = { [Key in keyof T]?: T[Key] | null };
export type TutorPatch = Omit<OrNull<LessonTutor>, 'classInfo'> & {
  classInfo?: OrNull<ClassInfo> | null;
};

const ownedByServer = new Set(['id', 'user', 'matchingCareers', 'etcCareers', 'listAuthDoc']);

const named = (patch: object | null | undefined) =>
  Object.fromEntries(
    Object.entries(patch ?? {}).filter(([key, value]) => value !== null && !ownedByServer.has(key)),
  );

/** Null keeps what is stored; every other member replaces it, also inside `classInfo`. */
export const patchTutor = (
  tutor: StoredTutor,
  { classInfo, ...members }: TutorPatch,
): StoredTutor => ({
  ...tutor,
  ...named(members),
  classInfo: { ...tutor.classInfo, ...named(classInfo) },
});
