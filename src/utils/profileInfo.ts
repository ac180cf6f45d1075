/*
 * Builds the pair of short texts that describe a member. One exported function starts from a
 * member's own record, the other from a consultation, where the tutor comes before the request.
 * Both leave a text empty where the data is missing, so callers get strings in every case.
 */
import type { LessonRequest } from '@/records/request';
import type { LessonTutor } from '@/records/tutor';
import type { LoginUser } from '@/records/user';

import { COMMUNITY_TYPE } from './community';
import { getUniversityInfoText } from './universityText';

/** The two short texts under or beside a nickname; either may be empty. */
export interface ProfileInfoText {
  firstInfoText: string;
  secondInfoText: string;
}

/**
 * Drops missing and empty parts before joining, so a grade without a department gives "고2" with no
 * space after it.
 */
const join = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ');
const parentWord = (gender: string | undefined) => (gender === 'F' ? '엄마' : '아빠');

/** What a member tells of themselves: where a tutor studies, the grade and region of the others. */
export function getProfileInfoText(
  isCompact: boolean,
  { userRole, gender, tutors, requests, address }: Partial<LoginUser>,
  communityType?: string,
): ProfileInfoText {
  // Only the first tutor entry and the first request are read; the empty objects let the
  // destructuring pass where there is none.
  const { name, campus } = tutors?.[0]?.univInfo ?? {};
  const { lessonGrade, lessonGradeDepartment } = requests?.[0] ?? {};
  const state = address?.state?.shortName ?? '';
  switch (userRole) {
    case 'tutor':
      return {
        firstInfoText: join(name?.replace('대학교', '대'), campus?.name),
        secondInfoText: campus?.department?.name ?? '',
      };
    case 'tutee':
      return {
        firstInfoText: join(lessonGrade?.name, lessonGradeDepartment?.name),
        secondInfoText: state,
      };
    case 'parent': {
      const child = join(lessonGrade?.name, parentWord(gender));
      // The city is added for parents in the salon alone; elsewhere the region is just the short
      // name of the state.
      const region =
        communityType === COMMUNITY_TYPE.SALON ? join(state, address?.city?.name) : state;
      // `isCompact` only swaps the two texts of a parent. The other roles ignore it.
      return isCompact
        ? { firstInfoText: region, secondInfoText: child }
        : { firstInfoText: child, secondInfoText: region };
    }
    default:
      return { firstInfoText: '', secondInfoText: '' };
  }
}

/**
 * A record without keys counts as missing, just like undefined.
 */
const isEmpty = (record: object | undefined) => !record || Object.keys(record).length === 0;

function textOfRequest(isShort: boolean, request: Partial<LessonRequest>): ProfileInfoText {
  const { lessonGrade, lessonGradeDepartment, address, gender, userRole, user } = request;
  // The role may stand on the request or on its user, and either will do. If the two differ, tutee
  // wins over parent.
  const roles = [userRole, user?.userRole];
  const isStudent = roles.includes('tutee');
  if (!isStudent && !roles.includes('parent')) return { firstInfoText: '', secondInfoText: '' };
  const more = isStudent ? lessonGradeDepartment?.name : parentWord(gender);
  const city = address?.city?.name;
  // The short form leaves out the department or parent word and the state: "고2 자연계" and "서울특별시
  // 강남구" shrink to "고2" and "강남구".
  return {
    firstInfoText: join(lessonGrade?.name, isShort ? undefined : more).trim(),
    secondInfoText: join(isShort ? undefined : address?.state?.name, city).trim(),
  };
}

/** The counterpart of a consultation: the tutor where one is given, else who posted the request. */
export function getProfileInfoTextFromRequestTutor(
  isShort: boolean,
  request?: Partial<LessonRequest>,
  tutor?: Partial<LessonTutor>,
): ProfileInfoText {
  // Any field makes the tutor count, so one without a university yields two empty texts and the
  // request is not consulted.
  if (!isEmpty(tutor)) {
    const university = tutor?.univInfo;
    return {
      firstInfoText: getUniversityInfoText(university)?.trim() ?? '',
      secondInfoText: university?.campus?.department?.name?.trim() ?? '',
    };
  }
  if (isEmpty(request)) return { firstInfoText: '', secondInfoText: '' };
  // `isEmpty` has already turned undefined away, which the compiler cannot see; hence the
  // assertion.
  return textOfRequest(isShort, request!);
}
