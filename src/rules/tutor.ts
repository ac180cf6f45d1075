/*
 * Decides how complete a tutor's profile is and derives facts from it: the tutor, the class
 * information, its videos, subjects and regions. The validators fold several conditions into one
 * yes or no, so a caller learns that something is lacking but not what. Those on class information
 * treat a missing record as an empty one and share the small `has…` checks, so that the rule on
 * methods, regions or specialised subjects is the same in the short and the full validation. The
 * other functions are pure: they build new lists or values and leave their arguments unchanged.
 */
import type { LessonMatching } from '@/records/matching';
import type {
  ClassInfo,
  ClassInfoVideo,
  ClassInfoVideoState,
  LessonTutor,
  TutorRegion,
  TutorSubject,
} from '@/records/tutor';
import { convertWeekToLessonSchedule } from '@/utils/format/lessons';
import { type Id, sameId } from '@/utils/ids';
import { GetClassInfoVideoState } from '@/utils/labels';
import type { ValidationResult } from '@/utils/validation';

type Maybe<Value> = Value | null | undefined;

/**
 * Only null and undefined are missing here; false, 0 and '' count as given. The checks that use
 * Boolean are stricter.
 */
const exists = (value: unknown) => value != null;
const result = (isSuccess: boolean): ValidationResult => ({ isSuccess });

/** What the tutor has been asked for; an empty answer, even null, is one too. */
const answered = [
  'passNote',
  'highschool',
  'middleschool',
  'listPersonality',
  'availableDocument',
] as const satisfies (keyof LessonTutor)[];

/**
 * One approved document is enough, whatever the state of the others. The last check asks for the
 * key and not for its value: `{ passNote: null }` holds an answer, `{}` does not. `in` throws on
 * null, so it has to stay behind the check of `isAuth`, which has already ruled out a missing
 * tutor.
 */
export const ValidateLessonTutorUserInformation = (tutor: Maybe<Partial<LessonTutor>>) =>
  result(
    !!tutor?.user?.isAuth &&
      !!tutor.listAuthDoc?.some(({ state }) => state === 'approved') &&
      !!tutor.univAuth &&
      answered.every((member) => member in tutor),
  );

const hasSchedule = (info: ClassInfo) => convertWeekToLessonSchedule(info).length > 0;

/** Succeeds while the tutor has written nothing at all. */
export const ValidateLessonTutorClassInformationAllEmpty = (classInfo: Maybe<ClassInfo>) => {
  // A missing record passes as empty, since every member then reads as undefined.
  const info = classInfo ?? {};
  // Truthiness counts here, so empty lists, '' and a flag that is false are all nothing written.
  // `hasMethod` differs: it takes a false flag as an answer.
  return result(
    !hasSchedule(info) &&
      ![info.subjects, info.videos, info.addresses, info.photos].some((list) => list?.length) &&
      ![
        info.simpleIntroduction,
        info.canOfflineClass,
        info.canOnlineClass,
        info.minPayPrice,
        info.payDescription,
        info.subjectDescription,
        info.extraSchedule,
        info.demoClassState,
        info.classDescription,
        info.onlineClassDescription,
        info.differentiation,
        info.appeal,
      ].some(Boolean),
  );
};

/**
 * One answered flag is enough, even if the answer is false.
 */
const hasMethod = (info: ClassInfo) => exists(info.canOfflineClass) || exists(info.canOnlineClass);

/** Only lessons in person need regions. */
export const needsRegions = ({ canOfflineClass, canOnlineClass }: ClassInfo) =>
  canOfflineClass || !canOnlineClass;

/**
 * An empty list of addresses passes, as only null and undefined are missing. For `canOfflineClass:
 * false, canOnlineClass: true` no addresses are needed; with both flags unset they are.
 */
const hasRegions = (info: ClassInfo) => exists(info.addresses) || !needsRegions(info);

const hasSpecializedSubject = (info: ClassInfo) =>
  !!info.subjects?.some(({ isSpecialized }) => isSpecialized);

/**
 * The short form of the validation below: whatever passes there passes here too. Videos, photos
 * and schedule aren't asked for. A price of 0 fails like a missing one.
 */
export const ValidateLessonTutorClassInformationRequired = (classInfo: Maybe<ClassInfo>) => {
  const info = classInfo ?? {};
  return result(
    hasMethod(info) &&
      hasSpecializedSubject(info) &&
      !!info.minPayPrice &&
      hasRegions(info) &&
      !!info.subjectDescription,
  );
};

/**
 * Videos need at least one entry, while photos may be an empty list. For the schedule a single day
 * or `extraSchedule` that isn't null will do. The texts must not be empty.
 */
export const ValidateLessonTutorClassInformation = (classInfo: Maybe<ClassInfo>) => {
  const info = classInfo ?? {};
  return result(
    !!info.videos?.length &&
      hasMethod(info) &&
      hasSpecializedSubject(info) &&
      [
        info.monSchedule,
        info.tueSchedule,
        info.wedSchedule,
        info.thuSchedule,
        info.friSchedule,
        info.satSchedule,
        info.sunSchedule,
        info.extraSchedule,
      ].some(exists) &&
      exists(info.photos) &&
      hasRegions(info) &&
      [
        info.minPayPrice,
        info.payDescription,
        info.demoClassState,
        info.simpleIntroduction,
        info.classDescription,
        info.onlineClassDescription,
        info.subjectDescription,
        info.differentiation,
        info.appeal,
      ].every(Boolean),
  );
};

/** Under safe payment the class tells what is taught. */
export const taughtSubjects = ({ class_, subjects }: LessonMatching) =>
  (class_ ? class_.subjects : subjects) ?? [];

/** The one state of all videos together: what the tutor has to know first. */
export function videosStateOf(videos: readonly ClassInfoVideo[] = []) {
  const states = videos.map(GetClassInfoVideoState);
  // The order is the priority: with one video in 'publish' and one in 'checking' the answer is
  // 'checking'. Without videos nothing is found and the result is undefined.
  const order: ClassInfoVideoState[] = ['reject', 'checking', 'ready', 'publish'];
  return order.find((state) => states.includes(state));
}

export const publishedVideos = (videos: readonly ClassInfoVideo[] = []) =>
  videos.filter((video) => GetClassInfoVideoState(video) === 'publish');

/** A subject that is chosen again stays specialised. */
export const withSubjects = (
  held: readonly TutorSubject[] = [],
  chosen: readonly TutorSubject[],
): TutorSubject[] =>
  chosen.map(({ id, name }) => {
    // Ids are compared by `sameId`, as everywhere in this file, and not by `===`.
    const before = held.find((subject) => sameId(subject.id, id));
    // The flag comes from the held subject and never from the chosen one. With 1 held as
    // specialised and 1 and 3 chosen, 1 stays specialised and 3 starts as false; a held subject
    // that isn't chosen is dropped.
    return { id, name, isSpecialized: !!before?.isSpecialized };
  });

/**
 * Sets the flag of every subject anew: one whose id isn't in `ids` loses it, and an id without a
 * subject adds nothing.
 */
export const withSpecialized = (subjects: readonly TutorSubject[] = [], ids: readonly Id[]) =>
  subjects.map((subject) => ({
    ...subject,
    isSpecialized: ids.some((id) => sameId(id, subject.id)),
  }));

/** Identity and studies have both been checked. */
export const isVerifiedTutor = ({ user, univAuthStatus }: Partial<LessonTutor>) =>
  !!user?.isAuth && univAuthStatus === 'accept';

/** Lists may name the papers of a tutor without their state. */
export const givesCashReceipts = ({ listAuthDoc }: Partial<LessonTutor>) =>
  !!listAuthDoc?.some(
    ({ docType, state }) => docType === 'BUSINESS_LICENSE' && (state ?? 'approved') === 'approved',
  );

/** How many regions a tutor teaches in. A state without cities counts as one. */
export const getAddressCount = (regions: readonly TutorRegion[] = []) =>
  regions.reduce((count, { cities }) => count + (cities?.length || 1), 0);
