import type { LessonMatching } from '@/records/matching';
import type { ClassInfo, LessonTutor } from '@/records/tutor';
import { convertWeekToLessonSchedule } from '@/utils/format/lessons';

import type { ValidationResult } from './validation';

type Maybe<Value> = Value | null | undefined;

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
  const info = classInfo ?? {};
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

const hasMethod = (info: ClassInfo) => exists(info.canOfflineClass) || exists(info.canOnlineClass);

const hasSpecializedSubject = (info: ClassInfo) =>
  !!info.subjects?.some(({ isSpecialized }) => isSpecialized);

export const ValidateLessonTutorClassInformationRequired = (classInfo: Maybe<ClassInfo>) => {
  const info = classInfo ?? {};
  return result(
    hasMethod(info) &&
      hasSpecializedSubject(info) &&
      !!info.minPayPrice &&
      exists(info.addresses) &&
      !!info.subjectDescription,
  );
};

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
      [info.photos, info.addresses].every(exists) &&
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
